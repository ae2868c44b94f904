import { Activity_HefuLianyaoRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { HefuRankTable } from './HefuRankTable';

/** For a plan that doesn't say how many places it rewards. */
const PLACES = 100;

/** What the places of the refining pot's ranking between servers win. */
export class HefuLianyaoRankCfg extends HefuRankTable {
  static ins = single(() => new HefuLianyaoRankCfg('hefu_lianyao_rank_reward', [Activity_HefuLianyaoRank]));

  /** Of today alone, unlike the other rankings. */
  override getId(plan: number, place: number): number | undefined {
    return this.getAllIds(plan).find((id) => this.covers(id, place));
  }
  getCondByPlanIdAndRank(plan: number, place: number): number {
    const id = this.getId(plan, place);
    return id === undefined ? 0 : this.getCond(id);
  }
  getLastRank(plan: number): number {
    const last = this.getAllIds(plan).at(-1);
    return (last !== undefined && this.getRanking(last)[1]) || PLACES;
  }
}
