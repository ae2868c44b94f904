import { FuncMgr } from '../../app/FuncMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { getCnfIds, rowVal } from '../../common/cnfRows';
import { BagCfg } from '../../common/item/BagCfg';
import { openPanel } from '../../common/openPanel';
import { openSources } from '../../common/source/sources';
import type { CnfTable } from '../../engine/CnfMgr';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind } from '../../ids/costs';
import { Func_GoldShop } from '../../ids/functions';
import { NetMsg_SHOP_onShopList } from '../../ids/netMessages';
import { Panel_ItemQuickBuy } from '../../ids/panels';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import type { ItemRenderer } from '../../platform/ui/controls';
import type { Erased } from '../../platform/untyped';
import { RoleMgr } from '../../role/RoleMgr';
import * as discounts from './discounts';
import { shopKinds } from './shopKinds';
import { listedShops, ShopMgr } from './ShopMgr';
import { shopSources, sourceOf } from './shopSources';

/** What all shops share, by the number of the shop. */
export class ShopUtil {
  /** The steps of the buttons that choose how many. */
  static readonly CHANGE_1 = 1;
  static readonly CHANGE_10 = 10;
  static readonly CHANGE_50 = 50;

  static shopIdStr(shopId: number): string | undefined {
    return shopKinds[shopId]?.table;
  }
  static shopId2FuncId(shopId: number): number {
    return shopKinds[shopId]?.func ?? Func_GoldShop;
  }
  static shopId2TitleStr(shopId: number): string | undefined {
    return shopKinds[shopId]?.title;
  }
  static shopId2SrcStr(shopId: number): string | undefined {
    return shopKinds[shopId]?.src;
  }
  /** The item that stands for the currency. */
  static shopId2ItemId(shopId: number): number | undefined {
    return shopKinds[shopId]?.item;
  }
  /** The badge of a shop's tab, -1 for a shop without one. */
  static shopId2DotType(shopId: number): number {
    return shopKinds[shopId]?.dot ?? -1;
  }
  /** How often the goods are renewed: a text, where the others give keys. */
  static shopId2TipStr(shopId: number): string {
    const key = shopKinds[shopId]?.renewal;
    return key ? SN.GS(key) : '';
  }
  static getRefreshStr(shopId: number): string {
    return shopKinds[shopId]?.progress ?? '';
  }
  static getLimitStr(shopId: number): string {
    return shopKinds[shopId]?.locked ?? '';
  }
  static getAttrTypeByShopId(shopId: number): number {
    return shopKinds[shopId]?.money ?? AttrType_GoldBind;
  }
  static getAttrValByAttrType(attrType: number): number {
    return RoleMgr.ins().getAttrVal(attrType);
  }

  static init_upgrade_item_id_2_first_type(): void {
    discounts.lineOfItem();
  }
  /** Factors on the prices of the gold and the bound-gold shop, this one first, each while it covers the item. */
  static isItemKaifuActivityDiscount(itemId: number): boolean {
    return discounts.isItemKaifuActivityDiscount(itemId);
  }
  static getItemKaifuActivityDiscount(): number {
    return discounts.getItemKaifuActivityDiscount();
  }
  static isItemWonderfulActivityUpCrit(itemId: number): boolean {
    return discounts.isItemWonderfulActivityUpCrit(itemId);
  }
  static getItemWonderfulActivityDiscount(): number {
    return discounts.getItemWonderfulActivityDiscount();
  }
  /** What both activities leave of an upgrade item's price, as a share. */
  static getUpgradeDiscount(itemId: number): number {
    const kaifu = discounts.isItemKaifuActivityDiscount(itemId) ? discounts.getItemKaifuActivityDiscount() : 1;
    return discounts.isItemWonderfulActivityUpCrit(itemId) ? kaifu * discounts.getItemWonderfulActivityDiscount() : kaifu;
  }

  /** Some goods of the table have a purchase limit. */
  static isLimit(table: CnfTable | undefined): boolean {
    return getCnfIds(table).some((id) => rowVal(table, id, 'limit_count') > 0);
  }
  /** Asks for the shop's goods if there is something to count and the last list is old, then runs the callback. */
  static reqDataAndCallback(shopId: number, callback?: (() => void) | null, receiver?: unknown): void {
    const done = (): void => callback?.call(receiver);
    if (ShopMgr.getCfg(shopId).isLimit() && ShopMgr.getMgr(shopId).isShopListExpire())
      NetMsgHdlr.ins().requestMsg(NetMsg_SHOP_onShopList, { shopId }, done);
    else done();
  }
  /** A new day has other goods, and brings back what was sold out, however fresh the last lists are. */
  static reqDataOfNewDay(): void {
    for (const shopId of listedShops()) {
      ShopMgr.getMgr(shopId).initProductInfoTime();
      NetMsgHdlr.ins().requestMsg(NetMsg_SHOP_onShopList, { shopId });
    }
  }
  /** `reqDataAndCallback` for the shops of all open play features. */
  static reqAllPlayShopData(callback?: (() => void) | null, receiver?: unknown): void {
    const shops = Object.keys(shopKinds).map(Number);
    const asked = shops.filter((shopId) => shopKinds[shopId]!.table === 'playshop' && FuncMgr.ins().isFuncOpen(this.shopId2FuncId(shopId)));
    let open = asked.length;
    if (!open) callback?.call(receiver);
    for (const shopId of asked) this.reqDataAndCallback(shopId, () => --open || callback?.call(receiver));
  }
  static getShopIdByActivityId(activityId: number): number | undefined {
    const found = Object.entries(shopSources()).find(([, sources]) => sources.some(({ activity }) => activity === activityId));
    return found && Number(found[0]);
  }
  static getActivityIdByShopId(shopId: number): number | undefined {
    return sourceOf(shopId).activity;
  }
  static getItemRendererByShopId(shopId: number): (new () => ItemRenderer<Erased>) | undefined {
    return sourceOf(shopId).row?.();
  }

  /** Leads to where the item can be bought or found; when that is nowhere, the text floats. */
  static openItemSrcOrBuyUI(itemId: number, buyCount = 1, notEnough = SN.GS('bag_item_not_enough')): void {
    const buy = (buyItemCostType: number): void => openPanel(Panel_ItemQuickBuy, { itemId, buyCount, buyItemCostType });
    if (ShopMgr.getCfg(Shop_GoldBind).getIdByItemId(itemId)) buy(AttrType_GoldBind);
    else if (ShopMgr.getCfg(Shop_Gold).getIdByItemId(itemId)) buy(AttrType_Gold);
    else if (BagCfg.ins().getItemSrc(itemId).length) openSources(itemId);
    else SN.AMT(notEnough);
  }
  /** The kind of cost that buys a missing item without a word. */
  static checkItemShopType(itemId: number): number {
    return ShopMgr.getCfg(Shop_GoldBind).getIdByItemId(itemId) ? Cost_AutoBuyGoldBind : Cost_AutoBuyGold;
  }
}
