/*
 * Shows the shop that follows the guild boss, with a countdown to its end. Opening the panel binds
 * the list and asks for the shop data; the shop messages then make refresh rebuild the goods from
 * GuildBossShopMgr and the shop table. The list data is only ids, so each row fetches its own
 * stock and lock when it is drawn.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList } from '../../ids/netMessages';
import { Shop_GuildBoss } from '../../ids/shops';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { CommonShopItem_IR } from '../../shop/base/CommonShopItem_IR';
import type { Goods } from '../../shop/base/goods';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { GuildBossShopCfg } from './GuildBossShopCfg';
import { GuildBossShopMgr } from './GuildBossShopMgr';

/**
 * Added to the id of sold-out goods when sorting, so it must stay larger than any id in this shop.
 */
const SOLD_OUT = 100_000;

/** Goods of which there are only so many for everybody. */
export class GuildBossShopItem_IR extends CommonShopItem_IR {
  declare stockLabel: Label;
  declare lockLabel: Label;

  override dataChanged(): void {
    super.dataChanged();
    // This is the stock shared by all players. Whether goods count as sold out in the sorting is
    // decided by getLave instead.
    this.stockLabel.text = String(GuildBossShopMgr.ins().getAllLave(this.id));
    this.lockLabel.visible = GuildBossShopCfg.ins().getCondCnt(this.id) !== 0;
  }
}

/** What can be bought for a while after the guild boss. */
export class GuildBossShopUI extends PanelUILayer {
  readonly pskinName = 'guildBossShopUISkin';
  protected override readonly redrawsOn = [NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList];
  declare bgComp: BgComp;
  declare timeLabel: Label;
  declare itemScroller: Scroller;
  private readonly goods = new ArrayCollection<Goods>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 2, verticalGap: 1 });
    this.bindList(this.itemScroller, { dp: this.goods, ir: GuildBossShopItem_IR, irsn: 'guildboss_shop_item', layout });
    ShopUtil.reqDataAndCallback(Shop_GuildBoss);
    // The end time is passed as a function because the server can push it after the panel has
    // opened.
    this.countdown(this.timeLabel, () => GuildBossShopMgr.ins().getEndTime(), toCountDownTimeStr_Detail);
  }
  /** Lists the goods, sold-out ones last. Where nothing is limited the server is not asked, and the table tells the goods. */
  protected override refresh(): void {
    const shop = GuildBossShopMgr.ins();
    const cfg = GuildBossShopCfg.ins();
    // A limited shop takes its ids from the manager even while the list is not valid; the table
    // steps in only when both checks fail.
    const ids = shop.isShopListValid() || cfg.isLimit() ? shop.getIds() : cfg.getAllItemCnfIds();
    // With 2 sold out of 1 to 4, the keys are 1, 100002, 3 and 4, which gives 1, 3, 4, 2. Goods
    // within each group stay in order of id.
    const sorted = sortBy([...ids], (id) => id + (shop.getLave(id) === 0 ? SOLD_OUT : 0));
    this.goods.replaceAll(sorted.map((id) => ({ id, shopId: Shop_GuildBoss })));
  }
}
