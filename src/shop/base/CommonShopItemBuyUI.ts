/*
 * Buys goods of a shop whose offer can change while the dialog is open. A purchase first makes
 * sure that the goods still stand in their place, then compares what the player holds with the
 * price, and only then sends the request. If either check fails, nothing is sent.
 */
import { SN } from '../../boot/SN';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind, AttrType_LingshiPoints } from '../../ids/attrTypes';
import { NetMsg_SHOP_onShopBuying, NetMsg_ThanksgivingShop_buy } from '../../ids/netMessages';
import { VipUtil } from '../recharge/VipUtil';
import { type BuyData, ShopBuyDialog } from './ShopBuyDialog';
import { SLOT_SHOPS, THANKSGIVING_SHOPS } from './shopKinds';
import { ShopMgr } from './ShopMgr';
import { ShopUtil } from './ShopUtil';

/**
 * Gold is not in this table because tellShort opens a tip of its own for it.
 */
const shortTexts: Readonly<Record<number, string>> = {
  [AttrType_GoldBind]: 'role_goldbind_not_enough',
  [AttrType_Coin]: 'role_coin_not_enough',
  [AttrType_LingshiPoints]: 'lingmai_item_not_enough_tip',
};

/** Sells the goods of shops with a changing offer, some of them by their place in it. */
export class CommonShopItemBuyUI extends ShopBuyDialog<BuyData> {
  readonly pskinName = 'commonShopItemBuyUISkin';

  private get attrType(): number {
    return this.cfg.getAttrType(this.data.id);
  }
  protected override get price(): number {
    return this.cfg.getPrice(this.data.id);
  }
  protected override get held(): number {
    return ShopUtil.getAttrValByAttrType(this.attrType);
  }

  protected override buy(): void {
    const { shopId, id, index = 0 } = this.data;
    if (this.isGone) return this.tellGone();
    if (this.held < this.price) return this.tellShort();
    // Shops that sell by place get the index in the id field: goods 5012 in place 3 go out as id
    // 3, while any other shop gets id 5012.
    const goods = { shopId, id: SLOT_SHOPS.has(shopId) ? index : id, count: this.count, activityId: ShopUtil.getActivityIdByShopId(shopId) };
    this.requestOnce(THANKSGIVING_SHOPS.has(shopId) ? NetMsg_ThanksgivingShop_buy : NetMsg_SHOP_onShopBuying, goods, () => this.close(), 'purchase');
  }
  /** The offer was renewed meanwhile: something else stands in that place now. */
  private get isGone(): boolean {
    const { shopId, id, index = 0 } = this.data;
    // A renewal keeps the index but can put another product there. Comparing with the id that the
    // dialog was opened for keeps the player from buying something unseen.
    return SLOT_SHOPS.has(shopId) && ShopMgr.getMgr(shopId).getProductIdByIndex(index) !== id;
  }
  private tellGone(): void {
    SN.AMTK('shop_had_sell');
    this.close();
  }
  private tellShort(): void {
    const key = shortTexts[this.attrType];
    if (this.attrType === AttrType_Gold) VipUtil.openGoldNotEnougthTip();
    else if (key) SN.AMTK(key);
  }
}
