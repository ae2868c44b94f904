/*
 * Fills one cell with a title, a rate text and, where there are attributes, a horizontal list of
 * them. A single showAddition call does it all: the pairs pass through attrRows to XcAttrItem_IR,
 * and the line image is placed last.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import { SN } from '../../../boot/SN';
import { bindList } from '../../../platform/ui/bindList';
import { ArrayCollection, Component, type Group, type Image, type Label, List } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { attrRows, rateText, XcAttrItem_IR } from './XcAttrItem_IR';

const GAP = 18;

/** What one part of cultivation adds: attributes, and daoheng for each period. */
export class XcAdditionCell extends Component {
  declare attrGrp: Group;
  declare speedLabel: Label;
  declare titleLabel: Label;
  declare lineImg: Image;

  showAddition(title: string, attrs: readonly AttrPair[], rate: number): void {
    this.titleLabel.text = SN.GS(title);
    this.speedLabel.htmlText = rateText(rate);
    // Without attributes the rate text moves up to the top of the empty group, so that no gap
    // stays.
    if (attrs.length) this.attrGrp.addChild(this.listOf(attrs));
    else this.speedLabel.y = this.attrGrp.y;
    // Comes after the text is filled and moved, as it needs both: y 40 and height 20 put the line
    // at 61.
    this.lineImg.y = this.speedLabel.y + this.speedLabel.height + 1;
  }
  private listOf(attrs: readonly AttrPair[]): List {
    const layout = new HorizontalLayout({ gap: GAP });
    return bindList(new List(), { dp: new ArrayCollection(attrRows(attrs)), ir: XcAttrItem_IR, irsn: 'attr_item02', layout });
  }
}
