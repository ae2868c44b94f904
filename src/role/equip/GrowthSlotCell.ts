/*
 * Draws a place from the piece that EquipMgr reports for it. The level comes from the caller
 * through its own method, so either half can be redrawn without the other.
 */
import { itemSource } from '../../common/item/itemSources';
import { getQualityImg } from '../../common/uiQuality';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { EquipMgr } from './EquipMgr';

/** One of the ten places for equipment, with how far it is raised. */
export class GrowthSlotCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameImg: Image;
  declare lvLabel: Label;
  declare selImg: Image;

  show(slot: number): void {
    const piece = EquipMgr.ins().getEquipedByType(slot);
    this.nameImg.source = `resource/ui/meishuzi/zhuangbei${slot}.png`;
    this.iconImg.source = piece ? itemSource(piece.equipSrc).icon(piece.itemId) : '';
    // Without a piece there is no quality to show, so the slot's default picture fills the frame.
    this.bgImg.source = piece ? getQualityImg(piece.quality) : EquipMgr.ins().getEquipmentDefIcon(slot);
  }
  showLv(lv: number): void {
    // A slot at level 0 shows no "+0".
    this.lvLabel.visible = lv > 0;
    this.lvLabel.text = `+${lv}`;
  }
}
