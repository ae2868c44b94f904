import { isCovered } from '../../../common/growth/Line';
import { type Cost, priced } from './levelRows';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinMgr } from './ShenyinMgr';
import { ZhenlingCfg } from './ZhenlingCfg';
import { ZhenqiCfg } from './ZhenqiCfg';

/** The level that a seal needs before it may stand in the formation. */
export const SHENZHEN_NEED_LV = 30;
export const SHENZHEN_NEED_STAGE = 1;

const covers = (cost: Cost | undefined): boolean => !!cost && isCovered([cost]);

/** What a seal needs next: to be activated, fed or broken through. */
export function shenyinCost(type: number): Cost | undefined {
  const lv = ShenyinMgr.ins().getShenyinLv(type);
  return lv > 0 ? ShenyinCfg.ins().getUpItem(type, lv) : ShenyinCfg.ins().getActivateItem(type);
}
export const canRaiseShenyin = (type: number): boolean => covers(shenyinCost(type));
/** The level ends in a break: no exp leads to the next one. */
export function isBreakDue(type: number): boolean {
  const lv = ShenyinMgr.ins().getShenyinLv(type);
  return lv > 0 && lv < ShenyinCfg.ins().getMaxLv(type) && !ShenyinCfg.ins().getUpExp(type, lv);
}

/** The price of the next position that the player can open; with all of them open, that of the last one. */
export function positionPrice(): Cost | undefined {
  const cfg = ZhenlingCfg.ins();
  const next = ShenyinMgr.ins().getZhenweiTotalCount() + 1;
  return priced([cfg.getActiveCostItemId(next) ?? 0, cfg.getActiveCostItemCount(next) ?? 0]);
}
export const canOpenPosition = (): boolean =>
  ShenyinMgr.ins().getZhenweiTotalCount() < ZhenlingCfg.ins().getZhenweiMaxCount() && covers(positionPrice());
export const mayStand = (type: number): boolean =>
  ShenyinMgr.ins().getShenyinLv(type) >= SHENZHEN_NEED_LV && ShenyinMgr.ins().getZhenlingStage(type) >= SHENZHEN_NEED_STAGE;
/** The seal may stand in the formation and doesn't yet, and a position is free. */
export function canTakePosition(type: number): boolean {
  const mgr = ShenyinMgr.ins();
  const usable = Math.min(ZhenlingCfg.ins().getCanOpenCount(), mgr.getZhenweiTotalCount());
  return mayStand(type) && !mgr.isShenyinBattle(type) && mgr.getZhenweiCount() < usable;
}

/** The player has the items for the spirit's next stage; the coin is left aside. */
export function canRaiseZhenling(type: number): boolean {
  const stage = ShenyinMgr.ins().getZhenlingStage(type);
  return ShenyinMgr.ins().isShenyinActive(type) && stage < ZhenlingCfg.ins().getMaxStage(type) && covers(ZhenlingCfg.ins().getUpItem(type, stage));
}

/** What an altar takes to its next level, or into its next stage. */
export function zhenqiCost(type: number): Cost | undefined {
  return ZhenqiCfg.ins().getUpItem(type, ShenyinMgr.ins().getZhenqiStage(type), ShenyinMgr.ins().getZhenqiLv(type));
}
const isZhenqiFull = (type: number): boolean => ShenyinMgr.ins().getZhenqiLv(type) >= ZhenqiCfg.MAX_LV;
const isZhenqiAtTopStage = (type: number): boolean => ShenyinMgr.ins().getZhenqiStage(type) >= ZhenqiCfg.ins().getMaxStage(type);
export const isZhenqiAtTop = (type: number): boolean => isZhenqiFull(type) && isZhenqiAtTopStage(type);
export const isZhenqiBreakDue = (type: number): boolean => isZhenqiFull(type) && !isZhenqiAtTopStage(type);
export const canUpgradeZhenqi = (type: number): boolean => !isZhenqiFull(type) && covers(zhenqiCost(type));
export const canBreakZhenqi = (type: number): boolean => isZhenqiBreakDue(type) && covers(zhenqiCost(type));
export const canRaiseZhenqi = (type: number): boolean => canUpgradeZhenqi(type) || canBreakZhenqi(type);
