import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_FestivalExplor } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

/** Rewards by the days of the activity. */
type Shown = readonly (readonly [first: number, last: number, display: number])[];
const STAGES = 'festival_adventure_guanqia';
const ANY_DISPLAY = 1;

const superRewards = (activityId: number): PlanTable<{ reward: RewardList }> => new PlanTable('festival_adventure_super_reward', [activityId]);

/** The stages of the festival's exploration: their names, and what they cost and bring. */
export class HolidayAdventureCfg extends TableCfg {
  static ins = single(() => new HolidayAdventureCfg());

  getName = (id: number): string => this.col(STAGES, id, 'guanqia_name', '');
  /** Gold for unlocking it; unlike 0, no answer means that it can't be bought. */
  getCost = (id: number): number | undefined => this.col<number>(STAGES, id, 'unlock_cost');
  /** The rewards for helping others with a stage. */
  getDisplayPassRewards = (id: number, activityId: number = Activity_FestivalExplor): RewardList =>
    this.getShownReward(id, 'assist_reward_display', activityId);
  getShownReward(id: number, column: 'reward' | 'assist_reward_display', activityId: number): RewardList {
    const day = dayOf(activityId);
    const shown = this.col<Shown>(STAGES, id, column, []).find(([first, last]) => first <= day && day <= last);
    return this.col('festival_adventure_guanqia_reward_display', shown?.[2] ?? ANY_DISPLAY, 'reward', []);
  }
  /** The great prize of the day. */
  getSuperReward(activityId: number = Activity_FestivalExplor): RewardList[number] {
    return superRewards(activityId).cell(this.getSuperId(activityId), 'reward')?.[0] ?? [1, 1];
  }
  /** The stage with the great prize, -1 for none. */
  getSuperId(activityId: number = Activity_FestivalExplor): number {
    return superRewards(activityId).getAllIds()[0] ?? -1;
  }
}
