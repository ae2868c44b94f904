import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';

type Gift = Messages['WonderfulGrowthGiftNty']['giftArr'][number];

/** A gift that money buys once and that then brings something each day. Its id is the plan of its activity. */
export class WonderfulGrowUpGiftMgr {
  static ins = singleState(() => new WonderfulGrowUpGiftMgr());
  private giftArr: readonly Gift[] = [];

  clear(): void {
    this.giftArr = [];
  }
  initGrowUpGiftInfo(giftArr: readonly Gift[]): void {
    this.giftArr = giftArr;
  }
  private giftOf(giftId: number): Gift | undefined {
    return this.giftArr.find(({ id }) => id === giftId);
  }
  /** Rewards that are taken. */
  getGainGiftArr = (giftId: number): readonly number[] => this.giftOf(giftId)?.giftIds ?? [];
  isBuyGift = (giftId: number): boolean => this.giftOf(giftId)?.isBought ?? false;
  /** The day of the activity: 1 on its first, whenever the gift was bought. */
  getToday = dayOf;
}
