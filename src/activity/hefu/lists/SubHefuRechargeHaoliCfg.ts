/*
 * Reads the spending rewards from their table: for a row id, the gold that is needed and the items
 * that it pays.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_HefuRechargeHaoli } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Gold to spend. */
  consume: number;
  display_reward: RewardList;
}
/** Rewards for spending gold after a merge of servers. */
export class SubHefuRechargeHaoliCfg extends PlanTable<Row> {
  static ins = single(() => new SubHefuRechargeHaoliCfg('hefu_consume_gift', [Activity_HefuRechargeHaoli]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getConsume = (id: number): number | undefined => this.cell(id, 'consume');
  /**
   * A cell without a value gives an empty list, so callers can walk the result without a check.
   */
  getReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
}
