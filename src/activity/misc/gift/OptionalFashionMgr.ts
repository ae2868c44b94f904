import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { Func_OptionalFashion } from '../../../ids/functions';
import { singleState } from '../../../platform/single';
import { OptionalFashionCfg } from './OptionalFashionCfg';

const nothing = () => ({ gifts: [] as readonly number[], activityTime: 0, rmb: 0 });

/** Looks from which the player chooses: one for free, all others once enough is recharged. */
export class OptionalFashionMgr {
  static ins = singleState(() => new OptionalFashionMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  setGifts(gifts: readonly number[]): void {
    this.fromServer.gifts = gifts;
  }
  setActivityTime(time: number): void {
    this.fromServer.activityTime = time;
  }
  setRmb(rmb: number): void {
    this.fromServer.rmb = rmb;
  }
  getGifts = (): readonly number[] => this.fromServer.gifts;
  /** Server seconds. */
  getActivityEndTime = (): number => this.fromServer.activityTime;
  getRmb = (): number => this.fromServer.rmb;

  isGot = (place: number): boolean => this.getGifts().includes(place);
  isCanFreeGot = (): boolean => this.getGifts().length === 0;
  isRechFull = (): boolean => this.fromServer.rmb >= (OptionalFashionCfg.ins().getRmb() ?? Infinity);
  isCanDraw = (): boolean => this.isCanFreeGot() || (this.isRechFull() && !this.hasAll());
  private hasAll = (): boolean => this.getGifts().length >= OptionalFashionCfg.ins().getRewardNum();
  /** The offer is open. Who has recharged enough may still choose when its time is over. */
  isOpen(): boolean {
    if (!FuncMgr.ins().isFuncOpen(Func_OptionalFashion) || this.hasAll()) return false;
    return this.isRechFull() || this.getActivityEndTime() > NetTimer.ins().getServerTime();
  }
}
