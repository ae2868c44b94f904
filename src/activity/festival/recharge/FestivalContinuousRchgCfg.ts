/*
 * Reads the rewards for recharging on days in a row from a table grouped by plan; the plan gives
 * the row ids, and each id then leads to its day and reward.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalContinuousRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Days in a row with a recharge. */
  day: number;
  reward: RewardList;
}

export class FestivalContinuousRchgCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalContinuousRchgCfg('festival_continuous_recharge', [Activity_FestivalContinuousRecharge]));

  getAllIdsByPlanId = (plan: number): number[] => this.getAllIdsByPlan(plan);
  /**
   * A missing cell gives an empty list here, but undefined from getDrawDay.
   */
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDrawDay = (id: number): number | undefined => this.cell(id, 'day');
}
