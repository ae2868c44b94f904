import type { RewardList } from '../../../common/item/records';
import { Activity_HefuFightSprint } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Fighting capacity to gain. */
  ascension_fc: number;
  reward: RewardList;
  /** The rewards that the page shows. */
  display_reward: RewardList;
}
/** Rewards for growing stronger after a merge of servers. */
export class HefuFightSprintCfg extends PlanTable<Row> {
  static ins = single(() => new HefuFightSprintCfg('hefu_fighting_sprint', [Activity_HefuFightSprint]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getFc = (id: number): number | undefined => this.cell(id, 'ascension_fc');
  getDisplayReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
