/*
 * Holds the goals for days of spending in a row, in one table for both activities, each read by
 * its id.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalContinueConsume, Activity_WonderfulContinueConsume } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Days in a row on which enough gold is spent. */
  day: number;
  reward: RewardList;
  desc: string;
}

export class FestivalContinueConsumeCfg extends PlanTable<Row> {
  static ins = single(
    () => new FestivalContinueConsumeCfg('festival_continuous_consume', [Activity_FestivalContinueConsume, Activity_WonderfulContinueConsume]),
  );

  /**
   * Only the day is looked up here; the plan comes from the caller. Both must belong to the same
   * activity, or the ids are picked for a mismatched plan and day.
   */
  getIdsByPlanId = (plan: number, activityId: number): number[] => this.getAllIds(plan, dayOf(activityId));
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getNeededDay = (id: number): number | undefined => this.cell(id, 'day');
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
