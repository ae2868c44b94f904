import { ActivityMgr } from '../../../activity/base/ActivityMgr';
import { XunBaoBaseCfg } from '../../../activity/base/draw/XunBaoBaseCfg';
import { Activity_KaifuMagicRingTreasure, Activity_WonderfulMagicRingTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';

/** The prizes and prices of the treasure hunt for rings. Which of its two activities it reads is settled on the first use. */
export class MagicRingTreasureCfg extends XunBaoBaseCfg {
  static ins = single(() => new MagicRingTreasureCfg());

  protected override initCfgList(): void {
    this.cfg_name_list = ['mojie_xunbao', 'mojie_xunbao_consume', 'mojieling_itemId'];
    const wonderful = ActivityMgr.ins().isActivityOpen(Activity_WonderfulMagicRingTreasure);
    this.activityId = wonderful ? Activity_WonderfulMagicRingTreasure : Activity_KaifuMagicRingTreasure;
    this.setPlanId();
  }
}
