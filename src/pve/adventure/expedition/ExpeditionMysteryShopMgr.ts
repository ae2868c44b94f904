/*
 * Ties the common shop manager to the expedition's mystery shop.
 */
import { Shop_ExpeditionMystery } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';

/** What they sell now. */
export class ExpeditionMysteryShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new ExpeditionMysteryShopMgr());

  constructor() {
    super();
    this.init(Shop_ExpeditionMystery);
  }
  getIds(): number[] {
    // Compared as numbers; the default sort would put 10 before 9.
    return this.getAllItemIds().sort((a, b) => a - b);
  }
}
