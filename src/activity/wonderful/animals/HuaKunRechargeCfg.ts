/*
 * Gives the recharge rewards of a plan and the cells of each row, with fallbacks for what a row
 * leaves out.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuHuaKunRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  plan: number;
  /** Yuan. */
  money: number;
  reward: RewardList;
  desc: string;
}
/** Rewards for all that is recharged while kun awake. */
export class HuaKunRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new HuaKunRechargeCfg());
  constructor() {
    super('huakun_total_recharge', [Activity_KaifuHuaKunRecharge]);
  }
  getAllIdsByPlanId = (plan: number): number[] => this.getAllIdsByPlan(plan);
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * Stays undefined without a value, and HuaKunRechargeMgr then takes Infinity; a fallback of 0
   * would make such a reward claimable at once.
   */
  getRechargeLimit = (id: number): number | undefined => this.cell(id, 'money');
  getRechargeDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
