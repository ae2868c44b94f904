/*
 * Holds what the server has told about the limited activities: the money recharged and the rewards
 * taken, by activity, and the gifts bought. The message handlers write here and the panels read.
 * The times are not kept in this class; those methods pass straight through to the store behind
 * limitTimes().
 */
import { TakenList } from '../../../common/claim/TakenList';
import type { RewardList } from '../../../common/item/records';
import { singleState } from '../../../platform/single';
import { type ActivityTime, limitTimes, UPDATE_TYPE_UPDATE } from '../../base/ActivityTimes';
import { PerActivity } from '../../base/PerActivity';

/** The activities of the limit hub, which the server tells apart from all others. pending: their rows, and whether one is reached */
export class LimitActivityMgr {
  static ins = singleState(() => new LimitActivityMgr());
  static readonly UPDATE_TYPE_UPDATE = UPDATE_TYPE_UPDATE;
  /**
   * The factory makes a new TakenList for a new record, so a reward id taken in one activity does
   * not count as taken in another.
   */
  private readonly recharges = new PerActivity(() => ({ rmb: 0, taken: new TakenList() }));
  private readonly gifts = new TakenList();

  /**
   * Empties the recharges and the gifts only; the times in limitTimes() stay as they are.
   */
  clear(): void {
    this.recharges.clear();
    this.gifts.clear();
  }
  initActivityTimeInfo = (infos: readonly ActivityTime[]): void => limitTimes().init(infos);
  setActivityTimeInfo = (opType: number, infos: readonly ActivityTime[]): void => limitTimes().change(opType, infos);
  /**
   * Open means that a time entry exists. The end is not compared with the clock, so an activity
   * past its end still counts as open until its entry goes.
   */
  isActivityOpen = (activityId: number): boolean => !!limitTimes().get(activityId);
  /** Server seconds. */
  getActivityEndTime = (activityId: number): number => limitTimes().get(activityId)?.endTime ?? 0;
  getLimitActivityIds = (): number[] => limitTimes().ids();

  getConfigIds(_activityId: number): number[] {
    return [];
  }
  getConfigReward(_activityId: number, _id: number): RewardList {
    return [];
  }
  /** Markup. */
  getConfigRewardDesc(_activityId: number, _id: number): string {
    return '';
  }
  canGetRechargeReward(_activityId: number, _id: number): boolean {
    return false;
  }

  /** In yuan. */
  getRechargeRmb = (activityId: number): number => this.recharges.get(activityId).rmb;
  setTotalRechargeRmb(activityId: number, rmb: number): void {
    this.recharges.get(activityId).rmb = rmb;
  }
  isGetRechargeReward = (activityId: number, id: number): boolean => this.recharges.get(activityId).taken.has(id);
  setTotalRechargeList = (activityId: number, ids: readonly number[]): void => this.recharges.get(activityId).taken.init(ids);
  /** What the player has bought in the gift activity. */
  setLimitGiftInfos = (giftIds: readonly number[]): void => this.gifts.init(giftIds);
  isInLimitGift = (giftId: number): boolean => this.gifts.has(giftId);
}
