import { TakenList } from '../../common/claim/TakenList';
import * as Activity from '../../ids/activities';
import type { Messages } from '../../ids/messages';

/** Each list of taken rows, and the activity whose claims it keeps, or the first and last of them. */
const LISTS = {
  totalGift: [Activity.Activity_KaifuTotalRecharge],
  gradingGift: [Activity.Activity_KaifuAllUpgrade],
  groupGift: [Activity.Activity_KaifuGroupRecharge],
  everydayCharge: [Activity.Activity_KaifuDailyRecharge],
  directUpgradeGift: [Activity.Activity_KaifuDirectUpgrade],
  growthFund: [Activity.Activity_KaifuGrowthFund],
  investmentPlan: [Activity.Activity_KaifuInvestmentPlan],
  personGift: [Activity.Activity_KaifuPersonUpMount, Activity.Activity_KaifuPersonUpShouhun],
  universalGift: [Activity.Activity_KaifuAllUpMount, Activity.Activity_KaifuAllUpShouhun],
  challengeGift: [Activity.Activity_KaifuChallengeGuanqia, Activity.Activity_KaifuChallengePartnerLv],
  godPetComingGift: [Activity.Activity_KaifuGodPetComing],
  continuousGift: [Activity.Activity_KaifuContinuousRecharge],
  shenqiGift: [Activity.Activity_KaifuShenqiUp],
  shenqiRechargeGift: [Activity.Activity_KaifuShenqiRecharge],
  continConsumeGift: [Activity.Activity_KaifuContinuousConsume],
  xiantongGift: [Activity.Activity_KaifuXiantongUp],
  xiantongRechargeGift: [Activity.Activity_KaifuXiantongRecharge],
  minggeGift: [Activity.Activity_KaifuMinggeUp],
  minggeRechargeGift: [Activity.Activity_KaifuMinggeRecharge],
  flyTargetGift: [Activity.Activity_KaifuFlyTarget],
  /** Filled by pushes alone: targets that are reached, goods that are unlocked, and a total whose claims come back with its push. */
  minggeUpGift: [],
  minggeShopGift: [],
  totalConsumeGift: [],
} satisfies Record<string, readonly number[]>;
export type GiftList = keyof typeof LISTS;

const names = Object.keys(LISTS) as GiftList[];
function listOf(activityId: number): GiftList | undefined {
  return names.find((name) => {
    const [first = Infinity, last = first]: readonly number[] = LISTS[name];
    return first <= activityId && activityId <= last;
  });
}
const isHappy = (activityId: number): boolean => activityId > 3000 && activityId < 4000;

/** The reward rows that the player has taken of the activities of the server's opening. */
export class KaifuGifts {
  private readonly lists = new Map(names.map((name) => [name, new TakenList()]));
  /** The happy activities have a list each. */
  private happy = new Map<number, TakenList>();

  init(list: GiftList, ids: readonly number[] | undefined): void {
    this.lists.get(list)!.init(ids);
  }
  has(list: GiftList, id: number): boolean {
    return this.lists.get(list)!.has(id);
  }
  initHappy(infos: Messages['KaifuActivityGiftNty']['kuanhuan'] = []): void {
    this.happy = new Map(infos.map(({ activityId }) => [activityId, new TakenList()]));
    for (const { activityId, gift } of infos) this.happy.get(activityId)!.init(gift);
  }
  /** An activity that keeps its claims elsewhere records nothing here. */
  add(activityId: number, id: number): void {
    this.ofActivity(activityId)?.add(id);
  }
  isTaken(activityId: number, id: number): boolean {
    if (activityId === Activity.Activity_KaifuTotalConsume) return this.has('totalConsumeGift', id);
    return !!this.ofActivity(activityId)?.has(id);
  }
  private ofActivity(activityId: number): TakenList | undefined {
    const list = listOf(activityId);
    return isHappy(activityId) ? this.happy.get(activityId) : list && this.lists.get(list);
  }
}
