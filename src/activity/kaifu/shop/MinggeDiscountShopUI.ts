/*
 * Sells packs of mingge from a panel with a list and a countdown. On refresh the panel puts the
 * ids of the packs that can still be bought into one collection, and each row draws itself from
 * its id. A tap either goes straight to a payment or asks first and then sends a purchase request.
 * No purchase is counted here: the server's message brings the new counts, and the redraw that
 * follows updates a row or drops it.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { RewardMinggeItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { centerHorzImgAndLabels } from '../../../common/uiCenter';
import { getShopDiscountStr } from '../../../common/uiFormat';
import { Activity_KaifuMinggeDiscountShop } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { CommonGiftMgr } from '../../../shop/gift/CommonGiftMgr';
import { payRecharge, type Sale, sellWhile } from '../../../shop/pay';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { MinggeDiscountShopCfg } from './MinggeDiscountShopCfg';

/** The badge that calls for a first visit. */
const VISIT = 529;
/**
 * The row's label, the check before a sale and the filter of the list all use this count, so they
 * agree on when a pack is sold out.
 */
const boughtOf = (id: number): number => CommonGiftMgr.ins().getBuyCount(Activity_KaifuMinggeDiscountShop, id);

/** The record is the pack's row. */
export class MinggeDiscountShopItem_IR extends PanelRow<number> {
  /**
   * With declare these fields emit no code, so they cannot reset to undefined what the base class
   * has already put under their names.
   */
  declare nameLabel: Label;
  /** "Price", the number and, for packs that cost money, a picture. */
  declare costLabel: Label;
  declare costImg: Image;
  declare priceLabel: Label;
  declare discountLabel: Label;
  declare limitLabel: Label;
  declare rewardScroller: Scroller;
  declare buyBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.buyBtn, () => this.buy());
  }
  override dataChanged(): void {
    const cfg = MinggeDiscountShopCfg.ins();
    const id = this.data;
    tapMeans(this.buyBtn, id);
    this.nameLabel.text = cfg.getItemName(id);
    // A missing price counts as 0 for the discount alone; refreshPrice leaves the price label
    // empty in that case.
    this.discountLabel.text = `${getShopDiscountStr(cfg.getOldPrice(id), cfg.getPrice(id) ?? 0)} ${SN.GS('zhe')}`;
    this.limitLabel.text = `${SN.GS('dgtb_shop_limit')}  (${boughtOf(id)}/${cfg.getLimitCount(id)})`;
    rewardStrip(this.rewardScroller, cfg.getReward(id), { irsn: 'reward_item19', ir: RewardMinggeItem_IR, gap: 8 });
    this.refreshPrice();
  }
  private refreshPrice(): void {
    const cfg = MinggeDiscountShopCfg.ins();
    const id = this.data;
    const { costLabel, costImg, priceLabel } = this;
    // A product id above 0 makes the price yuan; a missing one reads as 0 and means gold.
    const forMoney = cfg.getRechargeId(id) > 0;
    // Price 60 without a product gives 60元宝, and no price gives an empty text rather than a bare
    // unit.
    priceLabel.text = cfg.getPrice(id) === undefined ? '' : cfg.getPrice(id) + SN.GS(forMoney ? 'yuan' : 'gold');
    show(forMoney, costImg);
    // The hidden picture is left out of the group, or its width would push the two labels off
    // centre.
    centerHorzImgAndLabels(forMoney ? [costLabel, costImg, priceLabel] : [costLabel, priceLabel]);
  }
  private buy(): void {
    const cfg = MinggeDiscountShopCfg.ins();
    // The id is taken once at the tap. The list may be redrawn while the question is open and give
    // this row another pack, and the purchase must still be for the one that was tapped.
    const cfgId = this.data;
    if (cfg.getRechargeId(cfgId)) payRecharge(cfg.getRechargeId(cfgId));
    else sellWhile(this, () => this.sale(cfgId));
  }
  private sale(cfgId: number): Sale | undefined {
    const cfg = MinggeDiscountShopCfg.ins();
    // With a limit of 2 and 2 bought there is nothing to sell, which undefined tells sellWhile.
    if (boughtOf(cfgId) >= cfg.getLimitCount(cfgId)) return undefined;
    const price = cfg.getPrice(cfgId);
    const pack = { activityId: Activity_KaifuMinggeDiscountShop, cfgId };
    const send = (): void => this.requestOnce(Net.NetMsg_KAIFUACTIVITY_KaifuGiftBuy, pack);
    // The price goes along as a number besides the text, since the player's gold is not checked
    // here: with 59 gold and a price of 60 no request is sent.
    return { ask: `${SN.GS('hefu_gitf_buy_confirm_tip')}<br>${price ?? ''}${SN.GS('gold')}`, price, send };
  }
}

/** Packs of mingge; those that are sold out leave the list. */
export class MinggeDiscountShopUI extends PanelUILayer {
  readonly pskinName = 'minggeDiscountShopUISkin';
  /**
   * Both kinds of purchase must redraw the list: the gift message carries the counts, the recharge
   * message follows a payment.
   */
  protected override readonly redrawsOn = [Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty, Net.NetMsg_RECHARGE_RechargeRmbNty];
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare timeTickLabel: Label;
  private readonly packs = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Opening the panel is the visit that the badge asks for, so the badge is put out for good,
    // and only if it is lit.
    if (this.isDotActive(VISIT)) this.closeDotForever(VISIT);
    const layout = new VerticalLayout({ gap: 6 });
    // The list is bound once to the collection; refresh later replaces just its contents.
    this.bindList(this.itemScroller, { dp: this.packs, ir: MinggeDiscountShopItem_IR, irsn: 'mingge_discount_shopitem01', layout });
    this.itemScroller.scrollPolicyH = 'off';
  }
  protected override regNetMsgHdlrs(): void {
    leaveWith(this, act(Activity_KaifuMinggeDiscountShop));
  }
  protected override refresh(): void {
    const cfg = MinggeDiscountShopCfg.ins();
    // A pack without limit_count reads as limit 0 and is left out from the start, as 0 bought is
    // not below 0.
    const left = cfg.getIds().filter((id) => boughtOf(id) < cfg.getLimitCount(id));
    // Ascending by the order column, so packs 1 and 2 with orders 2 and 1 appear as 2, 1.
    this.packs.replaceAll(sortBy(left, cfg.getOrder));
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_KaifuMinggeDiscountShop).endTime(),
      toCountDownTimeStr_Long,
      () => this.close(),
    );
  }
}
