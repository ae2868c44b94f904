/*
 * Reads three plan tables for the blessing page: the lines to choose from, the key of the help
 * text, and the prizes. The lines are picked by the plan alone, while the help and the prizes also
 * depend on the day that dayOf gives for the activity.
 */
import type { RewardEntry } from '../../../common/item/rewardCells';
import { Activity_FestivalNationalDayBless } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';

interface Prize {
  item_id: number;
  item_count: number;
}
const ACTIVITIES = [Activity_FestivalNationalDayBless] as const;
const DESC_KEY = 'guoqing_nationalDayBless_reward1_desc';

/** Blessings to choose from, and what they may bring. */
export class NationalDayBlessCfg {
  static ins = single(() => new NationalDayBlessCfg());
  private readonly lines = new PlanTable<{ statements: string }>('guoqing_zhufu_string', ACTIVITIES);
  private readonly descs = new PlanTable<{ desc_key: string }>('guoqing_zhufu_reward_desc', ACTIVITIES);
  private readonly pool = new PlanTable<Prize>('guoqing_zhufu_jiangchi', ACTIVITIES);

  getCnfIds = (plan: number): number[] => this.lines.getAllIdsByPlan(plan);
  getStatementsById = (id: number): string => this.lines.cell(id, 'statements') ?? '';
  /** The key of the help about today's prizes. */
  getSysDescKey(plan: number, activityId: number): string {
    // Takes the first row of the day; a missing row, a missing key and an empty key fall back to
    // DESC_KEY.
    const [id] = this.descs.getAllIds(plan, dayOf(activityId));
    return (id !== undefined && this.descs.cell(id, 'desc_key')) || DESC_KEY;
  }
  /**
   * A row with item_id 7 and item_count 2 becomes the pair [7, 2]; a missing cell counts as 0.
   */
  getRewards = (plan: number, activityId: number): RewardEntry[] =>
    this.pool.getAllIds(plan, dayOf(activityId)).map((id) => [this.pool.cell(id, 'item_id') ?? 0, this.pool.cell(id, 'item_count') ?? 0]);
}
