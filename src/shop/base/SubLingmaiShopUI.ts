import { SN } from '../../boot/SN';
import { Shop_Lingmai } from '../../ids/shops';
import { ShopBaseUI } from './ShopBaseUI';

/** What spirit stones buy. */
export class SubLingmaiShopUI extends ShopBaseUI {
  constructor() {
    super({ shopId: Shop_Lingmai });
  }
  protected override initTitle(): void {
    if (this.titleLabel) this.titleLabel.text = SN.GS('n_shoptitle_lingmai');
  }
  protected override initCommon(): void {
    super.initCommon();
    this.reqAndRefreshItemScroller(); // its hub asks for the list of another shop
  }
}
