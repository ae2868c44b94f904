/*
 * Shows what is worn in a slot, with its level and an arrow. The source of the piece decides where
 * the level is read: from the item for a role piece, from the slot for a god piece.
 */
import { EquipSrc_God, EquipSrc_Role } from './slots';
import * as UIUtil from '../../common/UIUtil';
import { SN } from '../../boot/SN';
import { GodEquipMgr } from '../../growth/god/equip/GodEquipMgr';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { EquipCfg } from './EquipCfg';
import { EquipMgr } from './EquipMgr';
import { EquipUtil } from './EquipUtil';

/** A place for equipment on the role's sheet. */
export class SlotCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare upImg: Image;

  /** A piece of another source than these two leaves the cell as it was. */
  show(slot: number): void {
    // One slot can hold a piece of either source, so the branch depends on equipSrc and not on the
    // slot.
    const piece = EquipMgr.ins().getEquipedByType(slot);
    if (!piece) this.clear(slot);
    else if (piece.equipSrc === EquipSrc_Role) {
      UIUtil.initEquipItem(this, piece.itemId, piece.quality);
      const lv = EquipCfg.ins().getEquipmentLv(piece.itemId);
      this.lvLabel.text = lv > 0 ? `Lv.${lv}` : SN.GS('not_level');
    } else if (piece.equipSrc === EquipSrc_God) {
      const lv = GodEquipMgr.ins().getLv(slot);
      UIUtil.initGodEquipItem(this, slot, lv);
      this.lvLabel.text = `Lv.${lv}`;
    }
    // Set after every branch, because an empty slot can have something to offer too. A positive
    // result of the gold check is enough without a piece to put on.
    this.upImg.visible = EquipMgr.ins().canEquipable(slot) || EquipUtil.checkGoldEquipDotImg(slot) > 0;
  }
  protected clear(slot: number): void {
    this.lvLabel.text = this.iconImg.source = '';
    this.bgImg.source = EquipMgr.ins().getEquipmentDefIcon(slot);
  }
}
