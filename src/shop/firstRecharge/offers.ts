/*
 * Decides which offers of the first recharge are still open to the player. An offer counts while
 * its activity runs, and the fund and the plan also count afterwards if they are bought and have
 * rows left to pay. isFirstRechargeOffered joins the tabs' answers for the whole panel, while the
 * first gift is judged on its own.
 */
import { act } from '../../activity/base/act';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { Activity_KaifuGrowthFund, Activity_KaifuInvestmentPlan } from '../../ids/activities';
import { Func_FirstRecharge, Func_GrowthFund, Func_RechargeFeedback } from '../../ids/functions';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { FirstRchgGiftCfg } from './FirstRchgGiftCfg';
import { FirstRechargeMgr } from './FirstRechargeMgr';
import { openingFund, stillPays } from './growthFund';
import { InvestmentPlanCfg } from './InvestmentPlanCfg';
import { RechargeFeedbackMgr } from './RechargeFeedbackMgr';

const kaifu = (): KaifuActivityMgr => KaifuActivityMgr.ins();
/**
 * A plan without rows pays nothing, as `every` is true for an empty list.
 */
const planPays = (): boolean => kaifu().getIsInvestPlan() && !InvestmentPlanCfg.ins().getAllIds().every(kaifu().isInInvestmentPlanGift);

/**
 * A fund bought in time stays on offer after the activity closes, until its last row is taken, but
 * a closed function hides it even then.
 */
export const isFundOffered = (): boolean =>
  FuncMgr.ins().isFuncOpen(Func_GrowthFund) && (act(Activity_KaifuGrowthFund).isOpen() || stillPays(openingFund));
export const isPlanOffered = (): boolean => act(Activity_KaifuInvestmentPlan).isOpen() || planPays();
export const isFeedbackOffered = (): boolean => FuncMgr.ins().isFuncOpen(Func_RechargeFeedback) && RechargeFeedbackMgr.ins().isOpen();

/** The panel of the first recharge still has something for the player, on one of its tabs. */
export function isFirstRechargeOffered(): boolean {
  // The checks are functions, so `some` stops at the first open offer and does not run the rest.
  const offers = [() => !FirstRechargeMgr.ins().isGetAllGift(), isFundOffered, isPlanOffered, isFeedbackOffered];
  return FuncMgr.ins().isFuncOpen(Func_FirstRecharge) && offers.some((isOffered) => isOffered());
}

/** The first gift is offered until that of the last day is taken. */
export function isFirstGiftOffered(): boolean {
  // The days depend on the player's gift plan. With two of three taken, the gift is still offered.
  const mgr = RechargeMgr.ins();
  const days = FirstRchgGiftCfg.ins().getFirstRechargeGiftRewardIds(mgr.getFirstRchgGiftPlan());
  return mgr.isFirstRchgGiftOpen() && !days.every((id) => mgr.isFirstRchgGiftHasDraw(id));
}
