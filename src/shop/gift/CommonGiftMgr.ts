import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { MinggeDiscountShopCfg } from '../../activity/kaifu/shop/MinggeDiscountShopCfg';
import { TjhlDiscountGiftCfg } from '../../activity/wonderful/tjhl/TjhlDiscountGiftCfg';
import { FuncMgr } from '../../app/FuncMgr';
import { Activity_KaifuMinggeDiscountShop } from '../../ids/activities';
import { singleState } from '../../platform/single';
import { CommonGiftCfg } from './CommonGiftCfg';

/** The packs that the player has bought of gift activities, one entry for each purchase. */
export class CommonGiftMgr {
  static ins = singleState(() => new CommonGiftMgr());
  private readonly bought = new Map<number, readonly number[]>();

  clear(): void {
    this.bought.clear();
  }
  initCommonGift(activityId: number, ids: readonly number[]): void {
    this.bought.set(activityId, [...ids]);
  }
  isInCommonGift = (activityId: number, id: number): boolean => !!this.bought.get(activityId)?.includes(id);
  getBuyCount = (activityId: number, id: number): number => this.bought.get(activityId)?.filter((one) => one === id).length ?? 0;

  /** These are false as long as the server has told nothing of the activity. */
  isGetAllCommonGift = (activityId: number): boolean => this.hasAll(activityId, CommonGiftCfg.ins().getAllIds(activityId));
  isGetAllTjhlCommonGift = (activityId: number): boolean => this.hasAll(activityId, TjhlDiscountGiftCfg.ins().getIds(activityId));
  private hasAll(activityId: number, ids: readonly number[]): boolean {
    return this.bought.has(activityId) && ids.every((id) => this.isInCommonGift(activityId, id));
  }
  /** Every pack is bought as often as it is sold. */
  isGetAllMinggeShopGift(): boolean {
    const cfg = MinggeDiscountShopCfg.ins();
    return cfg.getIds().every((id) => this.getBuyCount(Activity_KaifuMinggeDiscountShop, id) >= cfg.getLimitCount(id));
  }
  isActivityOpen = (funcId: number, activityId: number): boolean =>
    FuncMgr.ins().isFuncOpen(funcId) && KaifuActivityMgr.ins().isActivityOpen(activityId);
}
