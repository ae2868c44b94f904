/*
 * Keeps the state of two shops apart: each manager has its own shop id and its own ins, and the
 * behaviour comes from ShopBaseMgr.
 */
import { Shop_HappyBargain, Shop_HappyDiscount } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';

export class HappyDiscountShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new HappyDiscountShopMgr());
  override shop_id = Shop_HappyDiscount;
}
export class HappyBargainShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new HappyBargainShopMgr());
  override shop_id = Shop_HappyBargain;
}
