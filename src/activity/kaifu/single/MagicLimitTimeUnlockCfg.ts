import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuMagicLimitTimeUnlock } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Yuan. */
  money: number;
  reward: RewardList;
  /** What the unlocked system adds to the fighting capacity. */
  power: number;
}
/** What recharging unlocks, step by step; the last row of a plan is the system itself. */
export class MagicLimitTimeUnlockCfg extends PlanTable<Row> {
  static ins = single(() => new MagicLimitTimeUnlockCfg('fm_limit_unlock', [Activity_KaifuMagicLimitTimeUnlock]));

  /** The days in the table don't matter. */
  getIds = (): number[] => this.getAllIdsByPlan();
  getMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getPower = (id: number): number => this.cell(id, 'power') ?? 0;
}
