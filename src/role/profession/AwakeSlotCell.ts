/*
 * Draws one equipment slot from the piece worn there, with level, icon and lookup coming from the
 * awakened gold config and manager, and clears the slot when nothing is worn.
 */
import { draw } from '../../common/item/cellParts';
import { getAwakeQualityBaseImg, getAwakeQualityImg } from '../../common/uiQuality';
import { EquipUtil } from '../equip/EquipUtil';
import { SlotCell } from '../equip/SlotCell';
import { AwakeGoldEquipCfg } from './AwakeGoldEquipCfg';
import { AwakeGoldEquipMgr } from './AwakeGoldEquipMgr';

/** A place for awakened gold equipment. */
export class AwakeSlotCell extends SlotCell {
  override show(slot: number): void {
    const piece = AwakeGoldEquipMgr.ins().getEquipedByType(slot);
    const cfg = AwakeGoldEquipCfg.ins();
    if (piece) {
      this.lvLabel.text = `Lv.${cfg.getEquipmentLv(piece.itemId)}`;
      draw(this, { icon: cfg.getEquipmentIconUrl(piece.itemId), frame: getAwakeQualityImg(), base: getAwakeQualityBaseImg() });
    } else this.clear(slot);
    // Set after both branches, so an empty slot can carry the mark too. Either an equipable piece
    // or a non-zero dot result is enough.
    this.upImg.visible = AwakeGoldEquipMgr.ins().canEquipable(slot) || EquipUtil.checkAwakeGoldEquipDotImg(slot) !== 0;
  }
}
