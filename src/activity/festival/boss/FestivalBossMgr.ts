import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { Activity_FestivalBoss, Activity_WonderfulFestivalBoss } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ViewLiuyiBossInfo } from '../../../ids/netMessages';
import { singlePerRole, singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { Boss_Alive } from '../../base/boss/BossEvent';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { FestivalActivityUtil } from '../FestivalActivityUtil';

const auto = singlePerRole(() => ({ start: false }));

/** The bosses of festivals, which also come among the wonderful activities. `ActivityMgr` knows how they are. */
export class FestivalBossMgr {
  static ins = singleState(() => new FestivalBossMgr());
  /** The HUD has asked for the bosses. */
  private asked = false;

  clear(): void {
    this.asked = false;
  }
  getActivityId(): number {
    return [Activity_FestivalBoss, Activity_WonderfulFestivalBoss].find((id) => ActivityMgr.ins().isActivityOpen(id)) ?? Activity_FestivalBoss;
  }
  isOpen = (showTips = false): boolean => FWActivityUtil.isOpen(Activity_FestivalBoss, Activity_WonderfulFestivalBoss, showTips);
  /** A boss can be fought. The HUD asks, since no message tells it. */
  isBossLive(): boolean {
    const mgr = ActivityMgr.ins();
    if (!this.isOpen()) return false;
    if (!this.asked) {
      this.asked = true;
      NetMsgHdlr.ins().requestMsg(NetMsg_ACTIVITY_ViewLiuyiBossInfo, undefined);
    }
    return mgr.getHolidayBossIds().some((id) => mgr.getHolidayBossState(id) === Boss_Alive);
  }
  /** `param1`: the boss to begin with. */
  openUI(param1?: number): void {
    if (this.isOpen()) FestivalActivityUtil.openFestivalBoss(param1);
  }
  getAutoStart = (): boolean => auto().start;
  setAutoStart(on: boolean): void {
    auto().start = on;
  }
}
