import { Activity_FestivalLoginToken, Activity_WonderfulLoginToken } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../../base/act';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { LoginTokenCfg } from './LoginTokenCfg';

/** A phrase of the day that is rewarded once, also when the player says it in the chat. */
export class LoginTokenMgr {
  static ins = single(() => new LoginTokenMgr());

  /** The activity that runs: the festival's, else that of the wonderful activities. */
  getActivityId(): number {
    return act(Activity_FestivalLoginToken, Activity_WonderfulLoginToken, Activity_FestivalLoginToken).id;
  }
  isOpen(showTip = false): boolean {
    return FWActivityUtil.isOpen(Activity_FestivalLoginToken, Activity_WonderfulLoginToken, showTip);
  }
  isInActivityTime(): boolean {
    return this.isOpen();
  }
  /** Today's row, 0 for none. The rows take turns from the first day on. */
  getTokenId(plan: number): number {
    const ids = LoginTokenCfg.ins().getTokenIds(plan, KaifuActivityMgr.ins().getOpenServerDays());
    return ids.at((dayOf(this.getActivityId()) - 1) % ids.length) ?? 0;
  }
  /** Today's phrase; empty without one. */
  getTodayToken(): string {
    const cfg = LoginTokenCfg.ins();
    return cfg.getMsgByRumorId(cfg.getRumorIdByTokenId(this.getTokenId(planOf(this.getActivityId()))));
  }
  isMatchTodayToken(text: string): boolean {
    const token = this.getTodayToken();
    return !!token && text.trim() === token;
  }
}
