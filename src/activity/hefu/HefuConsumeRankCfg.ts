import type { RewardList } from '../../common/item/records';
import { Activity_HefuFestivalConsumeRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** First and last place. */
  ranking: readonly [from: number, to: number];
  desc: string;
  /** Gold that has to be spent. */
  cond: number;
  display_reward: RewardList;
}
/** What the places of the consumption ranking win. pending: the row of a place, and its score */
export class HefuConsumeRankCfg extends PlanTable<Row> {
  static ins = single(() => new HefuConsumeRankCfg('hefu_consume_rankreward', [Activity_HefuFestivalConsumeRank]));
  getRanking = (id: number): readonly [from: number, to: number] => this.cell(id, 'ranking') ?? [0, 0];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getCond = (id: number): number => this.cell(id, 'cond') ?? 0;
  getDisplayReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
}
