/*
 * Reads the recharge goal and the reward of a row from a plan table tied to one activity. A
 * missing reward becomes an empty list, while a missing goal stays undefined, so callers choose
 * their own fallback.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulAccumulateCharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** In yuan. */
  money: number;
  reward: RewardList;
}

export class AccumulateChargeCfg extends PlanTable<Row> {
  static ins = single(() => new AccumulateChargeCfg('wonderful_accumulaterecharge', [Activity_WonderfulAccumulateCharge]));

  getMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
