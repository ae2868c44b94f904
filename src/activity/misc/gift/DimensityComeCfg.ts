/*
 * Reads the recharge rewards from their table, one row for each amount of money, with the plan
 * chosen through the activity id given to PlanTable.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_BgDimensityCome } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Yuan, in all. */
  money: number;
  reward: RewardList;
  desc: string;
}
/** Rewards for recharging while the dimension comes down. */
export class DimensityComeCfg extends PlanTable<Row> {
  static ins = single(() => new DimensityComeCfg('moshi_befall_award', [Activity_BgDimensityCome]));

  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * Stays undefined for an unknown id, unlike the reward and the text, which fall back to empty
   * values.
   */
  getMoney = (id: number): number | undefined => this.cell(id, 'money');
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
