import { ActivityMgr } from '../../../activity/base/ActivityMgr';
import { XunBaoBaseCfg } from '../../../activity/base/draw/XunBaoBaseCfg';
import { Activity_KaifuMagicDeviceTreasure, Activity_WonderfulMagicDeviceTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';

/** The treasure hunt for what magic devices are made and raised with. Whichever of its two activities runs at first use, stays. */
export class MagicDeviceTreasureCfg extends XunBaoBaseCfg {
  static ins = single(() => new MagicDeviceTreasureCfg());

  protected override initCfgList(): void {
    this.cfg_name_list = ['moqi_xunbao', 'moqi_xunbao_consume', 'moqiling_itemId'];
    const isWonderful = ActivityMgr.ins().isActivityOpen(Activity_WonderfulMagicDeviceTreasure);
    this.activityId = isWonderful ? Activity_WonderfulMagicDeviceTreasure : Activity_KaifuMagicDeviceTreasure;
    this.setPlanId();
  }
}
