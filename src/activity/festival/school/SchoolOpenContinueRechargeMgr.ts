/*
 * Keeps the server's last word on recharges and claims as one object, and works out streaks,
 * claimable rewards and today's amount from it whenever asked. Nothing derived is stored, so
 * replacing the object through initData or clear changes all the answers together.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { SchoolOpenContinueRechargeCfg } from './SchoolOpenContinueRechargeCfg';

type State = Messages['KaixueContinueRechargeNty'];
const empty = (): State => ({ continueRmb: [], receiveCfgIds: [], day: 0 });

/** What was recharged on each day since school began. */
export class SchoolOpenContinueRechargeMgr {
  static ins = singleState(() => new SchoolOpenContinueRechargeMgr());
  private state = empty();

  clear(): void {
    this.state = empty();
  }
  initData(state: State): void {
    this.state = state;
  }
  isGotGift = (id: number): boolean => this.state.receiveCfgIds.includes(id);
  /** The longest row of days with at least so many yuan; it may have ended. */
  getContinueDay(rmb: number): number {
    const days = new Set(this.state.continueRmb.filter(({ cv }) => Number(cv) >= rmb).map(({ ck }) => Number(ck)));
    // Counts on from a day until one is missing. Days 9, 10 and 11 give 3, 2 and 1, of which the
    // maximum is 3; no days at all give 0.
    const rowFrom = (day: number): number => (days.has(day) ? 1 + rowFrom(day + 1) : 0);
    return Math.max(0, ...[...days].map(rowFrom));
  }
  isCanDraw(ids: readonly number[]): boolean {
    const cfg = SchoolOpenContinueRechargeCfg.ins();
    // A row without a days cell needs Infinity days, so it can't be drawn.
    return ids.some((id) => this.getContinueDay(cfg.getRmb(id)) >= (cfg.getDay(id) ?? Infinity) && !this.isGotGift(id));
  }
  getTodayRech = (): number => Number(this.state.continueRmb.find(({ ck }) => ck === this.state.day)?.cv ?? 0);
}
