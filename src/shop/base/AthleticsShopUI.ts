import { Shop_Arena, Shop_ArenaWelfare } from '../../ids/shops';
import type { Button } from '../../platform/ui/controls';
import { ShopHubUI, type ShopTab } from './ShopHubUI';
import { ShopUtil } from './ShopUtil';

/** What arena points buy; the best place ever unlocks the goods. */
export class AthleticsShopUI extends ShopHubUI {
  readonly pskinName = 'athleticsShopUISkin';
  declare athleticsShopBtn: Button;
  declare athleticsFuliBtn: Button;

  protected override get shopTabs(): readonly ShopTab[] {
    return [
      { id: 87, shopId: Shop_Arena, button: this.athleticsShopBtn, dot: ShopUtil.shopId2DotType(Shop_Arena) },
      { id: 88, shopId: Shop_ArenaWelfare, button: this.athleticsFuliBtn, dot: ShopUtil.shopId2DotType(Shop_ArenaWelfare) },
    ];
  }
}
