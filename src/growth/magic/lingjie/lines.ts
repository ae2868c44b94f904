/*
 * Describes each way to raise a ring as a line with its level, top and price, so that pages and
 * badges can share the same checks. Each function reads LingjieMgr and LingjieCfg when called, so
 * the answers follow the present state.
 */
import { canRaise, isCovered, type Line } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';
import { LINGJIE_FUMO_CNT } from './values';

const cfg = (): LingjieCfg => LingjieCfg.ins();
const mgr = (): LingjieMgr => LingjieMgr.ins();

export const stageLine: Line = {
  lv: (id) => mgr().getLingjieStage(id),
  top: (id) => cfg().getUpgradeMaxStage(id),
  price: (id) => {
    // The price belongs to the stage to reach, but not past the last: at stage 2 of 5 it is that
    // of 3, and at 5 still that of 5.
    const next = Math.min(mgr().getLingjieStage(id) + 1, cfg().getUpgradeMaxStage(id));
    return [cfg().getUpgradeItem(id, next), cfg().getUpgradeItem2(id, next)];
  },
};
/** Reinforcing a ring. The blessing is not in the price: the player may leave it out. */
export const reinforceLine: Line = {
  lv: (id) => mgr().getLingjieLv(id),
  top: (id) => cfg().getReinforceMaxLv(id),
  price: (id) => [cfg().getReinforceItem(id, mgr().getLingjieLv(id))],
};
export const cuilianLine: Line = {
  lv: (id) => mgr().getLingjieCuilianLv(id),
  // Tempering has one table for all rings; only the level differs by ring.
  top: () => cfg().getCuilianMaxLv(),
  price: (id) => [cfg().getCuilianItem(mgr().getLingjieCuilianLv(id))],
};
/** Making a ring. Levels end where the resonance holds the ring back. */
export const makeLine: Line = {
  lv: (id) => mgr().getLingjieMakeLv(id),
  // A top of 0 makes a ring that is held back count as finished, whatever its level.
  top: (id) => (mgr().canLingjieMakeUpgrade(id) ? cfg().getMakeMaxLv(id) : 0),
  price: (id) => [[cfg().getMakeUpgradeItemId(), cfg().getMakeItemCost(id, mgr().getLingjieMakeLv(id))]],
  coin: (id) => cfg().getMakeCoinCost(id, mgr().getLingjieMakeLv(id)),
};

/**
 * Activity is checked apart, since a missing ring could otherwise pass as one at a low level.
 */
export const canRaiseRing = (line: Line, id: number): boolean => mgr().isLingjieActive(id) && canRaise(line, id);
export const fumoItemOf = (id: number): number => cfg().getFumoItemId(id, mgr().getLingjieStage(id));
export function canEnchant(id: number): boolean {
  const itemId = fumoItemOf(id);
  // An item id of 0 means that there is nothing to enchant with.
  return itemId > 0 && mgr().isLingjieActive(id) && BagMgr.ins().getItemCountByItemId(itemId) >= LINGJIE_FUMO_CNT;
}
export const breakPrice = (): readonly [itemId: number, need: number] => [
  cfg().getMakeBreakItemId(),
  cfg().getGongmingItemCost(mgr().getGongmingLv()),
];
export const canBreakGongming = (): boolean => mgr().canLingjieMakeBreak() && isCovered([breakPrice()]);
/** Some ring can be made further; while a break is due, only that counts. */
export const canMakeAny = (): boolean =>
  mgr().canLingjieMakeBreak()
    ? canBreakGongming()
    : cfg()
        .getLingjieIds()
        .some((id) => canRaise(makeLine, id));
