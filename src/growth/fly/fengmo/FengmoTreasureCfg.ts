/*
 * Points the shared treasure hunt config at the tables and the activity of fengmo. Reading and
 * interpreting them is left to `XunBaoBaseCfg`, which works from these two fields.
 */
import { XunBaoBaseCfg } from '../../../activity/base/draw/XunBaoBaseCfg';
import { Activity_KaifuFengmoTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';

/** The prizes and prices of the fengmo treasure. */
export class FengmoTreasureCfg extends XunBaoBaseCfg {
  static ins = single(() => new FengmoTreasureCfg());

  protected override initCfgList(): void {
    this.cfg_name_list = ['fm_xunbao', 'fm_xunbao_consume', 'fengmo_xunbao_ticket_id'];
    this.activityId = Activity_KaifuFengmoTreasure;
  }
}
