import { openPanel } from '../../../common/openPanel';
import { Activity_FestivalLuckyPurchase, Activity_WonderfulLuckyPurchase } from '../../../ids/activities';
import { Panel_FestivalActivityUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { ActivityMgr } from '../../base/ActivityMgr';
import { Tab_LuckyPurchase as Tab_WonderfulLuckyPurchase } from '../../wonderful/wonderfulTabs';
import { Tab_LuckyPurchase } from '../festivalTabs';

/** Sales of one day, which have names of their own. */
const NAMED = 3;
const LAST_NAMED = 6;

/** Sales with a limited stock, a few a day. Who buys may also win the prize of the sale. */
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
  /** The row of the present sale. */
  getCurSelPlanId = (): number => this.sellPlan;
  /** How many shares of the sale are left. */
  getLeaveRepertory = (): number => this.limitCount;
  /** How many shares the role itself has bought. */
  getBuyCount = (): number => this.boughtCount;

  /** The activity that runs: the festival's, else that of the wonderful activities. */
  getActivityId(): number {
    return act(Activity_FestivalLuckyPurchase, Activity_WonderfulLuckyPurchase, Activity_FestivalLuckyPurchase).id;
  }
  isOpen = (showTip = false): boolean => FWActivityUtil.isOpen(Activity_FestivalLuckyPurchase, Activity_WonderfulLuckyPurchase, showTip);
  openUI(): void {
    const runs = (id: number): boolean => ActivityMgr.ins().isActivityOpen(id);
    if (runs(Activity_FestivalLuckyPurchase)) openPanel(Panel_FestivalActivityUI, { tabType: Tab_LuckyPurchase });
    else if (runs(Activity_WonderfulLuckyPurchase)) openPanel(Panel_WonderfulActivityUI, { tabType: Tab_WonderfulLuckyPurchase });
  }
  /** The key of what the n-th sale is called; empty for those without a name. */
  getTermStr = (n: number): string => (n >= 1 && n <= LAST_NAMED ? `lucky_purchase_${((n - 1) % NAMED) + 1}` : '');
}
