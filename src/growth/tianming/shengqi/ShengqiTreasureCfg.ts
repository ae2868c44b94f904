import { XunBaoBaseCfg } from '../../../activity/base/draw/XunBaoBaseCfg';
import { Activity_KaifuShengqiTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';

/** The prizes and prices of the treasure of the holy artifacts. */
export class ShengqiTreasureCfg extends XunBaoBaseCfg {
  static ins = single(() => new ShengqiTreasureCfg());

  protected override initCfgList(): void {
    this.cfg_name_list = ['shengqi_xunbao', 'shengqi_xunbao_consume', 'shengqi_xunbao_ticket_id'];
    this.activityId = Activity_KaifuShengqiTreasure;
  }
}
