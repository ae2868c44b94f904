/*
 * Reads the offers of one activity from the table kaifu_triple_recharge, with its logic inherited
 * from TripleRechargeCfg.
 */
import { Activity_KaifuLBNTerRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { TripleRechargeCfg } from '../../base/TripleRechargeCfg';

export class LBNTerRechargeCfg extends TripleRechargeCfg {
  static ins = single(() => new LBNTerRechargeCfg('kaifu_triple_recharge', [Activity_KaifuLBNTerRecharge]));
}
