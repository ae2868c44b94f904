import { Activity_HefuFestivalConsumeRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { HefuRankTable } from './HefuRankTable';

/** What the places of the consumption ranking win. */
export class HefuConsumeRankCfg extends HefuRankTable {
  static ins = single(() => new HefuConsumeRankCfg('hefu_consume_rankreward', [Activity_HefuFestivalConsumeRank]));
}
