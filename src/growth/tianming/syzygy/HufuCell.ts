/*
 * Draws one amulet slot as locked, empty, filled or as an icon alone. The public methods start
 * with `fill`, which writes the text, clears the icon and hides the optional images, and then turn
 * on what their state needs. Calling it later would wipe out the icon or image just set.
 */
import { SN } from '../../../boot/SN';
import { draw, show } from '../../../common/item/cellParts';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { SyzygyCfg } from './SyzygyCfg';
import { type HufuSlot, hufuValue } from './SyzygyMgr';
import { SyzygyUtil } from './SyzygyUtil';

/** An attribute of a hufu as text: "攻击+500" or "威压几率+12.5%". */
export function hufuText(hufuAttrId: number, value: number): string {
  const cfg = SyzygyCfg.ins();
  return `${cfg.getAttrDescById(hufuAttrId)}+${value}${cfg.getAttrIsAbsTypeById(hufuAttrId) ? '' : '%'}`;
}

/** A slot of an amulet. */
export class HufuCell extends Component {
  /**
   * `declare` creates no field, so a part assigned by a base constructor is not overwritten with
   * undefined.
   */
  declare attrLabel?: Label;
  declare attrBgImg?: Image;
  declare iconImg: Image;
  declare lockImg?: Image;
  declare noAttrImg?: Image;

  showLocked(openLv: number): void {
    this.fill(openLv + SN.GS('syzygy_hufu_unlock_tip'));
    show(true, this.lockImg, this.attrBgImg);
  }
  showEmpty(): void {
    this.fill('');
    show(true, this.noAttrImg);
  }
  showSlot(slot: HufuSlot): void {
    // Text colours count one higher than hufu qualities: quality 0 takes colour 1, the default in
    // `fill`.
    this.fill(hufuText(slot.HufuAttrId, hufuValue(slot)), slot.HufuQuality + 1);
    this.showIcon(slot.HufuAttrId, slot.HufuQuality);
    show(true, this.attrBgImg);
  }
  /** Shows the attribute by its icon alone. */
  showAttr(hufuAttrId: number, quality: number): void {
    this.fill('');
    this.showIcon(hufuAttrId, quality);
  }
  private showIcon(hufuAttrId: number, quality: number): void {
    // The flag is true for attributes shown in percent, false for absolute ones.
    this.iconImg.source = SyzygyUtil.getHufuIconUrl(quality, !SyzygyCfg.ins().getAttrIsAbsTypeById(hufuAttrId));
  }
  private fill(text: string, quality = 1): void {
    draw({ nameLabel: this.attrLabel }, { name: text, nameColor: getQualityColorLCBG(quality) });
    this.iconImg.source = '';
    show(false, this.lockImg, this.noAttrImg, this.attrBgImg);
  }
}
