/*
 * Keeps the latest payment counts from the server, which giftLines reads to tell a waiting reward
 * from a used-up amount.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Entry = Messages['SingleRechargeEntry'];

/** How often each amount was paid at once, and how often that was rewarded. */
export class SingleRechargeMgr {
  static ins = singleState(() => new SingleRechargeMgr());
  private giftArr: readonly Entry[] = [];

  clear(): void {
    this.giftArr = [];
  }
  initSingleRechargeInfo(infos: readonly Entry[]): void {
    // Replaces the whole list: an amount that the new push leaves out counts as 0 paid and 0
    // rewarded again.
    this.giftArr = infos;
  }
  getRechargeTime = (id: number): number => Number(this.entry(id)?.rechargeTime ?? 0);
  getRewardTimes = (id: number): number => Number(this.entry(id)?.rewardTime ?? 0);
  private entry(id: number): Entry | undefined {
    return this.giftArr.find((one) => Number(one.id) === id);
  }
}
