import { SN } from '../../../boot/SN';
import { getCnfIds, rowVal } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalSingleRecharge, Activity_WonderfulSingleRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** In yuan. */
  rmb: number;
  /** Rewards that the row can pay; 0 is without limit. */
  times: number;
}
const REWARDS = 'festival_single_recharge_reward';
/** What is shown on days for which no reward is told. */
const NO_REWARD: RewardList = [[1, 1]];

/** Amounts that are rewarded as often as they are paid at once. */
export class FestivalSingleRechargeCfg extends PlanTable<Row> {
  static ins = single(
    () => new FestivalSingleRechargeCfg('festival_single_recharge', [Activity_FestivalSingleRecharge, Activity_WonderfulSingleRecharge]),
  );

  getAllIdsByPlanId = (plan: number): number[] => this.getAllIdsByPlan(plan);
  getRmb = (id: number): number => this.cell(id, 'rmb') ?? 0;
  getTimes = (id: number): number => this.cell(id, 'times') ?? 0;
  /** Today's reward. */
  getReward(id: number, activityId: number): RewardList {
    const table = SN.CNF(REWARDS);
    const day = dayOf(activityId);
    const row = getCnfIds(table).find((one) => {
      const [from = 0, to = Infinity] = rowVal(table, one, 'open_day') ?? []; // without a window it holds always
      return rowVal(table, one, 'single_recharge_id') === id && from <= day && day <= to;
    });
    return row === undefined ? NO_REWARD : rowVal(table, row, 'rewards');
  }
}
