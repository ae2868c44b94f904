/*
 * Ties the common shop state to the weekly discount shop and lists its goods by id.
 */
import { sortBy } from '../../common/lists/sortBy';
import { Shop_WeeklyDiscount } from '../../ids/shops';
import { singleState } from '../../platform/single';
import { ShopBaseMgr } from '../base/ShopBaseMgr';

export class FuliWeeklyDiscountShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new FuliWeeklyDiscountShopMgr());
  protected override readonly SHOP_LIST_EXPIRE_TIME: number = 1;

  constructor() {
    super();
    this.init(Shop_WeeklyDiscount);
  }
  /** The rows that the server sells now. */
  getIds(): number[] {
    // Sorting by the id itself makes the order independent of the one in which the base class
    // lists them.
    return sortBy(this.getAllItemIds(), (id) => id);
  }
}
