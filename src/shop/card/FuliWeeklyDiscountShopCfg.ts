/*
 * Ties the common shop reader to the weekly discount shop by passing that shop's number to `init`
 * on construction.
 */
import { Shop_WeeklyDiscount } from '../../ids/shops';
import { single } from '../../platform/single';
import { ShopBaseCfg } from '../base/ShopBaseCfg';

/** The cheap goods of the week. */
export class FuliWeeklyDiscountShopCfg extends ShopBaseCfg {
  static ins = single(() => new FuliWeeklyDiscountShopCfg());

  constructor() {
    super();
    this.init(Shop_WeeklyDiscount);
  }
}
