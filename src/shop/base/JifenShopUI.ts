/*
 * Offers the friendship and prestige shops as two tabs. Only the friendship tab has a dot.
 */
import { Shop_Friendship, Shop_GoldEquip, Shop_Prestige } from '../../ids/shops';
import type { Button } from '../../platform/ui/controls';
import { ShopHubUI, type ShopTab } from './ShopHubUI';
import { Tab_Friendship, Tab_Prestige } from './shopTabs';
import { ShopUtil } from './ShopUtil';

/** What friends and disciples bring in. */
export class JifenShopUI extends ShopHubUI {
  readonly pskinName = 'jifenShopUISkin';
  declare friendshipBtn: Button;
  declare prestigeBtn: Button;

  protected override get shopTabs(): readonly ShopTab[] {
    return [
      { id: Tab_Friendship, shopId: Shop_Friendship, button: this.friendshipBtn, dot: ShopUtil.shopId2DotType(Shop_Friendship) },
      { id: Tab_Prestige, shopId: Shop_Prestige, button: this.prestigeBtn },
    ];
  }
  protected override get shopIds(): readonly number[] {
    // The gold equipment shop has no tab here, but it is named along with the shops that the
    // inherited getter gives. Code that reads shopIds must not expect a tab for each of them.
    return [Shop_GoldEquip, ...super.shopIds];
  }
}
