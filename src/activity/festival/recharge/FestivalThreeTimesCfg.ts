/*
 * Ties the shared triple recharge table to its rows and to the two activities that use them,
 * without any lookup of its own.
 */
import { Activity_FestivalThreeTimesRecharge, Activity_WonderfulThreeTimesRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { TripleRechargeCfg } from '../../base/TripleRechargeCfg';

export class FestivalThreeTimesCfg extends TripleRechargeCfg {
  static ins = single(
    () => new FestivalThreeTimesCfg('kaixue_triple_recharge', [Activity_FestivalThreeTimesRecharge, Activity_WonderfulThreeTimesRecharge]),
  );
}
