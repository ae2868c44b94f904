import { Activity_HefuScoreRank } from '../../ids/activities';
import { single } from '../../platform/single';
import { HefuRankTable } from './HefuRankTable';

/** What the places by the score of all these activities win. */
export class HefuMasterRankCfg extends HefuRankTable {
  static ins = single(() => new HefuMasterRankCfg('hefu_master_rankreward', [Activity_HefuScoreRank]));
}
