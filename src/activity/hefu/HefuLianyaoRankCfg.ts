import { Activity_HefuLianyaoRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { DayRankTable } from './HefuRankTable';

/** What the places of the refining pot's ranking between servers win. */
export class HefuLianyaoRankCfg extends DayRankTable {
  static ins = single(() => new HefuLianyaoRankCfg('hefu_lianyao_rank_reward', [Activity_HefuLianyaoRank]));
}
