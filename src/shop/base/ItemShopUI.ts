/*
 * Shows one shop by its number, or a row of five tabs if that number is one of the malls. In both
 * cases the tab id is the shop number, so the requested shop is also the first tab.
 */
import * as Shop from '../../ids/shops';
import type { Button, Parts } from '../../platform/ui/controls';
import { ShopHubUI, type ShopTab } from './ShopHubUI';
import { ShopUtil } from './ShopUtil';

const malls: readonly number[] = [Shop.Shop_Gold, Shop.Shop_GoldBind, Shop.Shop_Pet, Shop.Shop_Partner, Shop.Shop_Dress];

/** Any one shop by its number; the general ones stand side by side. */
export class ItemShopUI extends ShopHubUI<{ shopId: number }> {
  readonly pskinName = 'itemShopUISkin';
  declare shopBtnList: Parts<Button>;

  private get isMall(): boolean {
    return malls.includes(this.data.shopId);
  }
  protected override get shopTabs(): readonly ShopTab[] {
    if (!this.isMall) return [{ id: this.data.shopId, shopId: this.data.shopId }];
    const buttons = this.shopBtnList;
    // Buttons are matched by position: the third mall, Shop_Pet, gets the button at index 2. A
    // change to the order of malls needs the same change in the skin.
    return malls.map((shopId, i) => ({ id: shopId, shopId, button: buttons[i], dot: ShopUtil.shopId2DotType(shopId), guarded: true }));
  }
  protected override get firstTab(): number {
    return this.data.shopId;
  }
  protected override initCommon(): void {
    super.initCommon();
    for (const button of this.shopBtnList) button.visible = this.isMall;
  }
}
