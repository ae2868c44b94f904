import { DotMgr } from '../../app/dot/DotMgr';
import { DotEvent_fuliUI_subFuliLvLimitShopUI_draw } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliLvLimitShopCfg } from './FuliLvLimitShopCfg';

type Offer = Messages['WelfareLvLimiPurListRes']['offers'][number];

/** The level-limited offers as the server listed them; their time runs here. */
export class FuliLvLimitShopMgr {
  static ins = singleState(() => new FuliLvLimitShopMgr());
  private offers: Offer[] = [];
  /** The player wants to leave without being asked. */
  private popFlag = false;

  clear(): void {
    this.offers = [];
    this.popFlag = false;
  }
  initShopList(offers: readonly Offer[]): void {
    this.offers = offers.map((offer) => ({ ...offer }));
  }
  getProductIds(): number[] {
    return this.offers.map(({ id }) => id);
  }
  private offer(id: number): Offer | undefined {
    return this.offers.find((offer) => offer.id === id);
  }
  /** Purchases left; -1 for an offer without a limit, or one that nobody makes. */
  getLave(id: number): number {
    return FuliLvLimitShopCfg.ins().getLimitCount(id) ? (this.offer(id)?.remain ?? -1) : -1;
  }
  setLave(id: number, count: number): void {
    const offer = this.offer(id);
    if (offer && FuliLvLimitShopCfg.ins().getLimitCount(id)) offer.remain = count;
  }
  /** Seconds; below 0 for an offer that is over. */
  getRemainTime(id: number): number {
    return this.offer(id)?.remainTime ?? -1;
  }
  isShowItemBuy(id: number): boolean {
    return this.offer(id)?.buy === 1;
  }
  /** The player can buy the offer now. */
  isOnSale(id: number): boolean {
    return this.isShowItemBuy(id) && this.getRemainTime(id) >= 0;
  }

  isShopListValid(): boolean {
    return this.offers.length > 0;
  }
  isShopListCanBuy(): boolean {
    return this.getProductIds().some((id) => this.isOnSale(id));
  }
  setIsPopFlag(flag: boolean): void {
    this.popFlag = flag;
  }
  getIsPopFlag(): boolean {
    return this.popFlag;
  }
  /** The time of an offer begins with the level from which it can be bought. The badge goes with the last offer. */
  update_1s(dt: number): void {
    const lv = RoleMgr.ins().getLv();
    const hadOffers = this.isShopListCanBuy();
    for (const offer of this.offers) if (lv >= FuliLvLimitShopCfg.ins().getBuyLv(offer.id)) offer.remainTime -= dt;
    if (hadOffers && !this.isShopListCanBuy()) DotMgr.ins().triggerDotEvent(DotEvent_fuliUI_subFuliLvLimitShopUI_draw);
  }
}
