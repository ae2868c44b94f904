import { Activity_FestivalRechargeRank } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { DayRankTable } from '../../hefu/HefuRankTable';

/** The last place where the table names none. */
const LAST_PLACE = 100;

/** What the places of who recharges most during a festival win. */
export class FestivalRechargeRankCfg extends DayRankTable {
  static ins = single(() => new FestivalRechargeRankCfg('holiday_recharge_rank_reward', [Activity_FestivalRechargeRank]));

  getLastRank(plan: number): number {
    const last = this.getAllIds(plan).at(-1);
    return (last !== undefined && this.getRanking(last)[1]) || LAST_PLACE;
  }
}
