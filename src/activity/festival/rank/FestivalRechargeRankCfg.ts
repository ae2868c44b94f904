import { Activity_FestivalRechargeRank } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { DayRankTable } from '../../hefu/HefuRankTable';

/** What the places of who recharges most during a festival win. */
export class FestivalRechargeRankCfg extends DayRankTable {
  static ins = single(() => new FestivalRechargeRankCfg('holiday_recharge_rank_reward', [Activity_FestivalRechargeRank]));
}
