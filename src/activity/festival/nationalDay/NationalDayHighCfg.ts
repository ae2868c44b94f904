import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalNationalDayHigh } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';
import type { RechargeStep } from './NationalDayCarnivalCfg';

interface Row {
  /** Points that the reward takes in all. */
  point: number;
  reward: RewardList;
  /** The figure or picture beside the rewards; a row has one of the two. */
  model?: string;
  particle?: string;
  y_offset?: number;
}
interface Task {
  desc: string;
  task_type: number;
  /** How often the task is to be done. */
  cond: number;
  point: number;
}
const ACTIVITIES = [Activity_FestivalNationalDayHigh] as const;

/** Points for recharging and for daily tasks, and their rewards. It runs twice, each time by its own plan. */
export class NationalDayHighCfg {
  static ins = single(() => new NationalDayHighCfg());
  private readonly rewards = new PlanTable<Row>('guoqing_haidian_reward', ACTIVITIES);
  private readonly steps = new PlanTable<RechargeStep>('guoqing_haidian_recharge', ACTIVITIES);
  private readonly tasks = new PlanTable<Task>('guoqing_haidian_task', ACTIVITIES);

  getIds = (activityId: number): number[] => this.rewards.getAllIds(planOf(activityId), dayOf(activityId));
  getReward = (id: number): RewardList => this.rewards.cell(id, 'reward') ?? [];
  getTargetHighPoint = (id: number): number | undefined => this.rewards.cell(id, 'point');
  /** The number under which a reward is claimed. */
  getRewardId = (id: number): number => id;
  getAllRechIds = (activityId: number): number[] => this.steps.getAllIdsByPlan(planOf(activityId));
  getRmb = (id: number): number => this.steps.cell(id, 'rmb') ?? 0;
  getPoint = (id: number): number => this.steps.cell(id, 'point') ?? 0;
  getAllTaskIds = (activityId: number): number[] => this.tasks.getAllIdsByPlan(planOf(activityId));
  getTaskDesc = (id: number): string => this.tasks.cell(id, 'desc') ?? '';
  getTaskType = (id: number): number => this.tasks.cell(id, 'task_type') ?? 0;
  getTaskCond = (id: number): number => this.tasks.cell(id, 'cond') ?? 0;
  getTaskPoint = (id: number): number => this.tasks.cell(id, 'point') ?? 0;
  /** The model's key, and by how much it stands lower; empty without one. */
  getModel = (activityId: number): readonly [key: string, y: number] | readonly [] => this.firstShown(activityId, 'model');
  getParticle = (activityId: number): readonly [name: string, y: number] | readonly [] => this.firstShown(activityId, 'particle');

  private firstShown(activityId: number, kind: 'model' | 'particle'): readonly [string, number] | readonly [] {
    const id = this.getIds(activityId).find((row) => this.rewards.cell(row, kind));
    return id === undefined ? [] : [this.rewards.cell(id, kind)!, this.rewards.cell(id, 'y_offset') ?? 0];
  }
}
