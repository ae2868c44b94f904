/*
 * Typed access to the table of login rewards. A missing text or reward becomes an empty one, so
 * that callers can show it without a check.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulLoginReward } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  days: number;
  description: string;
  reward: RewardList;
}

export class LoginRewardCfg extends PlanTable<Row> {
  static ins = single(() => new LoginRewardCfg('wonderful_login_reward', [Activity_WonderfulLoginReward]));

  /**
   * Stays undefined when missing; a 0 would look like a goal already reached.
   */
  getDays = (id: number): number | undefined => this.cell(id, 'days');
  getDesc = (id: number): string => this.cell(id, 'description') ?? '';
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
