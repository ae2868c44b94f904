/*
 * Draws one slot from the worn piece that `FlyEquipMgr` reports, or the slot's default picture
 * when it is empty. `showSlot` keeps nothing between calls, so the owner calls it again whenever
 * pieces, coins or items change.
 */
import { draw, show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMgr } from './FlyEquipMgr';
import { canRaiseFlyEquip } from './raising';

const EMPTY_BASE = '65baidi';

/** A place for fly equipment. */
export class FlySlotCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare selImg: Image;
  declare lvLabel: Label;
  /** The bag has a better piece. */
  declare upImg: Image;
  declare dotImg: Image;

  showSlot(slot: number, selected: boolean): void {
    const itemId = FlyEquipMgr.ins().getFlyEquipItemId(slot);
    // Taken off before either branch: an emptied slot loses the effect, and a repeated draw does
    // not add a second one.
    UIUtil.removeMcFromGrp(this, UIUtil.DEF_FLY_EQUIP_MC);
    if (itemId) {
      UIUtil.initFlyEquipItem(this, itemId);
      UIUtil.addFlyEquipMcToGrp(this);
      for (const mark of [this.upImg, this.dotImg]) this.addChild(mark); // above the glow
    } else draw(this, { icon: '', base: EMPTY_BASE, frame: FlyEquipCfg.ins().getEquipmentDefIcon(slot) });
    this.lvLabel.text = itemId ? `Lv.${FlyEquipCfg.ins().getEquipmentLv(itemId)}` : '';
    // This mark needs a worn piece, while the next one can also appear on an empty slot.
    show(canRaiseFlyEquip(slot), this.dotImg);
    show(FlyEquipMgr.ins().canFlyEquipable(slot), this.upImg);
    show(selected, this.selImg);
  }
}
