/*
 * Lets the player choose a count of one item and buy it from the gold shop or the bound gold shop.
 * The cost type in the panel's data settles both the purse and the shop, and these stay fixed
 * while the panel is open. The total is worked out anew from the count at each refresh and again
 * at the purchase, so the price shown and the price paid follow the same rule. Payment is checked
 * first; the request is sent from its callback.
 */
import type { BgComp } from '../../boot/ui/BgComp';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { NetMsg_SHOP_onShopBuying } from '../../ids/netMessages';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { priceOf, priceText } from '../../shop/base/goods';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { hasGold, payGold } from '../../shop/pay';
import { CountPanel } from '../CountPanel';
import { BagCfg } from '../item/BagCfg';
import type { ItemCell } from '../item/ItemCell';
import * as UIUtil from '../UIUtil';

/**
 * Upper limit of the count for one purchase, whatever the player can afford.
 */
const MAX_BUY_COUNT = 999;

/** Sells what the player lacks, for gold or bound gold. */
export class ItemQuickBuyUI extends CountPanel<{ itemId: number; buyCount: number; buyItemCostType: number }> {
  readonly pskinName = 'itemQuickBuyUISkin';
  declare bgComp?: BgComp;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare cntLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare buyBtn: Button;
  /**
   * A request for 0 pieces starts at 1. The fields below build on each other from top to bottom,
   * so bound has to stay ahead of purse and shopId.
   */
  protected override count = Math.max(this.data.buyCount, 1);
  private readonly bound = this.data.buyItemCostType === AttrType_GoldBind;
  private readonly purse = this.bound ? AttrType_GoldBind : AttrType_Gold;
  private readonly shopId = this.bound ? Shop_GoldBind : Shop_Gold;

  protected override get maxCount(): number {
    return MAX_BUY_COUNT;
  }
  /**
   * Undefined means that the shop does not sell the item. Otherwise it is count times unit price:
   * 3 pieces at 20 make 60.
   */
  protected override get total(): number | undefined {
    const id = ShopMgr.getCfg(this.shopId).getIdByItemId(this.data.itemId);
    return id ? this.count * priceOf({ id, shopId: this.shopId }) : undefined;
  }

  protected override initCommon(): void {
    const { itemId, buyItemCostType } = this.data;
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindBuy(this.buyBtn, () => this.buy());
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(itemId));
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(itemId), true);
    this.descLabel.htmlText = BagCfg.ins().getItemDesc(itemId);
    this.costImg.source = UIUtil.getAttrTypeImg(buyItemCostType);
  }
  protected override refresh(): void {
    super.refresh();
    this.cntLabel.text = String(this.count);
    // An item without a price shows as 0, but the colour below is judged by the undefined total
    // itself.
    this.costLabel.text = priceText(this.total ?? 0);
    this.costLabel.textColor = hasGold(this.total, this.purse) ? UIUtil.GREEN_COLOR2 : UIUtil.RED_COLOR2;
  }

  private buy(): void {
    const id = ShopMgr.getCfg(this.shopId).getIdByItemId(this.data.itemId);
    const goods = { shopId: this.shopId, id, count: this.count };
    // The same purse must go to payGold as coloured the cost, or bound gold would be checked
    // against the wrong balance. Closing is left to the callback of the request, so the panel does
    // not vanish at the tap.
    payGold(this.total, () => this.requestOnce(NetMsg_SHOP_onShopBuying, goods, () => this.close(), 'purchase'), { purse: this.purse });
  }
}
