import type { Line } from '../../../common/growth/Line';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';

const cfg = (): FmSystemCfg => FmSystemCfg.ins();
const mgr = (): FmSystemMgr => FmSystemMgr.ins();

// What fengmo is raised in; panels and badges ask the same lines.

export const zhulingLine: Line = {
  lv: () => mgr().getZhulingLv(),
  top: () => cfg().getZhulingMaxLv(),
  price: () => [[cfg().getZhulingUpgradeItemId(), cfg().getZhulingCostNumByLv(mgr().getZhulingLv())]],
};
/** Lingqiao: the lit points of each qishu. */
export const lingqiaoLine: Line = {
  lv: (qishuId) => mgr().getLingqiaoLightNumByQishuId(qishuId),
  top: (qishuId) => cfg().getLingqiaoUpgradeMaxLv(qishuId),
  price: (qishuId) => [[cfg().getLingqiaoUpgradeItemId(), cfg().getLingqiaoUpgradeCostNum(qishuId, mgr().getLingqiaoLightNumByQishuId(qishuId))]],
};
/** The levels of the hunyu slots. */
export const slotLine: Line = {
  lv: (slot) => mgr().getHunyuSlotLvBySlot(slot),
  top: () => cfg().getHunyuSlotUpgradeMaxLv(),
  price: (slot) => [[cfg().getHunyuSlotUpgradeItemId(), cfg().getHunyuSlotUpgradeCostNumByLv(mgr().getHunyuSlotLvBySlot(slot))]],
};
export const juexueLine: Line = {
  lv: (juexueId) => mgr().getJuexueLvByJuexueId(juexueId),
  top: (juexueId) => cfg().getJuexueUpgradeMaxLv(juexueId),
  price: (juexueId) => [cfg().getUpgradeJuexueCostInfo(juexueId, mgr().getJuexueLvByJuexueId(juexueId))],
};
/** What one hunyu is built from. */
export const buildPrice = (): [itemId: number, need: number][] => [
  [cfg().getBuildHunyuItemId1(), cfg().getBuildHunyuItemId1Count()],
  [cfg().getBuildHunyuItemId2(), cfg().getBuildHunyuItemId2Count()],
];

/** How many points all qishu need before this one takes its next; 0 when it need not wait. */
export function pointsToWaitFor(qishuId: number): number {
  const points = lingqiaoLine.lv(qishuId);
  const gate = cfg().getLingqiaoLimitLvByLv(points);
  const waits =
    Math.min(points + 1, lingqiaoLine.top(qishuId)) === gate &&
    cfg()
      .getLingqiaoQishuIds()
      .some((id) => lingqiaoLine.lv(id) < gate - 1);
  return waits ? gate - 1 : 0;
}
