import type { RewardList } from '../../../common/item/records';
import { Activity_HefuContinuousRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Days in a row with a recharge. */
  day: number;
  reward: RewardList;
  /** The rewards that the page shows. */
  display_reward: RewardList;
  desc: string;
  /** What so many days add to the player's score. */
  score: number;
}
/** Rewards for recharging day after day after a merge of servers. */
export class HefuContinuousRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new HefuContinuousRechargeCfg('hefu_continuous_rechargereward', [Activity_HefuContinuousRecharge]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getDrawDay = (id: number): number | undefined => this.cell(id, 'day');
  getDisplayReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getScore = (id: number): number => this.cell(id, 'score') ?? 0;
  /** The score of the last row that so many days reach. */
  getScoreByDay(days: number): number {
    const reached = this.getAllIds().filter((id) => days >= (this.getDrawDay(id) ?? Infinity));
    return reached.length ? this.getScore(reached.at(-1)!) : 0;
  }
}
