/*
 * Shows the gold piece worn in a slot, or the slot's default picture if there is none. The marks
 * for dot and selection are optional, and show() leaves them to the panel that owns the cell.
 */
import { GOLDEQUIP_QUALITY, getQualityColorDCBG } from '../../common/uiQuality';
import { initEquipItem } from '../../common/item/uiAuxCell';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { EquipCfg } from './EquipCfg';
import { EquipMgr } from './EquipMgr';

/** The gold piece of a slot. */
export class RankSlotCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare selImg?: Image;
  declare dotImg?: Image;

  show(slot: number): void {
    const piece = EquipMgr.ins().getGoldEquipedByType(slot);
    // An empty slot needs neither base nor level, so the branch for it resets just the other two
    // images.
    this.baseImg.visible = this.lvLabel.visible = !!piece;
    if (piece) {
      initEquipItem(this, piece.itemId, GOLDEQUIP_QUALITY);
      this.lvLabel.text = `Lv.${EquipCfg.ins().getEquipmentLv(piece.itemId)}`;
      this.lvLabel.textColor = getQualityColorDCBG(GOLDEQUIP_QUALITY);
    } else {
      this.iconImg.source = '';
      this.bgImg.source = EquipMgr.ins().getEquipmentDefIcon(slot);
    }
  }
}
