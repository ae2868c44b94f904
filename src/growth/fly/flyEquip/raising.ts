import { canRaise, type Line } from '../../../common/growth/Line';
import { FlyMgr } from '../fly/FlyMgr';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMgr } from './FlyEquipMgr';

const cfg = (): FlyEquipCfg => FlyEquipCfg.ins();
const worn = (slot: number): number => FlyEquipMgr.ins().getFlyEquipItemId(slot);

/** The levels of the worn pieces, by slot. */
export const flyEquipLine: Line = {
  lv: (slot) => cfg().getEquipmentLv(worn(slot)),
  top: () => cfg().getEquipmentMaxLv(),
  price: (slot) => [[cfg().getUpgradeItemId(), cfg().getEquipmentItemCost(worn(slot))]],
  coin: (slot) => cfg().getEquipmentCoinCost(worn(slot)),
};
/** The fly level that the next piece of the slot needs. */
export const nextFlyLv = (slot: number): number => cfg().getEquipmentFlyLv(cfg().getEquipmentItemId(slot, flyEquipLine.lv(slot) + 1));
export const canRaiseFlyEquip = (slot: number): boolean =>
  FlyEquipMgr.ins().checkHasFlyEquip(slot) && canRaise(flyEquipLine, slot) && FlyMgr.ins().getLv() >= nextFlyLv(slot);
