/*
 * Shows the shop that belongs to one feature, picked by a tab type from a fixed table. The table
 * supplies all possible tabs, none with a button, while the list of shops is narrowed to the one
 * that matches the first tab. From there a button leads on to the combined list, opened at the
 * same shop.
 */
import * as Shop from '../../ids/shops';
import { Panel_Play2ShopUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import * as Tab from './playShopTabs';
import { ShopHubUI, type ShopTab } from './ShopHubUI';

/**
 * Pairs the tab type that callers pass with the shop number. A new feature shop needs a row here,
 * or its tab type finds no shop.
 */
const tabs: readonly (readonly [tabType: number, shopId: number])[] = [
  [Tab.ShopTab_XiaoLeiYinSi, Shop.Shop_XiaoLeiYinSi],
  [Tab.ShopTab_DailyBoss, Shop.Shop_DailyBoss],
  [Tab.ShopTab_PublicBoss, Shop.Shop_PublicBoss],
  [Tab.ShopTab_Liudaolunhui, Shop.Shop_Liudaolunhui],
  [Tab.ShopTab_TXDY, Shop.Shop_TXDY],
  [Tab.ShopTab_Demon, Shop.Shop_Demon],
  [Tab.ShopTab_Treasure, Shop.Shop_Treasure],
  [Tab.ShopTab_KFBZ, Shop.Shop_KFBZ],
  [Tab.ShopTab_XLSL, Shop.Shop_XLSL],
  [Tab.ShopTab_ShenyinDial, Shop.Shop_ShenyinDial],
  [Tab.ShopTab_Fly, Shop.Shop_Fly],
  [Tab.ShopTab_Relic, Shop.Shop_Relic],
  [Tab.ShopTab_StrongestTeam, Shop.Shop_StrongestTeam],
  [Tab.ShopTab_Yaoshendian, Shop.Shop_Yaoshendian],
  [Tab.ShopTab_Xingjun, Shop.Shop_Xingjun],
  [Tab.ShopTab_Xiantong, Shop.Shop_Xiantong],
  [Tab.ShopTab_Tianxian, Shop.Shop_Tianxian],
];

/** The shop of one feature, which opens it. */
export class PlayShopUI extends ShopHubUI<{ tabType: number }> {
  readonly pskinName = 'playShopUISkin';
  /** Leads to the shops of all features. */
  declare moreBtn: Button;

  protected override get shopTabs(): readonly ShopTab[] {
    return tabs.map(([id, shopId]) => ({ id, shopId }));
  }
  /** The shops to show: only the one that the player came for, if any. */
  protected override get shopIds(): readonly number[] {
    // An empty array vanishes in flatMap, so this filters and maps in one pass: one match gives a
    // list of one number, and an unknown tab type gives an empty list.
    return tabs.flatMap(([id, shopId]) => (id === this.firstTab ? shopId : []));
  }
  protected override initCommon(): void {
    super.initCommon();
    // If the list is empty, shopId is undefined here. Play2ShopUI goes to its first shop when its
    // own list lacks the number.
    this.bindPanel(this.moreBtn, Panel_Play2ShopUI, { shopId: this.shopIds[0] });
  }
}
