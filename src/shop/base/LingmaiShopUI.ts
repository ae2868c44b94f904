/*
 * Shows a single shop without a tab button, using the shop number as the tab id as well.
 */
import { Shop_Lingmai } from '../../ids/shops';
import { ShopHubUI, type ShopTab } from './ShopHubUI';

/** What spirit stones buy. */
export class LingmaiShopUI extends ShopHubUI {
  readonly pskinName = 'lingmaiShopUISkin';

  protected override get shopTabs(): readonly ShopTab[] {
    return [{ id: Shop_Lingmai, shopId: Shop_Lingmai }];
  }
}
