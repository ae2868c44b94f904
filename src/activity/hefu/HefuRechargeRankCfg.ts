import { Activity_HefuRechargeRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { HefuRankTable } from './HefuRankTable';

/** What the places of the recharge ranking win. */
export class HefuRechargeRankCfg extends HefuRankTable {
  static ins = single(() => new HefuRechargeRankCfg('hefu_recharge_rankreward', [Activity_HefuRechargeRank]));
}
