import type { RewardList } from '../../../common/item/records';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { Activity_FestivalSchoolOpenGift } from '../../../ids/activities';
import type { Scroller } from '../../../platform/ui/controls';
import { CommonGiftMgr } from '../../../shop/gift/CommonGiftMgr';
import { type Gift, GiftTab } from '../GiftTab';
import { SchoolOpenGiftCfg } from './SchoolOpenGiftCfg';

/** Packs for the new school year; the next one comes when the one before it is bought. */
export class SubSchoolOpenGiftUI extends GiftTab {
  readonly pskinName = 'subSchoolOpenGiftUISkin';
  readonly activityId = Activity_FestivalSchoolOpenGift;
  declare rewardScr: Scroller;

  /** The pack that is on sale, -1 when all are bought. */
  private getCurrentId(): number {
    const cfg = SchoolOpenGiftCfg.ins();
    return cfg.getIds(cfg.getPlanId()).find((id) => !CommonGiftMgr.ins().isInCommonGift(this.activityId, id)) ?? -1;
  }
  /** The pack to show: when all are bought, the last one. */
  protected getGift(): Gift | undefined {
    const cfg = SchoolOpenGiftCfg.ins();
    const current = this.getCurrentId();
    const id = current > 0 ? current : cfg.getIds(cfg.getPlanId()).at(-1);
    if (id === undefined) return undefined;
    const prices = { oldPrice: cfg.getDesc(id), price: cfg.getPrice(id), rechargeId: cfg.getRecharge_id(id) };
    return { id, isBought: current < 0, ...prices, desc: cfg.getBtn_desc(id), reward: cfg.getReward(id) };
  }
  protected showRewards(reward: RewardList): void {
    rewardStrip(this.rewardScr, reward, { ir: RewardAuxItem_IR, irsn: 'reward_auxitem06', columns: 3, gap: 10 });
  }
}
