import * as Shop from '../../ids/shops';
import { Panel_Play2ShopUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { ShopHubUI, type ShopTab } from './ShopHubUI';

/** The numbers by which the features know their shops here. */
const tabs: readonly (readonly [tabType: number, shopId: number])[] = [
  [89, Shop.Shop_XiaoLeiYinSi],
  [92, Shop.Shop_DailyBoss],
  [93, Shop.Shop_PublicBoss],
  [94, Shop.Shop_Liudaolunhui],
  [95, Shop.Shop_TXDY],
  [96, Shop.Shop_Demon],
  [97, Shop.Shop_Treasure],
  [99, Shop.Shop_KFBZ],
  [100, Shop.Shop_XLSL],
  [101, Shop.Shop_ShenyinDial],
  [105, Shop.Shop_Fly],
  [106, Shop.Shop_Relic],
  [107, Shop.Shop_StrongestTeam],
  [108, Shop.Shop_Yaoshendian],
  [111, Shop.Shop_Xingjun],
  [112, Shop.Shop_Xiantong],
  [113, Shop.Shop_Tianxian],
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
    return tabs.flatMap(([id, shopId]) => (id === this.firstTab ? shopId : []));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.moreBtn, Panel_Play2ShopUI, { shopId: this.shopIds[0] });
  }
}
