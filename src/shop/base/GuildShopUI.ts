/*
 * Offers the guild shop and the guild welfare shop as two tabs, each with its own button. The tabs
 * have the ids 90 and 91, given apart from their shop numbers.
 */
import { Shop_Guild, Shop_GuildWelfare } from '../../ids/shops';
import type { Button } from '../../platform/ui/controls';
import { ShopHubUI, type ShopTab } from './ShopHubUI';

/** What contributions to the guild buy; its level unlocks the goods. */
export class GuildShopUI extends ShopHubUI {
  readonly pskinName = 'guildShopUISkin';
  declare guildShopBtn: Button;
  declare guildFuliBtn: Button;

  protected override get shopTabs(): readonly ShopTab[] {
    return [
      { id: 90, shopId: Shop_Guild, button: this.guildShopBtn },
      { id: 91, shopId: Shop_GuildWelfare, button: this.guildFuliBtn },
    ];
  }
}
