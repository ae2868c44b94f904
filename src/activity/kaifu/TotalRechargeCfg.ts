/*
 * Reads the steps of the total recharge table: the amount each one asks for and the reward it
 * gives.
 */
import type { RewardList } from '../../common/item/records';
import { Activity_KaifuTotalRecharge } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** Yuan. */
  money: number;
  reward: RewardList;
}
export class TotalRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new TotalRechargeCfg('kaifu_totalrecharge', [Activity_KaifuTotalRecharge]));
  /**
   * An unknown id gives undefined and not 0, so a missing step can't pass for one that costs
   * nothing; its reward is an empty list.
   */
  getMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
