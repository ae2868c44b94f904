import { isCovered, type Line } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

const cfg = (): TianmingCfg => TianmingCfg.ins();
const mgr = (): TianmingMgr => TianmingMgr.ins();

/** There is only one of each of these two. */
export const tianmingLine: Line = {
  lv: () => mgr().getTianmingLv(),
  top: () => cfg().getTianmingMaxLv(),
  price: () => [cfg().getTianmingUpCost(mgr().getTianmingLv())],
};
export const huyouLine: Line = {
  lv: () => mgr().getHuyouLv(),
  top: () => cfg().getHuyouMaxLv(),
  price: () => [cfg().getHuyouUpCost(mgr().getHuyouLv())],
};
/** Stages of the beasts. */
export const stageLine: Line = {
  lv: (id) => mgr().getQishouStage(id),
  top: (id) => cfg().getQishouUpstageMaxLv(id),
  price: (id) => [cfg().getQishouUpstageCost(id, mgr().getQishouStage(id))],
};
export const shoulingLine: Line = {
  lv: (id) => mgr().getShoulingLv(id),
  top: (id) => cfg().getShoulingUpgradeMaxLv(id),
  price: (id) => [cfg().getShoulingUpgradeCost(id, mgr().getShoulingLv(id))],
};
export const hunhuoLine: Line = {
  lv: (id) => mgr().getHunhuoLv(id),
  top: (id) => cfg().getHunhuoUpgradeMaxLv(id),
  price: (id) => [[cfg().getHunhuoUpgradeItemId(), cfg().getHunhuoUpgradeCost(id, mgr().getHunhuoLv(id))]],
};

export const canActivateZhenshen = (id: number): boolean => !mgr().isZhenshenActive(id) && isCovered([cfg().getZhenshenActiveCost(id)]);
/** The bag holds something that it may eat now. */
export const canFeedZhenshen = (id: number, slot: number): boolean =>
  BagMgr.ins().getItemCountByItemId(cfg().getZhenshenUpgradeItemId(slot)) > 0 && mgr().canZhenshenUseItem(id, slot);

/** Its years can be spent. */
export const canRaiseQishou = (id: number): boolean =>
  mgr().isQishouActive(id) && mgr().getQishouCurShouyuan() > 0 && mgr().getQishouLv(id) < cfg().getQishouUpgradeMaxLv(id);
/** A beast without an item gets no badge, even when its time has come. */
export function canActivateQishou(id: number): boolean {
  const cost = cfg().getQishouActiveCost(id);
  return !mgr().isQishouActive(id) && cost[1] > 0 && (isCovered([cost]) || mgr().canQishouSimpleActive(id));
}
