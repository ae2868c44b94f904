import type { Line } from '../../common/growth/Line';
import { Aux2Mgr } from './Aux2Mgr';

/** The levels of companions, as panel and badge ask for them. */
export interface LevelLine extends Line {
  /** The exp that fills the level; missing in a line whose levels rise at once. */
  exp?(id: number): number;
}

/** One table of levels for all members: pets, partners and xiantong. */
export function sharedLevels(auxType: number): LevelLine {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  const lv = (id: number): number => mgr.getLv(id);
  return {
    lv,
    top: () => cfg.getUpMaxLv(),
    price: (id) => [[mgr.getUpgradeItemId(), cfg.getUpItemCost(lv(id))]],
    coin: (id) => cfg.getUpCoinCost(lv(id)),
    exp: (id) => cfg.getUpExp(lv(id)),
    stop: 'role',
  };
}
/** Levels of the fly looks, by their own ids; all take the same item. */
export function flyLevels(auxType: number): LevelLine {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  const lv = (flyId: number): number => mgr.getFlyLv(flyId);
  return {
    lv,
    top: (flyId) => cfg.getFlyMaxLv(flyId),
    price: (flyId) => [[mgr.getFlyUpgradeItemId(), cfg.getFlyUpItemCost(lv(flyId))[1]]],
    coin: (flyId) => cfg.getFlyUpCoinCost(lv(flyId)),
    stop: 'role',
  };
}
/** Levels of a line in which each companion has a table of its own. */
export function ownLevels(auxType: number, stop?: 'role'): LevelLine {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  const lv = (id: number): number => mgr.getLv(id);
  return {
    lv,
    top: (id) => cfg.getUpgradeMaxLv(id),
    price: (id) => [[cfg.getUpgradeItemId(), cfg.getUpgradeItemCost(id, lv(id))]],
    exp: (id) => cfg.getUpgradeExp(id, lv(id)),
    stop,
  };
}
