import { singleState } from '../../../platform/single';

/** A thing that everybody may buy a ticket for, and one of them wins. pending: whether it runs */
export class LuckyPurchaseMgr {
  static ins = singleState(() => new LuckyPurchaseMgr());
  private sellPlan = 1;
  private limitCount = 0;
  private boughtCount = 0;

  clear(): void {
    this.initLuckBuyInfos({ sellPlan: 1, limitCount: 0 });
    this.boughtCount = 0;
  }
  initLuckBuyInfos({ sellPlan, limitCount }: { sellPlan: number; limitCount: number }): void {
    this.sellPlan = sellPlan;
    this.limitCount = limitCount;
  }
  setBoughtCount({ boughtCount }: { boughtCount: number }): void {
    this.boughtCount = boughtCount;
  }
  getCurSelPlanId = (): number => this.sellPlan;
  /** Tickets that are left. */
  getLeaveRepertory = (): number => this.limitCount;
  getBuyCount = (): number => this.boughtCount;
}
