import { singleState } from '../../platform/single';

/** The days since the server opened, and the activities that follow them. pending: the server's word on both */
export class KaifuActivityMgr {
  static ins = singleState(() => new KaifuActivityMgr());
  private openServerDays = 1;

  /** 1 on the first day. */
  getOpenServerDays(): number {
    return this.openServerDays;
  }
  initOpenServerDays(days: number): void {
    this.openServerDays = days;
  }
  /** Server seconds. */
  getActivityStartTime(_activityId: number): number {
    return 0;
  }
  /** The advancement rank that runs now, 0 for none. */
  getUpRankId(): number {
    return 0;
  }
  /** Server seconds. */
  getActivityEndTime(_activityId: number): number {
    return 0;
  }
  /** The day before the first one. */
  isZeroDay(): boolean {
    return false;
  }
  isActivityOpen(_activityId: number): boolean {
    return false;
  }
  /** Which set of its rows holds, 0 when it does not run. */
  getKaifuActivityPlanId(_activityId: number): number {
    return 0;
  }
  clear(): void {
    this.openServerDays = 1;
  }
  /** The growth fund is bought, and the investment plan. */
  getIsInvested(): boolean {
    return false;
  }
  getIsInvestPlan(): boolean {
    return false;
  }
  /** The personal advancement activity that runs now, 0 for none: one growth line each day. */
  getPersonUpId(): number {
    return 0;
  }
  /** The same for the advancement that all players of the server reach together. */
  getAllUpId(): number {
    return 0;
  }
}
