/*
 * Declares the shop messages and writes what the server answers into the shop managers. Each entry
 * pairs a message with its arguments and, where needed, a function that stores the reply and the
 * events to raise afterwards. Replies about goods and purchases go to the manager of the shop
 * named in the request, while the mystery shop and the earned totals have managers of their own.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_mainTownUI_mysteryShopUI_free, DotEvent_ShopCondChange, DotEvent_ShopListChange } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { EARNED_POINTS_SHOPS, SLOT_SHOPS } from './shopKinds';
import { ResidentMysteryShopMgr } from './ResidentMysteryShopMgr';
import { listedShops, ShopMgr } from './ShopMgr';
import { ShopOfAddScoreMgr } from './ShopOfAddScoreMgr';

export interface Purchase {
  shopId: number;
  /** The row of the goods, or its place in the shops that sell by places. */
  id: number;
  count: number;
  activityId?: number;
}

/**
 * The reply carries just the remaining count, so shop and goods come from the request. In
 * SLOT_SHOPS `id` is a place in the list, and treating it as a row would change the wrong goods.
 */
function bought({ lave }: { lave: number }, { shopId, id }: Purchase): void {
  const shop = ShopMgr.getMgr(shopId);
  if (SLOT_SHOPS.has(shopId)) shop.setLaveByIndex(id, lave);
  else shop.setLave(id, lave);
}

/**
 * Serves the list reply and the push alike, so an offer is stored the same way whether or not it
 * was asked for.
 */
function mysteryOffer({ products, refreshTime, curTimes }: Messages['MysteryShopNty']): void {
  const shop = ResidentMysteryShopMgr.ins();
  shop.initShopList(products);
  shop.initRefreshTime(refreshTime);
  shop.initCurTimes(curTimes);
}
const mysteryDots = [[DotEvent_mainTownUI_mysteryShopUI_free]] as const;

/** Lists of goods and purchases, of all numbered shops. */
export class ShopMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_SHOP_onShopBuying]: request(
      'ShopBuyingReq',
      (purchase: Purchase) => purchase,
      bought,
      (_reply, { shopId }) => [[DotEvent_ShopListChange, shopId]],
    ),
    [Net.NetMsg_SHOP_onShopList]: request(
      'ShopListReq',
      (p: { shopId: number }) => p,
      ({ products, curTimes }, { shopId }) => {
        ShopMgr.getMgr(shopId).initShopList(products);
        ShopMgr.getMgr(shopId).initCurTimes(curTimes);
        // `ShopUtil.reqDataOfNewDay` asks again for the shops in this set.
        listedShops().add(shopId);
      },
      (_reply, { shopId }) => [[DotEvent_ShopListChange, shopId]],
    ),
    [Net.NetMsg_SHOP_MysteryShopList]: request('MysteryShopListReq', undefined, mysteryOffer, mysteryDots),
    [Net.NetMsg_SHOP_MysteryShopRefresh]: request('MysteryShopRefreshReq'),
    [Net.NetMsg_SHOP_onGoldEquipRecover]: request('GoldEquipRecoverReq', (p: { id?: number; isAll?: boolean }) => p),
    [Net.NetMsg_SHOP_AwakeGodEquipDecompose]: request('AwakeGodEquipDecomposeReq', (p: { id: number }) => p),
  };
  static override pushes = { [Net.NetMsg_SHOP_onMysteryShopNty]: push('MysteryShopNty', mysteryOffer, mysteryDots) };
  /**
   * One push updates the totals of all currencies, so the event is raised once for each shop in
   * EARNED_POINTS_SHOPS.
   */
  static override namedPushes = [
    push(
      'ShopAddScoreNty',
      (data) => ShopOfAddScoreMgr.ins().initData(data),
      EARNED_POINTS_SHOPS.map((shopId) => [DotEvent_ShopCondChange, shopId] as const),
    ),
  ];
}
