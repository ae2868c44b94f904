/*
 * Answers whether an upgrade is possible right now, from the levels and holdings in XiuchanMgr and
 * the limits and prices in XiuchanCfg. A check joins two conditions: the end is not reached, and
 * the price can be paid. Tracks and physiques leave both to XiuchanUtil, while the others work
 * them out here. The checks for a whole group run the single one over its ids and stop at the
 * first that passes.
 */
import type { EnergyCost } from './FoqiCfg';
import { FoqiTypeList, XianFaTypeList } from './lists';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';
import { XiuchanUtil } from './XiuchanUtil';

/* What can be raised now. Buttons and badges ask the same; a price of 0 is that of a missing row. */

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();
/**
 * Without the test for a positive cost, a missing row would pass with any balance, even 0.
 */
const hasPoints = (cost: number): boolean => cost > 0 && mgr().getFoqiRemnantCount() >= cost;

/** Whether the energies suffice. */
export const hasEnergies = (cost: EnergyCost | undefined): boolean => !!cost && cost.every(([id, count]) => mgr().getLingnengTotalVal(id) >= count);

export const canRaiseTrack = (track: number): boolean => !XiuchanUtil.isXiuxingMaxGrade(track) && XiuchanUtil.isCanUpgradeXiuxing(track);

export const canActivateTizhi = (id: number): boolean => !XiuchanUtil.isHasActiveTizhi(id) && XiuchanUtil.isCanActiveTizhi(id);
export const canRaiseTizhi = (id: number): boolean =>
  XiuchanUtil.isHasActiveTizhi(id) && !XiuchanUtil.isTizhiMaxLv(id) && XiuchanUtil.isCanUpgradeTizhi(id);

/** A line ends at the last level of the last star. */
export function canRaiseFoqi(line: number): boolean {
  const star = mgr().getFoqiStarByLine(line);
  const maxStar = cfg().getFoqiMaxStage();
  const lv = mgr().getFoqiLvByLine(line, star);
  const maxLv = cfg().getFoqiMaxLv(line, star);
  // Below the last star a full level still counts, because the next star is left. If the last star
  // is 4 with 5 levels, 3/5 and 4/4 pass and 4/5 does not.
  return hasPoints(cfg().getFoqiUpgradeCost(line, star, lv)) && (star < maxStar ? lv <= maxLv : star === maxStar && lv < maxLv);
}
export function canRaiseXianzhen(): boolean {
  const lv = mgr().getFoqiXianzhenLv();
  return lv < cfg().getFoqiXianzhenMaxLv() && hasEnergies(cfg().getFoqiXianzhenUpgradeCost(lv));
}
export const canRaiseAnyFoqi = (): boolean => FoqiTypeList.some(canRaiseFoqi) || canRaiseXianzhen();

export function canRaiseXianfa(type: number): boolean {
  const lv = mgr().getXianfaLvByType(type);
  return lv < cfg().getFofaMaxLv(type) && hasPoints(cfg().getXianfaUpgradeCost(type, lv));
}
export const canRaiseAnyXianfa = (): boolean => XianFaTypeList.some(canRaiseXianfa);

export function canRaiseLingneng(id: number): boolean {
  const lv = mgr().getLingnengLv(id);
  const cost = cfg().getLingnengUpgradeCost(id, lv);
  // An energy pays for its own level, so its total is compared and not the foqi points.
  return lv < cfg().getLingnengUpgradeMaxLv(id) && cost > 0 && mgr().getLingnengTotalVal(id) >= cost;
}
export const canRaiseAnyLingneng = (): boolean => cfg().getLingnengIds().some(canRaiseLingneng);
