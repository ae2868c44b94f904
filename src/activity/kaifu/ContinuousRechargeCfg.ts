/*
 * Reads the rewards for recharging on several days in a row, from a table whose rows are bound to
 * that activity.
 */
import type { RewardList } from '../../common/item/records';
import { Activity_KaifuContinuousRecharge } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** How many days in a row need a recharge. */
  days: number;
  reward: RewardList;
}
export class ContinuousRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new ContinuousRechargeCfg('kaifu_continuous_recharge', [Activity_KaifuContinuousRecharge]));
  getDays = (id: number): number | undefined => this.cell(id, 'days');
  /**
   * A missing cell gives an empty list, whereas getDays passes undefined on to its caller.
   */
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
