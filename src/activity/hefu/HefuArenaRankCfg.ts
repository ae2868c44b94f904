import type { RewardList } from '../../common/item/records';
import { Activity_HefuArenaRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** The worst place that still wins this. */
  rank: number;
  reward: RewardList;
  /** The rewards that the page shows. */
  display_reward: RewardList;
  /** What the place adds to the player's score. */
  score: number;
  desc: string;
}
/** What a good place in the arena wins after a merge of servers. */
export class HefuArenaRankCfg extends PlanTable<Row> {
  static ins = single(() => new HefuArenaRankCfg('hefu_arena_rankreward', [Activity_HefuArenaRank]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDisplayReward = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getDrawRank = (id: number): number | undefined => this.cell(id, 'rank');
  getScore = (id: number): number => this.cell(id, 'score') ?? 0;
  /** The player's place is good enough for the row; place 0 is none. */
  isReached = (id: number, place: number): boolean => place > 0 && (this.getDrawRank(id) ?? 0) >= place;
  getScoreByRank(place: number): number {
    const id = this.getAllIds().find((row) => this.isReached(row, place));
    return id === undefined ? 0 : this.getScore(id);
  }
}
