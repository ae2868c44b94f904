import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalSchoolOpenContinueRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Yuan on each of the days. */
  rmb: number;
  /** Days in a row. */
  days: number;
  reward: RewardList;
  desc: string;
}

/** Rewards for recharging enough on several days in a row. */
export class SchoolOpenContinueRechargeCfg {
  static ins = single(() => new SchoolOpenContinueRechargeCfg());
  private readonly rows = new PlanTable<Row>('kaixue_continue_recharge', [Activity_FestivalSchoolOpenContinueRecharge]);

  getAllIds = (activityId: number): number[] => this.rows.getAllIds(planOf(activityId), dayOf(activityId));
  getRmb = (id: number): number => this.rows.cell(id, 'rmb') ?? 0;
  getDay = (id: number): number | undefined => this.rows.cell(id, 'days');
  getReward = (id: number): RewardList => this.rows.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.rows.cell(id, 'desc') ?? '';
  /** The rows of each amount, the smallest amount first. */
  getTypeObj(activityId: number): Record<number, number[]> {
    const tiers: Record<number, number[]> = {};
    for (const id of this.getAllIds(activityId)) (tiers[this.getRmb(id)] ??= []).push(id);
    return tiers;
  }
}
