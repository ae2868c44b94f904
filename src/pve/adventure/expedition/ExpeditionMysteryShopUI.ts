/*
 * Lists the goods of the expedition's mystery shop. Setting up the panel binds the list and asks
 * the server for the stock, and each message about a purchase or the list sorts the goods anew.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList } from '../../../ids/netMessages';
import { Shop_ExpeditionMystery } from '../../../ids/shops';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import type { Goods } from '../../../shop/base/goods';
import { ExpeditionMysteryShopItem_IR } from './ExpeditionMysteryShopItem_IR';
import { ExpeditionMysteryShopMgr } from './ExpeditionMysteryShopMgr';

/**
 * Added to the id of a sold-out thing for sorting only. It works as long as ids stay below it: a
 * sold-out 7 counts as 100007 and comes after 250.
 */
const BEHIND_ALL = 100_000;

/** A merchant on the way of the expedition. */
export class ExpeditionMysteryShopUI extends PanelUILayer {
  readonly pskinName = 'expeditionMysteryShopUISkin';
  protected override readonly redrawsOn = [NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList];
  declare bgComp: BgComp;
  declare shopScroller: Scroller;
  private readonly goods = new ArrayCollection<Goods>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.shopScroller, { dp: this.goods, ir: ExpeditionMysteryShopItem_IR, irsn: 'expedition_mystery_shopitem01' });
    this.requestMsg(NetMsg_SHOP_onShopList, { shopId: Shop_ExpeditionMystery });
  }
  /** Lists the goods, sold-out ones last. */
  protected override refresh(): void {
    const shop = ExpeditionMysteryShopMgr.ins();
    // Within both groups the order is by id, since the addend is the same for all that are sold
    // out.
    const ids = sortBy(shop.getIds(), (id) => id + (shop.getLave(id) === 0 ? BEHIND_ALL : 0));
    this.goods.source = ids.map((id) => ({ id, shopId: Shop_ExpeditionMystery }));
  }
}
