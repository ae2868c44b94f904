import type { RewardList } from '../../../common/item/records';
import { Activity_HefuActiveTask_7003 } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  taskType: number;
  /** A pair for each day; its second number is how often the task is done on that day. */
  condition: readonly (readonly [number, number])[];
  name: string;
  /** "NUM" stands for the number of the day. */
  desc: string;
  skip_id: number;
  /** The rewards that the page shows, with a list for each day. */
  [rewardOfDay: `display_reward${number}`]: RewardList;
}
/** What is to be done each day after a merge of servers. */
export class HefuActiveTaskCfg extends PlanTable<Row> {
  static ins = single(() => new HefuActiveTaskCfg('hefu_activity_task', [Activity_HefuActiveTask_7003]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getTaskType = (id: number): number => this.cell(id, 'taskType') ?? 0;
  /** What the task asks for on a day, from 1 on. */
  getCondition = (id: number, day: number): number | undefined => this.cell(id, 'condition')?.[day - 1]?.[1];
  getDisplayReward = (id: number, day: number): RewardList => this.cell(id, `display_reward${day}`) ?? [];
  getName = (id: number): string => this.cell(id, 'name') ?? '';
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getSkipId = (id: number): number => this.cell(id, 'skip_id') ?? 0;
}
