/*
 * Holds the goals for gold spent during a festival, in one table for both activities. The ids come
 * from an activity's plan and day, and the other lookups take such an id.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalConsume, Activity_WonderfulFestivalConsume } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Gold that has to be spent while the activity runs. */
  gold: number;
  reward: RewardList;
  desc: string;
}

export class FestivalConsumeCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalConsumeCfg('festival_totalconsume', [Activity_FestivalConsume, Activity_WonderfulFestivalConsume]));

  getIdsByActId = (activityId: number): number[] => this.getAllIds(planOf(activityId), dayOf(activityId));
  /**
   * Left undefined for a missing cell, where the other lookups have a default, so that a caller
   * can tell it from a goal of 0.
   */
  getConsumeGold = (id: number): number | undefined => this.cell(id, 'gold');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
