import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuHuaKunTarget } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

/** The reward for having taken all others. */
export const Target_All = 0;
interface Row {
  plan: number;
  type: number;
  /** How often the target has to be met; once, if left out. */
  cond?: number;
  reward: RewardList;
  desc: string;
  /** The first and last day of the activity on which it is listed. */
  open_day?: readonly number[];
}
/** Daily targets of growth while kun awake. */
export class HuaKunTargetCfg extends PlanTable<Row> {
  static ins = single(() => new HuaKunTargetCfg());
  constructor() {
    super('huakun_mubiao', [Activity_KaifuHuaKunTarget]);
  }
  /** The targets of a plan, of all its days. */
  getAllIdsByPlanId = (plan: number): number[] => this.getAllIdsByPlan(plan);
  getTargetType = (id: number): number => this.cell(id, 'type') ?? Target_All;
  getTargetCond = (id: number): number | undefined => this.cell(id, 'cond');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getOpenDays = (id: number): readonly number[] => this.cell(id, 'open_day') ?? [];
}
