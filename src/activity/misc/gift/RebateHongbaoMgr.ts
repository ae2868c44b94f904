/*
 * Keeps the latest server state of the red packets and answers from it what was spent, recharged
 * and received per day. A packet is judged by yesterday's entries, which are looked up as the
 * server's current day minus one. The gears themselves come from RebateHongbaoCfg.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { dayOf, timeOf } from '../../base/ActivityTimes';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { RebateHongbaoCfg } from './RebateHongbaoCfg';

type State = Messages['RebateHongbaoNty'];
const nothing = (): State => ({ day: 0, consume: [], recharge: [], receive: [] });

/** What is spent and recharged on one day pays on the next. */
export class RebateHongbaoMgr {
  static ins = singleState(() => new RebateHongbaoMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  initData(state: State): void {
    this.fromServer = state;
  }
  getDay = (): number => Number(this.fromServer.day);
  getYesterdayRechargeVal = (): number => valueOf(this.fromServer.recharge, this.getDay() - 1);
  getYesterdayCostVal = (): number => valueOf(this.fromServer.consume, this.getDay() - 1);
  getTotalRechargeVal = (): number => valueOf(this.fromServer.recharge, this.getDay());
  getTodayCostVal = (): number => valueOf(this.fromServer.consume, this.getDay());
  /**
   * A day without an entry in receive counts as nothing received.
   */
  isGotReward(day: number, id: number): boolean {
    return !!this.fromServer.receive.find(({ ck }) => Number(ck) === day)?.cv.some((got) => Number(got) === id);
  }
  isCanGetReward(id: number): boolean {
    const gear = RebateHongbaoCfg.ins().getCnf(id);
    if (!gear || this.isGotReward(this.getDay() - 1, id)) return false;
    // Both thresholds must be met: with cost 1000 and recharge 60, a day of 1200 spent and 50
    // recharged fails.
    return this.getYesterdayCostVal() >= gear.cost && this.getYesterdayRechargeVal() >= gear.recharge;
  }

  getActivityId = (): number => RebateHongbaoCfg.ins().activityId;
  isOpen = (): boolean => !!timeOf(this.getActivityId());
  /** The server's day on which the activity began. */
  getOpenDay(): number {
    // On day 3 of the activity 2 days have passed, so server day 10 gives 8 as the opening day.
    const passed = dayOf(this.getActivityId()) - 1;
    return Math.max(1, KaifuActivityMgr.ins().getOpenServerDays() - passed);
  }
  getIds = (plan: number): number[] => RebateHongbaoCfg.ins().getAllIds(plan, this.getOpenDay());
}

/**
 * A day that is not listed counts as 0. Number() on both sides lets keys match even if they arrive
 * as strings.
 */
const valueOf = (days: readonly Messages['CommonKV1'][], day: number): number => Number(days.find(({ ck }) => Number(ck) === day)?.cv ?? 0);
