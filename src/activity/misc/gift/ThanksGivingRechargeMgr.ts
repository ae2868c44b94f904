import { Activity_FestivalThanksGivingRecharge } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';
import { ActivityMgr } from '../../base/ActivityMgr';
import { ThanksGivingRechargeCfg } from './ThanksGivingRechargeCfg';

const nothing = () => ({ recharge_money: 0, hasdraw_id: 0 });

export class ThanksGivingRechargeMgr {
  static ins = singleState(() => new ThanksGivingRechargeMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  initThanksGivingRechargeInfo(recharge_money: number, hasdraw_id: number): void {
    this.fromServer = { recharge_money, hasdraw_id };
  }
  /** Yuan. */
  getRechargeMoney = (): number => this.fromServer.recharge_money;
  setHasDrawId(id: number): void {
    this.fromServer.hasdraw_id = id;
  }
  /** The reward is the one that was taken last. */
  isHasGiftDraw = (id: number): boolean => this.fromServer.hasdraw_id === id;
  isOpen = (): boolean => ActivityMgr.ins().isActivityOpen(Activity_FestivalThanksGivingRecharge);
  /** The day of the activity: 1 on the first; 0 while it does not run. */
  getActivityDay = (): number => dayOf(Activity_FestivalThanksGivingRecharge);
  /** Today's reward is taken. */
  isGetAllThanksGivingRechargeGift = (): boolean => this.isHasGiftDraw(ThanksGivingRechargeCfg.ins().getId(this.getActivityDay()));
}
