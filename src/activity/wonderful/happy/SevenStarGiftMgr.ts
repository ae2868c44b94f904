import { TakenList } from '../../../common/claim/TakenList';
import { Activity_BgSevenStarGift, Activity_KaifuSevenStarGift } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { SevenStarGiftUtil } from './SevenStarGiftUtil';

/** Which of the seven stars' gifts the player has; the two activities keep a list each. */
export class SevenStarGiftMgr {
  static ins = singleState(() => new SevenStarGiftMgr());
  private readonly giftIdsKf = new TakenList();
  private readonly giftIdsBg = new TakenList();

  clear(): void {
    this.giftIdsKf.clear();
    this.giftIdsBg.clear();
  }
  initGiftInfoKF = (ids: readonly number[]): void => this.giftIdsKf.init(ids);
  initGiftInfoBG = (ids: readonly number[]): void => this.giftIdsBg.init(ids);
  /** Of the activity that runs. */
  getGiftIds(): readonly number[] {
    const activityId = SevenStarGiftUtil.getActivityId();
    if (activityId === Activity_KaifuSevenStarGift) return this.giftIdsKf.all();
    return activityId === Activity_BgSevenStarGift ? this.giftIdsBg.all() : [];
  }
  isGot = (giftId: number): boolean => this.getGiftIds().includes(giftId);
  /** All seven are bought, and the big gift is still to be claimed. */
  isBigGiftDue = (): boolean => this.getGiftIds().length === PAID_GIFTS;
}
/** Gifts that cost money, one for each star; the eighth comes with them. */
export const PAID_GIFTS = 7;
