/*
 * Keeps the player's state in the opening activities and answers questions about it. Times go into
 * the store behind kaifuTimes, taken rows into a KaifuGifts object, and counted sums into one
 * totals record; most methods are thin doors to one of these three. Two activities keep their
 * taken rows in other managers, and setGift sends them there. Pushes fill the state through the
 * init and set methods, and until then the getters give the starting values.
 */
import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { getDiffDays } from '../../common/dateTexts';
import * as Activity from '../../ids/activities';
import { DotEvent_KaifuSetGift } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { ActivityMgr } from './ActivityMgr';
import { type ActivityTime, kaifuTimes, timeOf } from './ActivityTimes';
import { ContinueSignInMgr } from '../misc/collect/ContinueSignInMgr';
import { type GiftList, KaifuGifts } from '../kaifu/KaifuGifts';

/**
 * A list that a message leaves out arrives as undefined and is handed on as such to KaifuGifts.
 */
type Ids = readonly number[] | undefined;
/** Totals are in yuan or gold, as the activity counts them; runs in days. */
const noTotals = () => ({
  totalRecharge: 0,
  totalConsume: 0,
  continuousDay: 0,
  topContinuousDay: 0,
  continuousRmb: 0,
  continConsumeDay: 0,
  topContinConsumeDay: 0,
  consumeGold: 0,
  shenqiRechargeRmb: 0,
  minggeRechargeRmb: 0,
  xiantongRechargeRmb: 0,
  /** Until the server has spoken, both offers count as bought. */
  isInvested: true,
  isInvestPlan: true,
  /** Server seconds. */
  investPlanTime: 0,
});

/** The activities of the server's first weeks: which of them run, how far the player has come, and what is taken. */
export class KaifuActivityMgr {
  /**
   * One shared instance serves all callers, so state set through one call is seen by the next.
   */
  static ins = singleState(() => new KaifuActivityMgr());
  private openServerDays = 0;
  private zeroDay = false;
  private gifts = new KaifuGifts();
  /**
   * Built by a function, so that every reset gets a fresh record and no old sums carry over into
   * it.
   */
  private totals = noTotals();

  /** The server's age outlives a log-in. */
  clear(): void {
    // Both objects are replaced, not emptied: a reference taken before the reset would go on
    // showing the old state. The activity times are left alone here.
    this.gifts = new KaifuGifts();
    this.totals = noTotals();
  }

  /** The day of the server: 1 on the first one. */
  getOpenServerDays = (): number => this.openServerDays;
  /**
   * The number is stored as told and is not advanced with the clock, so a new day shows only after
   * another call.
   */
  initOpenServerDays(days: number): void {
    this.openServerDays = days;
  }
  /** It is the day before the server's first one. */
  isZeroDay = (): boolean => this.zeroDay;
  /**
   * Kept apart from the day count; setting one does not change the other.
   */
  setIsZeroDay(zeroDay: boolean): void {
    this.zeroDay = zeroDay;
  }

  initActivityTimes(infos: readonly ActivityTime[] | undefined): void {
    kaifuTimes().init(infos);
  }
  /** Answers for activities of other families too. */
  isActivityOpen(activityId: number): boolean {
    // The times of this family are asked first, and ActivityMgr only when they have no entry. A
    // caller need not know which family an id belongs to.
    return !!kaifuTimes().get(activityId) || ActivityMgr.ins().isActivityOpen(activityId);
  }
  /** The plan of the activity; 0 while it does not run, as its times. */
  getKaifuActivityPlanId = (activityId: number): number => timeOf(activityId)?.planId ?? 0;
  /** Server seconds. */
  getActivityStartTime = (activityId: number): number => timeOf(activityId)?.startTime ?? 0;
  /**
   * An end of 0 means that no time is known, so test for it before subtracting the current time.
   */
  getActivityEndTime = (activityId: number): number => timeOf(activityId)?.endTime ?? 0;
  /**
   * Picks by id, not by a list of names: an activity numbered beyond these two bounds is not meant
   * to appear.
   */
  getAllActivityIds = (): number[] => kaifuTimes().ids(1000, 3999);
  getHuiguiActivityIds = (): number[] => kaifuTimes().ids(Activity.Activity_HuiguiTotalLogin, Activity.Activity_HuiguiBuffActivity_10005);

  /** The activities of this family run one at a time: this is the one, 0 for none. */
  getPersonUpId = (): number => kaifuTimes().firstOf(Activity.Activity_KaifuPersonUpMount, Activity.Activity_KaifuPersonUpShouhun);
  /**
   * The two constants are the ends of the family's ids. An activity added to the family needs an
   * id between them, or this lookup will miss it.
   */
  getAllUpId = (): number => kaifuTimes().firstOf(Activity.Activity_KaifuAllUpMount, Activity.Activity_KaifuAllUpShouhun);
  getChallengeActivityId = (): number => kaifuTimes().firstOf(Activity.Activity_KaifuChallengeGuanqia, Activity.Activity_KaifuChallengePartnerLv);
  getUpRankId = (): number => kaifuTimes().firstOf(Activity.Activity_KaifuUpRankMount, Activity.Activity_KaifuUpRankShouhun);

  /** The player has claimed a row. */
  setGift(activityId: number, cfgId: number): void {
    // Sign-in rows live in ContinueSignInMgr. They are not added to the gifts here, so ask that
    // manager whether such a row is taken.
    if (activityId === Activity.Activity_KaifuContinueSignIn) return ContinueSignInMgr.ins().addGotId(cfgId);
    // The ordinary case: the row is filed under its activity, where isTaken looks it up.
    if (activityId !== Activity.Activity_KaifuCDLR_1154) return this.gifts.add(activityId, cfgId);
    // This activity's rows are kept by ActivityMgr. The event follows the store, so that whatever
    // listens to it finds the row already taken.
    ActivityMgr.ins().setCommonReceivedCfgId(activityId, cfgId);
    DotMgr.ins().triggerDotEvent(DotEvent_KaifuSetGift);
  }
  /** For any activity whose taken rows are kept here. */
  isTaken = (activityId: number, id: number): boolean => this.gifts.isTaken(activityId, id);
  /**
   * The general form of the init methods below, for a caller that has the list's name at hand.
   * Each of those fixes one name, and the isIn method for the same list must use the same one.
   */
  initGifts(list: GiftList, ids: Ids): void {
    this.gifts.init(list, ids);
  }

  initTotalGift = (ids: Ids): void => this.gifts.init('totalGift', ids);
  initGradingGift = (ids: Ids): void => this.gifts.init('gradingGift', ids);
  initPersonGift = (ids: Ids): void => this.gifts.init('personGift', ids);
  initUniversalGift = (ids: Ids): void => this.gifts.init('universalGift', ids);
  initChallengeGift = (ids: Ids): void => this.gifts.init('challengeGift', ids);
  initGroupGift = (ids: Ids): void => this.gifts.init('groupGift', ids);
  initEverydayCharge = (ids: Ids): void => this.gifts.init('everydayCharge', ids);
  initDirectUpgradeGift = (ids: Ids): void => this.gifts.init('directUpgradeGift', ids);
  /**
   * The list is called growthFund, without the ending that the method has; investmentPlan below
   * follows the same pattern.
   */
  initGrowthFundGift = (ids: Ids): void => this.gifts.init('growthFund', ids);
  initInvestmentPlanGift = (ids: Ids): void => this.gifts.init('investmentPlan', ids);
  initContinuousGift = (ids: Ids): void => this.gifts.init('continuousGift', ids);
  initShenqiGift = (ids: Ids): void => this.gifts.init('shenqiGift', ids);
  initShenqiRechargeGift = (ids: Ids): void => this.gifts.init('shenqiRechargeGift', ids);
  initFlyTargetGift = (ids: Ids): void => this.gifts.init('flyTargetGift', ids);
  initMinggeGift = (ids: Ids): void => this.gifts.init('minggeGift', ids);
  initMinggeRechargeGift = (ids: Ids): void => this.gifts.init('minggeRechargeGift', ids);
  initMinggeUpGift = (ids: Ids): void => this.gifts.init('minggeUpGift', ids);
  initMinggeShopGift = (ids: Ids): void => this.gifts.init('minggeShopGift', ids);
  initXiantongGift = (ids: Ids): void => this.gifts.init('xiantongGift', ids);
  initXiantongRechargeGift = (ids: Ids): void => this.gifts.init('xiantongRechargeGift', ids);
  /**
   * These gifts come as records of a message and not as a plain list of ids, hence the separate
   * way in.
   */
  initHappyActivityGift = (infos: Messages['KaifuActivityGiftNty']['kuanhuan'] | undefined): void => this.gifts.initHappy(infos);

  isInTotalGift = (id: number): boolean => this.gifts.has('totalGift', id);
  isInGradingGift = (id: number): boolean => this.gifts.has('gradingGift', id);
  isInChallengeGift = (id: number): boolean => this.gifts.has('challengeGift', id);
  isInGroupGift = (id: number): boolean => this.gifts.has('groupGift', id);
  isInEverydayCharge = (id: number): boolean => this.gifts.has('everydayCharge', id);
  isInDirectUpgradeGift = (id: number): boolean => this.gifts.has('directUpgradeGift', id);
  isInGrowthFundGift = (id: number): boolean => this.gifts.has('growthFund', id);
  isInInvestmentPlanGift = (id: number): boolean => this.gifts.has('investmentPlan', id);
  isInContinuousGift = (id: number): boolean => this.gifts.has('continuousGift', id);
  isInShenqiGift = (id: number): boolean => this.gifts.has('shenqiGift', id);
  isInShenqiRechargeGift = (id: number): boolean => this.gifts.has('shenqiRechargeGift', id);
  isInFlyTargetGift = (id: number): boolean => this.gifts.has('flyTargetGift', id);
  isInMinggeGift = (id: number): boolean => this.gifts.has('minggeGift', id);
  isInMinggeRechargeGift = (id: number): boolean => this.gifts.has('minggeRechargeGift', id);
  isInMinggeUpGift = (id: number): boolean => this.gifts.has('minggeUpGift', id);
  isInMinggeShopGift = (id: number): boolean => this.gifts.has('minggeShopGift', id);
  isInXiantongGift = (id: number): boolean => this.gifts.has('xiantongGift', id);
  isInXiantongRechargeGift = (id: number): boolean => this.gifts.has('xiantongRechargeGift', id);
  /**
   * This list and the next two have no init method of their own; initGifts can fill them by name.
   */
  isInGodPetComingGift = (id: number): boolean => this.gifts.has('godPetComingGift', id);
  isInContinConsumeGift = (id: number): boolean => this.gifts.has('continConsumeGift', id);
  isInTotalConsumeGift = (id: number): boolean => this.gifts.has('totalConsumeGift', id);
  /**
   * Looks up by activity instead of by list name. The row comes first here and the activity
   * second, the reverse of isTaken and of the next method; both are numbers, so the compiler does
   * not notice a swap.
   */
  isInPerGiftOrUniGift = (id: number, activityId: number): boolean => this.gifts.isTaken(activityId, id);
  isInHappyActivityIdList = (activityId: number, id: number): boolean => this.gifts.isTaken(activityId, id);

  /** Stores the totals that a push names; the others stay. */
  setTotals(totals: Partial<ReturnType<typeof noTotals>>): void {
    // The result of withProps is not used: the call has to write into the record itself. A push
    // that names only totalRecharge thus leaves the run of days as it was.
    withProps(this.totals, totals);
  }
  /** Days that the bought plan has run; the day of the purchase is the first. */
  getInvestPlanDays(): number {
    // A time of 0 means that no purchase is known and gives 0 days. Otherwise one is added to the
    // difference: 0 days apart is day 1, 3 days apart is day 4.
    const since = this.totals.investPlanTime;
    return since > 0 ? getDiffDays(NetTimer.ins().getServerTime(), since) + 1 : 0;
  }
  /**
   * This setter and those after it change one total each through setTotals. Totals without a
   * setter, such as totalConsume or consumeGold, come in through setTotals directly.
   */
  setCurContinuousDay = (continuousDay: number): void => this.setTotals({ continuousDay });
  setTopContinuousDay = (topContinuousDay: number): void => this.setTotals({ topContinuousDay });
  setContinuousRmb = (continuousRmb: number): void => this.setTotals({ continuousRmb });
  setIsInvested = (isInvested: boolean): void => this.setTotals({ isInvested });
  setIsInvestPlan = (isInvestPlan: boolean): void => this.setTotals({ isInvestPlan });
  setInvestPlanTime = (investPlanTime: number): void => this.setTotals({ investPlanTime });
  setMinggeRechargeRmb = (minggeRechargeRmb: number): void => this.setTotals({ minggeRechargeRmb });
  setXiantongRechargeRmb = (xiantongRechargeRmb: number): void => this.setTotals({ xiantongRechargeRmb });
  /**
   * True before any push as well, so a yes does not prove a purchase; a no can only come from a
   * stored value.
   */
  getIsInvested = (): boolean => this.totals.isInvested;
  getIsInvestPlan = (): boolean => this.totals.isInvestPlan;
  /**
   * Reads totalRecharge, in spite of the different name.
   */
  getMTotalRchgRmb = (): number => this.totals.totalRecharge;
  getTotalConsume = (): number => this.totals.totalConsume;
  getCurContinuousDay = (): number => this.totals.continuousDay;
  getTopContinuousDay = (): number => this.totals.topContinuousDay;
  getContinuousRmb = (): number => this.totals.continuousRmb;
  getCurContinConsumeDay = (): number => this.totals.continConsumeDay;
  getTopContinConsumeDay = (): number => this.totals.topContinConsumeDay;
  getConsumeGold = (): number => this.totals.consumeGold;
  getShenqiRechargeRmb = (): number => this.totals.shenqiRechargeRmb;
  getMinggeRechargeRmb = (): number => this.totals.minggeRechargeRmb;
  getXiantongRechargeRmb = (): number => this.totals.xiantongRechargeRmb;
}
