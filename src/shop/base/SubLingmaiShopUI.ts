import { Shop_Lingmai } from '../../ids/shops';
import { ShopBaseUI } from './ShopBaseUI';

/** What spirit stones buy. */
export class SubLingmaiShopUI extends ShopBaseUI {
  constructor() {
    super({ shopId: Shop_Lingmai });
  }
  protected override initCommon(): void {
    super.initCommon();
    this.reqAndRefreshItemScroller(); // its hub asks for the list of another shop
  }
}
