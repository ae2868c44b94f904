/*
 * Keeps which daily gifts a role has taken and how many yuan count for them, and decides whether
 * today's gift can be offered. The server's list fills the taken ids, later claims add to it, and
 * clear() empties both parts of the state.
 */
import { LoginGiftMgr } from '../../activity/misc/gift/LoginGiftMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { TakenList } from '../../common/claim/TakenList';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Func_RechargeDirectly } from '../../ids/functions';
import { singleState } from '../../platform/single';
import { RechargeDirectlyCfg } from './RechargeDirectlyCfg';

/** A gift a day that is paid with money, for new roles in mini-games. */
export class RechargeDirectlyMgr {
  static ins = singleState(() => new RechargeDirectlyMgr());
  private rmb = 0;
  private readonly taken = new TakenList();

  clear(): void {
    this.rmb = 0;
    this.taken.clear();
  }
  initDailyPurchase = (ids: readonly number[]): void => this.taken.init(ids);
  setDailyPurchaseGift = (id: number): void => this.taken.add(id);
  isInDailyPurchaseGift = (id: number): boolean => this.taken.has(id);
  setRechargeDirectlyRmb(rmb: number): void {
    this.rmb = rmb;
  }
  getRechargeDirectlyRmb = (): number => this.rmb;

  /** Today's gift is not taken yet. */
  checkCanShow(): boolean {
    const day = LoginGiftMgr.ins().getCreateDays();
    if (!FuncMgr.ins().isFuncOpen(Func_RechargeDirectly) || !PlatformUtil.isWxGame()) return false;
    // The limit is inclusive: at a limit of 7, day 7 still passes and day 8 does not. A day
    // without a row is refused too.
    if (day > GlobalUtil.ins().getValue('tenyuan_gift_time_limit') || RechargeDirectlyCfg.ins().getId(day) === undefined) return false;
    // The day is used as the gift's id, so each row's id must equal its day.
    return !this.isInDailyPurchaseGift(day);
  }
}
