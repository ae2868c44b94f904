/*
 * Gives the shared shop panel a single tab, the tower's own shop. SubTSLXUI opens the panel with
 * the same tab id, so both have to use this constant.
 */
import { Shop_TSLX } from '../../../ids/shops';
import type { Button } from '../../../platform/ui/controls';
import { ShopHubUI, type ShopTab } from '../../../shop/base/ShopHubUI';
import { ShopUtil } from '../../../shop/base/ShopUtil';

export const ShopTab_TSLX = 98;

/** What xianyu buy. */
export class TSLXShopUI extends ShopHubUI {
  readonly pskinName = 'TSLXShopUISkin';
  declare tslxShopBtn: Button;

  protected override get shopTabs(): readonly ShopTab[] {
    return [{ id: ShopTab_TSLX, shopId: Shop_TSLX, button: this.tslxShopBtn, dot: ShopUtil.shopId2DotType(Shop_TSLX) }];
  }
}
