/*
 * Lists the attributes that all worn mingge give together, two columns wide. The panel takes its
 * rows from MinggeBagMgr.getAllAttrList in initCommon, and each row turns its attribute type into
 * a name and writes the value beside it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import { attrName } from '../../../common/uiFormat';
import { addBlankSpaceToString } from '../../../common/uiLayout';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { MinggeBagMgr } from './MinggeBagMgr';

/** Names of two signs are as wide as others. */
const NAME_WIDTH = 6;

export class minggeDetailTipItem_IR extends ItemRenderer<{ type: number; val: number }> {
  declare attrTypeLabel: Label;
  declare attrValLabel: Label;

  override dataChanged(): void {
    const name = attrName(this.data.type);
    // The colon goes on after the padding, so it isn't part of the padded width. Names of other
    // lengths than two are left as they are.
    this.attrTypeLabel.text = `${name.length === 2 ? addBlankSpaceToString(name, NAME_WIDTH) : name}:`;
    this.attrValLabel.text = String(this.data.val);
  }
}

/** What all worn mingge give together. */
export class MinggeDetailTipUI extends PanelUILayer {
  readonly pskinName = 'minggeDetailTipUISkin';
  declare attrScroller: Scroller;
  declare noneLabel?: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const dp = new ArrayCollection(MinggeBagMgr.ins().getAllAttrList());
    const layout = new TileLayout({ requestedColumnCount: 2 });
    this.bindList(this.attrScroller, { dp, ir: minggeDetailTipItem_IR, irsn: 'mingge_detailtip_item01', layout });
    // An empty list brings up the label instead of rows.
    show(!dp.length, this.noneLabel);
  }
}
