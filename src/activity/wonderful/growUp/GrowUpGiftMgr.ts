import { NetTimer } from '../../../app/NetTimer';
import { getDiffDays } from '../../../common/dateTexts';
import { Activity_KaifuGrowUpGift } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { GrowUpGiftCfg } from './GrowUpGiftCfg';

type Gift = Messages['GrowthGiftNty']['infos'][number];

/** The growth gifts that the player has bought, and what he has taken of each. */
export class GrowUpGiftMgr {
  static ins = singleState(() => new GrowUpGiftMgr());
  private giftArr: readonly Gift[] = [];

  clear(): void {
    this.giftArr = [];
  }
  initGrowUpGiftInfo(infos: readonly Gift[]): void {
    this.giftArr = infos;
  }
  private giftOf(plan: number): Gift | undefined {
    return this.giftArr.find(({ id }) => id === plan);
  }
  getGainGiftArr = (plan: number): readonly number[] => this.giftOf(plan)?.giftIds ?? [];
  isBuyGift = (plan: number): boolean => this.giftOf(plan)?.isBought ?? false;
  /** Server seconds; -1 for a gift of which the server has told nothing. */
  getBuyTime = (plan: number): number => this.giftOf(plan)?.buyTime ?? -1;
  /** Days since the gift was bought: 1 on the day of the purchase. */
  getToday = (plan: number): number => getDiffDays(NetTimer.ins().getServerTime(), this.getBuyTime(plan)) + 1;

  /** The gift is on sale, or bought and not used up. */
  checkGiftActive(plan: number): boolean {
    const mgr = KaifuActivityMgr.ins();
    if (mgr.isActivityOpen(Activity_KaifuGrowUpGift) && mgr.getKaifuActivityPlanId(Activity_KaifuGrowUpGift) === plan) return true;
    const taken = this.getGainGiftArr(plan);
    return (
      this.isBuyGift(plan) &&
      GrowUpGiftCfg.ins()
        .getAllIds(plan)
        .some((id) => !taken.includes(id))
    );
  }
}
