import type { RewardList } from '../../../common/item/records';
import { Activity_HefuGrowthFund } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  level: number;
  /** What the row brings: gold first, then bound gold. */
  reward: RewardList;
}
/** What the growth fund after a merge of servers pays, by the role's level. */
export class HefuGrowthFundCfg extends PlanTable<Row> {
  static ins = single(() => new HefuGrowthFundCfg('hefu_growthfund', [Activity_HefuGrowthFund]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIdsByPlan(plan);
  getLv = (id: number): number | undefined => this.cell(id, 'level');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
