/*
 * Reads the gold goal and the reward of a row from the table of the festival rebate. A missing
 * reward becomes an empty list, but a missing goal stays undefined and needs a fallback wherever
 * it is shown.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulFestivalRebate } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** To be spent. */
  gold: number;
  reward: RewardList;
}

export class FestivalRebateCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalRebateCfg('wonderful_festivalrebate', [Activity_WonderfulFestivalRebate]));

  getGold = (id: number): number | undefined => this.cell(id, 'gold');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
}
