/*
 * Hosts the recharge rewards and three offers as tabs of one panel. Each tab makes its page
 * through a factory, and refresh hides the buttons of offers that don't hold now. The redraw
 * messages are the shared openChanges, so the buttons follow when activities open or close.
 */
import { openChanges } from '../../activity/base/CommonActivityHubUI';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import type { Button } from '../../platform/ui/controls';
import { isFeedbackOffered, isFundOffered, isPlanOffered } from './offers';
import { SubFirstRechargeUI } from './SubFirstRechargeUI';
import { SubGrowthFundUI } from './SubGrowthFundUI';
import { SubInvestmentPlanUI } from './SubInvestmentPlanUI';
import { SubRechargeFeedbackUI } from './SubRechargeFeedbackUI';

/**
 * These ids are what a caller passes as tabType. They start at 1 because firstTab treats 0 as no
 * choice.
 */
export const Tab_FirstRecharge = 1;
export const Tab_GrowthFund = 2;
export const Tab_InvestmentPlan = 3;
export const Tab_RechargeFeedback = 4;

/** Rewards for recharging, and the offers beside them. */
export class FirstRechargeUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'firstRechargeUISkin';
  protected override readonly redrawsOn = openChanges;
  declare firstBtn: Button;
  declare fundBtn: Button;
  declare planBtn: Button;
  declare feedbackBtn: Button;

  protected override get firstTab(): number {
    // Opening without data, or with a tabType of 0, leads to the first recharge tab.
    return this.data?.tabType || Tab_FirstRecharge;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_FirstRecharge, button: this.firstBtn, dot: Badge.FirstRechargePage, page: () => new SubFirstRechargeUI() },
      { id: Tab_GrowthFund, button: this.fundBtn, dot: Badge.GrowthFund, page: () => new SubGrowthFundUI() },
      { id: Tab_InvestmentPlan, button: this.planBtn, page: () => new SubInvestmentPlanUI() },
      { id: Tab_RechargeFeedback, button: this.feedbackBtn, dot: Badge.RechargeFeedback, page: () => new SubRechargeFeedbackUI() },
    ];
  }
  protected override refresh(): void {
    // The first tab isn't touched here, so it stays as a page to fall back on when no offer holds.
    this.fundBtn.visible = isFundOffered();
    this.planBtn.visible = isPlanOffered();
    this.feedbackBtn.visible = isFeedbackOffered();
  }
}
