/*
 * Draws one rolled attribute as a name, its value beside the highest one, a bar and a lock
 * picture. showRows passes in the table, the pair and the lock state at each redraw and the cell
 * keeps none of them; XilianBoard binds the tap on the lock picture.
 */
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import type { AttrPair } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { attrName } from '../../../common/uiFormat';
import { Component, Image, type Label, type ProgressBar } from '../../../platform/ui/controls';
import { TalismanUtil } from '../talisman/TalismanUtil';
import { percentOf, type XilianTable } from './XilianLine';

/** An attribute that was rolled: how near it comes to the best, and whether a reroll leaves it. */
export class XilianAttrCell extends Component {
  declare attrTypeLabel: Label;
  declare attrValLabel: Label;
  declare attrValBar: ProgressBar;
  declare lockImg: Image;

  showAttr(table: XilianTable, attr: AttrPair, locked: boolean): void {
    const [attrType, value] = attr;
    const best = table.getXilianMaxAttrVal(attrType);
    const { attrValBar: bar } = this;
    this.attrTypeLabel.text = attrName(attrType);
    this.attrValLabel.text = fillWords(SN.GS('fabao_xilian_attr_str'), { NUM1: value, NUM2: best });
    this.lockImg.source = locked ? '88suo1' : '88suo2';
    bar.maximum = 100;
    // A type without a highest value leaves the bar empty instead of dividing by zero; 30 of 120
    // fills it to 25.
    bar.value = best ? (100 * value) / best : 0;
    show(false, bar.labelDisplay);
    // The colour goes by the percentage rounded up, so 301 of 1000 counts as 31 here while the bar
    // stands at 30.1.
    if (bar.thumb instanceof Image) bar.thumb.source = TalismanUtil.getXilianValBarColorStr(table.getXilianAttrColor(percentOf(table, attr)));
  }
}
