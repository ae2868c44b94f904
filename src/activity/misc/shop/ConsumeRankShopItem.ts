/*
 * Draws one item of the points shop and decides whether a tap may buy it. The state comes from
 * three sources: the first day of sale, the purchase limit, and what is left according to the
 * item's data. getLimit turns them into a text and a colour, and buy tests the waiting and
 * sold-out states again before it hands over to the base class.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_HaoliPoints } from '../../../ids/attrTypes';
import type { Component } from '../../../platform/ui/Component';
import { CommonShopItem_IR } from '../../../shop/base/CommonShopItem_IR';
import { leftOf, limitText } from '../../../shop/base/goods';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { ConsumeRankMgr } from './ConsumeRankMgr';
import { ConsumeRankShopCfg } from './ConsumeRankShopCfg';

/**
 * The colours also serve as states: refreshLimit greys the button by comparing them, so the first
 * two must stay different from the third.
 */
const INK = { waits: 0xca2600, soldOut: 0xd3690a, some: 0x6a3705 };

/** Goods for points, gold or both; some are sold on a few days only. A tap anywhere buys. */
export class ConsumeRankShopItem extends CommonShopItem_IR {
  declare cost2Comp?: Component & UIUtil.CostComp;

  protected override get cfg(): ConsumeRankShopCfg {
    return ConsumeRankShopCfg.ins();
  }
  /** Days until the goods are sold. */
  private get daysToWait(): number {
    // Goods sold from day 5 on give 2 on day 3; 0 or less means that the first day has come.
    return this.cfg.getOpenDays(this.id)[0] - KaifuActivityMgr.ins().getOpenServerDays();
  }
  private get waitText(): string {
    return SN.GS('shop_limit_day_buy').replace('DAY', String(this.daysToWait));
  }

  protected override onUIComplete(): void {
    show(false, this.rewardItem.nameLabel);
    this.bindTap(this, () => this.buy());
  }
  protected override refreshDiscount(): void {
    const discount = this.cfg.getDiscount(this.id);
    show(discount > 0, this.discountImg, this.discountLabel);
    if (this.discountLabel) this.discountLabel.text = `${discount} ${SN.GS('zhe')}`;
  }
  protected override refreshCost(): void {
    const cfg = this.cfg;
    const id = this.id;
    const attrType = cfg.getAttrType(id);
    const before = cfg.getPrePrice(id);
    // Goods priced in a currency show its icon, others that of the item they cost.
    this.costImg.source = this.oldCostImg.source = attrType ? cfg.getAttrTypeImg(attrType) : cfg.getItem2IdIconUrl(cfg.getItem2Id(id));
    this.oldPriceLabel.text = String(before);
    show(before > 0, this.oldPriceGrp);
    // Measured after the old price is set, since the line has to fit the new text.
    this.redLine.width = CommonShopItem_IR.REDLINE_MIN_LENGTH + this.oldPriceLabel.textWidth;
    this.priceLabel.text = ConsumeRankMgr.ins().getCostStr(id);
    // Not every skin has this part, so the price in words is set in any case.
    if (this.cost2Comp) UIUtil.setCost2Currency(this.cost2Comp, AttrType_HaoliPoints, cfg.getCostScore(id), attrType, cfg.getPrice(id));
  }
  protected override refreshLimit(): void {
    const [text, color] = this.getLimit();
    this.limitLabel.text = text;
    this.limitLabel.textColor = color;
    UIUtil.setGrey(this.buyBtn, color === INK.waits || color === INK.soldOut);
  }
  /**
   * The order counts: goods that are not yet on sale show the wait even if they have no limit.
   * With a limit of 5 and 2 left, limitText gets 3 and 5.
   */
  private getLimit(): [text: string, color: number] {
    const limit = this.cfg.getLimitCount(this.id);
    const left = leftOf(this.data);
    if (this.daysToWait > 0) return [this.waitText, INK.waits];
    if (!limit) return [SN.GS('shop_not_limit'), INK.some];
    if (left === 0) return [SN.GS('shop_had_sell'), INK.soldOut];
    return [left < 0 ? '' : limitText(limit - left, limit), INK.some]; // the list is still on its way
  }
  /**
   * The tap is bound to the whole cell, so a grey button alone would not stop it.
   */
  protected override buy(): void {
    if (this.daysToWait > 0) SN.AMT(this.waitText);
    else if (leftOf(this.data) === 0) SN.AMTK('shop_had_sell');
    else super.buy();
  }
}
