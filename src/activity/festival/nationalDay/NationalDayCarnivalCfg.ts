/*
 * Gives typed access to two tables: rewards with the points they take, and recharge steps with the
 * points they bring. Both are tied to the activities in carnivals, and the id getters pass no
 * plan, which leaves that choice to PlanTable. NationalDayCarnivalMgr adds up the steps into the
 * player's points.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalNationalDayCarnival, Activity_WonderfulNationalDayCarnival } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Points that the reward takes in all. */
  point: number;
  reward: RewardList;
}
/** Recharging so many yuan brings these points. */
export interface RechargeStep {
  rmb: number;
  point: number;
}
/** The festival's activity comes first, then that of the wonderful activities. */
export const carnivals = [Activity_FestivalNationalDayCarnival, Activity_WonderfulNationalDayCarnival, Activity_FestivalNationalDayCarnival] as const;

export class NationalDayCarnivalCfg {
  static ins = single(() => new NationalDayCarnivalCfg());
  private readonly rewards = new PlanTable<Row>('guoqing_kuanghuan_reward', carnivals);
  private readonly steps = new PlanTable<RechargeStep>('guoqing_kuanghuan_recharge', carnivals);

  getIds = (): number[] => this.rewards.getAllIds();
  getTargetHighPoint = (id: number): number | undefined => this.rewards.cell(id, 'point');
  getReward = (id: number): RewardList => this.rewards.cell(id, 'reward') ?? [];
  getAllRechIds = (): number[] => this.steps.getAllIdsByPlan();
  /**
   * Undefined for an unknown id, so that the caller decides; getHighPoint takes it as a step out
   * of reach.
   */
  getRmb = (id: number): number | undefined => this.steps.cell(id, 'rmb');
  getPoint = (id: number): number => this.steps.cell(id, 'point') ?? 0;
}
