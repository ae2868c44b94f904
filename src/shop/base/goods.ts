import { SN } from '../../boot/SN';
import { EquipSrc_Awake, EquipSrc_Role } from '../../common/item/equipSrc';
import * as UIUtil from '../../common/UIUtil';
import { Shop_AwakeEquip, Shop_Gold, Shop_GoldBind, Shop_ResidentMystery } from '../../ids/shops';
import type { Button, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { shopKinds, RANK_SHOPS, SLOT_SHOPS } from './shopKinds';
import { ShopMgr } from './ShopMgr';
import { ShopUtil } from './ShopUtil';

/** One thing on sale, as lists and dialogs pass it on. */
export interface Goods {
  id: number;
  shopId: number;
  /** Its place in the server's list, for shops that sell by places. */
  index?: number;
}
/** Purchases left of what can be bought as often as one likes. */
export const NOT_LIMIT_NUM = -1;

/** The price of one purchase in the currency of the goods, with what activities take off; 0 for what is not for sale. */
export function priceOf({ id, shopId }: Goods): number {
  const cfg = ShopMgr.getCfg(shopId);
  const price = cfg.getGoldCost(id);
  return shopId === Shop_Gold || shopId === Shop_GoldBind ? price * ShopUtil.getUpgradeDiscount(cfg.getItemId(id)) : price;
}
/** A discount may leave a part of a coin, but no tail of 9s; '' for what is not for sale. */
export const priceText = (price: number): string => (price > 0 ? String(Number(price.toFixed(2))) : '');
/** Shops without a currency of their own take that of each row. */
export function heldFor({ id, shopId }: Goods): number {
  const { money, purse } = shopKinds[shopId] ?? {};
  if (money ?? purse) return ShopMgr.getMgr(shopId).getAttrValByShopId();
  return ShopUtil.getAttrValByAttrType(ShopMgr.getCfg(shopId).getAttrType(id));
}
export function leftOf({ id, shopId, index = 0 }: Goods): number {
  const mgr = ShopMgr.getMgr(shopId);
  if (!SLOT_SHOPS.has(shopId)) return mgr.getLave(id);
  const unlimited = shopId === Shop_ResidentMystery && !ShopMgr.getCfg(shopId).getLimitCount(id);
  return unlimited ? NOT_LIMIT_NUM : mgr.getLaveByIndex(index);
}
/** The player has come as far as the goods ask; in the arena's shops a smaller place is better. */
export function isUnlocked({ id, shopId }: Goods): boolean {
  const need = ShopMgr.getCfg(shopId).getCondCount(id);
  const progress = ShopMgr.getMgr(shopId).getPassCond();
  if (!RANK_SHOPS.has(shopId)) return progress >= need;
  return !need || (progress > 0 && progress <= need); // 0 is no place
}

/** Equipment goods: the piece that the player's profession gets, 0 for other goods. */
export function pieceOf({ id, shopId }: Goods): number {
  const pieces = ShopMgr.getCfg(shopId).getEquipId(id);
  return (pieces.length > 1 ? pieces[RoleMgr.ins().getOldProfession() - 1] : pieces[0]) ?? 0;
}
export const pieceSource = (shopId: number): number => (shopId === Shop_AwakeEquip ? EquipSrc_Awake : EquipSrc_Role);

/** The frame of gold equipment in shops. */
export const GOLD_FRAME = 5;

const INK = { unlimited: UIUtil.GREEN_COLOR1, soldOut: UIUtil.ORANGE_COLOR, some: UIUtil.BROWN_COLOR1 };
/** How many of the allowed purchases are made. The button turns grey when none is left. `left` below 0: the server has not told yet. */
export function showLimit(label: Label, button: Button | undefined, limit: number, left: number): void {
  const soldOut = limit > 0 && left === 0;
  UIUtil.setGrey(button, soldOut);
  if (!limit) label.text = SN.GS('shop_not_limit');
  else if (soldOut) label.text = SN.GS('shop_had_sell');
  else label.text = limitText(left < 0 ? 0 : limit - left, limit);
  label.textColor = limit ? (soldOut ? INK.soldOut : INK.some) : INK.unlimited;
}
export const limitText = (num1: number, num2: number): string =>
  SN.GS('shop_limit_count').replace('NUM1', String(num1)).replace('NUM2', String(num2));
