/*
 * Tells whether an artifact, its core, its engraving or a pearl can take its next step now. The
 * line objects give level, top and price by id, with the state from `ShengqiMgr` and the limits
 * and costs from `ShengqiCfg`. The predicates hand them to the shared checks and add the
 * conditions of activation.
 */
import { type BreakLine, canRaise, canStep, isCovered, type Line } from '../../../common/growth/Line';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';
import { ShengqiUtil } from './ShengqiUtil';

const cfg = (): ShengqiCfg => ShengqiCfg.ins();
const mgr = (): ShengqiMgr => ShengqiMgr.ins();

export const shengqiLine: Line = {
  lv: (id) => mgr().getShengqiLv(id),
  top: (id) => cfg().getShengqiUpgradeMaxLv(id),
  // The cost is looked up by the present level, so it changes as soon as the manager has a new
  // one.
  price: (id) => [[cfg().getShengqiUpgradeItemId(), cfg().getShengqiUpgradeCost(id, mgr().getShengqiLv(id))]],
};
export const keyinLine: Line = {
  lv: (id) => mgr().getKeyinLv(id),
  top: () => cfg().getKeyinUpgradeMaxLv(),
  price: (id) => [[cfg().getKeyinUpgradeItemId(), cfg().getKeyinUpgradeCost(mgr().getKeyinLv(id))]],
};
export const shengheLine: BreakLine = {
  lv: (id) => mgr().getShengheLv(id),
  top: (id) => cfg().getShengheUpgradeMaxLv(id),
  // Full means exactly equal: with a need of 100, exp 100 is full and 25 is not.
  full: (id) => mgr().getShengheExp(id) === cfg().getShengheUpgradeExp(id, mgr().getShengheLv(id)),
  price: (id) => [cfg().getShengheUpgradeCost(id, mgr().getShengheLv(id))],
  breakPrice: (id) => [cfg().getShengheBreakCost(id, mgr().getShengheLv(id))],
};
/** The levels of the pearls, by their index. */
export const lingzhuLine: Line = {
  lv: (index) => mgr().getLingzhuLv(index),
  // The lower ceiling counts: a top level of 60 under a present ceiling of 32 gives 32.
  top: (index) => Math.min(cfg().getLingzhuUpgradeMaxLv(index), mgr().getLingzhuPerMaxLv()),
  price: (index) => [[cfg().getLingzhuUpgradeItemId(), cfg().getLingzhuUpgradeCost(index, mgr().getLingzhuLv(index))]],
};

export const canActivate = (id: number): boolean => !mgr().isShengqiActive(id) && isCovered([[cfg().getShengqiActiveItemId(id), 1]]);
export const canUpgrade = (id: number): boolean => mgr().isShengqiActive(id) && canRaise(shengqiLine, id);
/** The artifact is high enough for the break of its core. */
export const mayBreak = (id: number): boolean => mgr().getShengqiLv(id) >= cfg().getShengheBreakLimitLv(id, mgr().getShengheLv(id));
/**
 * The artifact's level matters only once the core is full; below that, `mayBreak` is not asked.
 */
export const canRaiseShenghe = (id: number): boolean =>
  mgr().isShengqiActive(id) && canStep(shengheLine, id) && (!shengheLine.full(id) || mayBreak(id));
export const canRaiseKeyin = (id: number): boolean => mgr().isShengqiActive(id) && canRaise(keyinLine, id);
export const canRollKeyin = (id: number): boolean => mgr().isShengqiActive(id) && isCovered([[cfg().getKeyinXilianItemId(), 1]]);
/**
 * A pearl belongs to no single artifact, so this asks the manager about artifacts in general, then
 * about the pearl itself.
 */
export const canRaiseLingzhu = (index: number): boolean => mgr().hasShengqiActive() && mgr().isLingzhuActive(index) && canRaise(lingzhuLine, index);
/** Makes the item, or takes it apart. */
export const canCompose = (composeId: number, type: number): boolean =>
  isCovered([[ShengqiUtil.getComposeItemId(composeId, type), ShengqiUtil.getComposeItemCost(composeId, type)]]);
