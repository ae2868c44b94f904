/*
 * Gives the rewards for login days, row by row, from a PlanTable bound to
 * Activity_HuiguiTotalLogin. `getIdsByPlanId` supplies the ids that the other getters take.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_HuiguiTotalLogin } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** How many days the player must have logged in. */
  days: number;
  reward: RewardList;
  desc: string;
}
export class HuiguiLoginRewardCfg {
  static ins = single(() => new HuiguiLoginRewardCfg());
  private readonly rows = new PlanTable<Row>('huigui_total_login', [Activity_HuiguiTotalLogin]);

  getIdsByPlanId = (plan?: number): number[] => this.rows.getAllIds(plan);
  /**
   * A missing goal stays undefined; turned into 0, it would count as reached by every player.
   */
  getDay = (id: number): number | undefined => this.rows.cell(id, 'days');
  getReward = (id: number): RewardList => this.rows.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.rows.cell(id, 'desc') ?? '';
}
