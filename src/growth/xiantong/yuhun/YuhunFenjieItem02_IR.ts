/*
 * Draws a row for a soul jade with its count, its name and the fragments it yields. The choice
 * itself is kept in XiantongYuhunMgr: the box writes its changes there and is set from there when
 * the row gets new data.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import type { BagItem } from '../../../common/item/records';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Ev_Change } from '../../../platform/events';
import { type CheckBox, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { showYuhunCell, yuhunName } from './yuhunTexts';

/** A soul jade that can be taken apart, with what it leaves. */
export class YuhunFenjieItem02_IR extends ItemRenderer<BagItem> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare cntLabel: Label;
  declare nameLabel: Label;
  declare fragLabel: Label;
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    // Reads this.data when the box changes, so a row that was given another jade acts for the new
    // one.
    this.selBtn.on(Ev_Change, () => {
      if (this.selBtn.selected) XiantongYuhunMgr.ins().addFenjieSelId(this.data.id);
      else XiantongYuhunMgr.ins().delFenjieSelId(this.data.id);
    });
  }
  override dataChanged(): void {
    const { id, itemId, quality, count, lv } = this.data;
    // Must come before the count is written, because showYuhunCell empties cntLabel.
    showYuhunCell(this, itemId, quality);
    this.cntLabel.text = String(count);
    this.nameLabel.text = yuhunName(itemId, lv);
    this.nameLabel.textColor = getQualityColorLCBG(quality);
    this.fragLabel.text = `${BagCfg.ins().getItemName(XiantongYuhunMgr.ins().getYuhunFragItemId())}:${XiantongYuhunCfg.ins().getYuhunFragCnt(itemId)}`;
    // Without this a row would keep the tick of the jade it showed before.
    this.selBtn.selected = XiantongYuhunMgr.ins().isInFenjieSelIds(id);
  }
}
