/*
 * Shows the picture, name, quality, attributes and strength of one talisman, and closes on a tap.
 * The caller passes only the id in the bag, and `refresh` looks up the rest, so a redraw shows
 * what the bag manager holds at that time. The quality comes from the table by item id, the
 * attributes from the talisman itself.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import type { ItemCellLike } from '../../../common/item/records';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanUtil } from '../xiuchan/XiuchanUtil';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

const LIGHT_BLUE = '8fd8ff';

/** The picture of a talisman. */
export class FuzhouCell extends Component implements Pick<ItemCellLike, 'iconImg' | 'baseImg' | 'bgImg'> {
  /**
   * The three pictures are all that this cell has. It has no name label, so the panel hands its
   * own to `initFuzhouItem`.
   */
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
}

/** What one talisman gives. */
export class XiuchanFuzhouTipUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'xiuchanFuzhouTipUISkin';
  declare fuzhouComp: FuzhouCell;
  declare nameLabel: Label;
  declare qualityLabel: Label;
  declare attrType1Label: Label;
  declare attrType2Label: Label;
  declare attrType3Label: Label;
  declare fcLabel: Label;

  protected override initCommon(): void {
    // The panel passes itself, so a tap on any part of it counts and no close button is needed.
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const bag = XiuchanFuzhouBagMgr.ins();
    // Turns the id in the bag into the item id, which the table and the picture are keyed by.
    const itemId = bag.getItemId(this.data.id);
    const quality = XiuchanCfg.ins().getFuzhouQuality(itemId);
    XiuchanUtil.initFuzhouItem(this.fuzhouComp, itemId, true, this.nameLabel, true);
    this.qualityLabel.text = XiuchanUtil.juningQuality2Name(quality);
    this.qualityLabel.textColor = getQualityColorDCBG(quality);
    const attrs = bag.getFuzhouAttrs(this.data.id);
    // Three labels are handed over, in the order in which the attributes are to fill them.
    fillAttrs([this.attrType1Label, this.attrType2Label, this.attrType3Label], attrs, { sep: ':  ', colour: LIGHT_BLUE });
    this.fcLabel.text = String(fcOfEach(attrs));
  }
}
