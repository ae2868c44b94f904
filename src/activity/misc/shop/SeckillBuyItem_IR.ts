/*
 * Draws one row of goods in the flash sale and sends the purchase. The record is only an id:
 * prices and limits are looked up in the config, while the present stage and the remaining stock
 * come from the manager, which server pushes fill. A new record redraws everything, and the same
 * record set again redraws only the stock. One refusal key both greys the button and answers a
 * tap, so the two follow the same conditions.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { BagCfg } from '../../../common/item/BagCfg';
import { rewardStrip } from '../../../common/item/rewardStrip';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { NetMsg_SHOP_onShopBuying } from '../../../ids/netMessages';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { payGold } from '../../../shop/pay';
import { SeckillBuyCfg } from './SeckillBuyCfg';
import { SeckillBuyMgr, Seckill_Over } from './SeckillBuyMgr';
import { SeckillBuyUtil } from './SeckillBuyUtil';

/** Goods of the flash sale. The record is their row. */
export class SeckillBuyItem_IR extends PanelRow<number> {
  declare rewardScroller: Scroller;
  declare nameLabel: Label;
  declare timeLabel: Label;
  declare oldCostImg: Image;
  declare oldPriceLabel: Label;
  declare costImg: Image;
  declare priceLabel: Label;
  /** Purchases left for the player, and for all. */
  declare limitLabel: Label;
  declare allLimitLabel: Label;
  /** Tells who may buy. */
  declare condLabel: Label;
  declare buyBtn: Button;
  /**
   * The id that refreshGoods last drew, 0 before the first one.
   */
  private drawn = 0;

  private get cfg(): SeckillBuyCfg {
    return SeckillBuyCfg.ins();
  }
  protected override onUIComplete(): void {
    this.bindTap(this.buyBtn, () => this.buy());
  }
  /**
   * The panel sets the same ids again every second. Comparing with the last id keeps the reward
   * strip and the texts from being rebuilt each time, while the stock is still brought up to date.
   */
  override dataChanged(): void {
    if (this.drawn !== this.data) this.refreshGoods();
    this.drawn = this.data;
    this.refreshStock();
  }
  private refreshGoods(): void {
    const cfg = this.cfg;
    const id = this.data;
    const itemId = cfg.getReward(id);
    const cond = cfg.getlimitCond(id);
    const irsn = SeckillBuyUtil.getRewardItemSkinName(cfg.getDistinguishId(SeckillBuyMgr.ins().getPlanId()));
    rewardStrip(this.rewardScroller, [[itemId, cfg.getCount(id)]], { irsn });
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
    this.oldCostImg.source = this.costImg.source = UIUtil.getAttrTypeImg(cfg.getAttrType(id));
    this.oldPriceLabel.text = String(cfg.getOldPrice(id));
    // A missing price leaves the label blank, and buy() then sends nothing.
    this.priceLabel.text = String(cfg.getPrice(id) ?? '');
    this.timeLabel.text = cfg.getStartTimeStr(id);
    this.condLabel.text = SN.GS('seckillbuy_vip').replace('PARAM1', String(cond));
    show(cond > 0, this.condLabel);
  }
  /**
   * While stage 2 sells, goods of stage 1 are over and those of stages 2 and 3 are not. Once the
   * end time of stage 2 has passed, its goods are over too, though the stage number is still 2.
   */
  private get isOver(): boolean {
    const mgr = SeckillBuyMgr.ins();
    const stage = this.cfg.getStage(this.data);
    return stage < mgr.getCurStage() || (stage === mgr.getCurStage() && mgr.getSeckillStatus() === Seckill_Over);
  }
  /** Goods of a later stage have no stock yet, and of an earlier one nothing can be had any more. */
  private refreshStock(): void {
    const mgr = SeckillBuyMgr.ins();
    const id = this.data;
    const sells = mgr.isSelling(id);
    // With a limit of 5 and 2 left, goods on sale read 2/5, goods that are over 0/5, and goods
    // still to come 5/5.
    const left = (lave: number, limit: number): string => `${this.isOver ? 0 : sells ? lave : limit}/${limit}`;
    this.limitLabel.text = left(mgr.getLave(id), this.cfg.getPersonLimitCount(id));
    this.allLimitLabel.text = left(mgr.getAllLave(id), this.cfg.getServerLimitCount(id));
    UIUtil.setGrey(this.buyBtn, !!this.getRefusal());
  }
  /** The key of what keeps the player from buying. */
  private getRefusal(): string | undefined {
    const mgr = SeckillBuyMgr.ins();
    const id = this.data;
    // This has to come before the stock check: the manager answers 0 for goods that it has no
    // product for, so goods of a later stage would otherwise read as sold out.
    if (!mgr.isSelling(id)) return this.isOver ? 'seckillbuy_over' : 'seckillbuy_soon';
    if (!mgr.getLave(id) || !mgr.getAllLave(id)) return 'shop_had_sell';
    return this.cfg.getlimitCond(id) > RoleMgr.ins().getVip() ? 'seckillbuy_vip_short' : undefined;
  }
  private buy(): void {
    const id = this.data;
    // Asked anew at the tap, because the clock may have ended the stage since the button was last
    // drawn.
    const refusal = this.getRefusal();
    const price = this.cfg.getPrice(id);
    const attrType = this.cfg.getAttrType(id);
    if (refusal) return SN.AMTK(refusal);
    if (!price) return;
    const send = (): void => this.requestOnce(NetMsg_SHOP_onShopBuying, { shopId: SeckillBuyMgr.ins().getShopId(), id, count: 1 });
    // Both kinds of gold go through payGold, which gets the request as a callback. For any other
    // currency the balance is compared with the price here.
    if (attrType === AttrType_Gold || attrType === AttrType_GoldBind) payGold(price, send, { purse: attrType });
    else if (RoleMgr.ins().getAttrVal(attrType) >= price) send();
    else SN.AMTK('shop_attr_vauel_not_enough');
  }
}
