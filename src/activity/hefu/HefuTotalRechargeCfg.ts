/*
 * Reads the reward table of the total recharge activity, where each row pairs an amount of money
 * with the rewards for reaching it.
 */
import type { RewardList } from '../../common/item/records';
import { Activity_HefuFestivalRecharge } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** In yuan. */
  money: number;
  reward: RewardList;
  desc: string;
}
/** Rewards for all that is recharged after a merge of servers. */
export class HefuTotalRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new HefuTotalRechargeCfg('hefu_total_recharge_reward', [Activity_HefuFestivalRecharge]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * Has no fallback, unlike the reward and the description: a missing amount stays undefined and
   * can't be mistaken for 0.
   */
  getRmb = (id: number): number | undefined => this.cell(id, 'money');
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
