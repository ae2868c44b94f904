import { TakenList } from '../../../common/claim/TakenList';
import { Activity_HefuFandorGift } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';
import { HefuFandorGiftCfg } from './HefuFandorGiftCfg';
import { HefuFandorGiftUtil } from './HefuFandorGiftUtil';

/** The packs of the channels after a merge of servers. */
export class HefuFandorGiftMgr {
  static ins = singleState(() => new HefuFandorGiftMgr());
  /** The packs that are bought. */
  readonly giftInfos = new TakenList();

  clear(): void {
    this.giftInfos.clear();
  }
  initGiftInfo({ giftIds }: Messages['HefuFandorGiftNty']): void {
    this.giftInfos.init(giftIds);
  }
  isInGift = (id: number): boolean => this.giftInfos.has(id);
  /** The packs that are sold today. */
  getTodayGift(): number[] {
    const cfg = HefuFandorGiftCfg.ins();
    const plan = planOf(Activity_HefuFandorGift);
    const day = HefuFandorGiftUtil.getCurActivityDay();
    return cfg.getAllIds().filter((id) => cfg.getOpenday(id) === day && cfg.getPlanId(id) === plan);
  }
  /** Nothing is left to buy today. */
  isInTodayGift = (): boolean => this.giftInfos.hasAll(this.getTodayGift());
  /** All packs of all plans are bought. */
  isGetAllGift = (): boolean => this.giftInfos.hasAll(HefuFandorGiftCfg.ins().getAllIds());
}
