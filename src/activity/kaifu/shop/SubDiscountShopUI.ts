/*
 * Shows the discounted goods for the current day of the server and keeps the list in step with
 * purchases and growth. The page asks for the shop's list once when it is set up; each refresh
 * then chooses the ids by day and stage, sorts them by weight and hands them to the rows. Page,
 * rows and sorting share the same test for locked goods, which compares the stage of a growth line
 * with the one the goods need.
 */
import { SN } from '../../../boot/SN';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import { toCountDownTimeStr_Kaifu } from '../../../common/timeTexts';
import { RED_COLOR1 } from '../../../common/uiColors';
import { getShopDiscountStr } from '../../../common/uiFormat';
import { Activity_KaifuDiscountShop } from '../../../ids/activities';
import { NetMsg_AUX_onUpgrade, NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList } from '../../../ids/netMessages';
import { Shop_KaifuDiscount } from '../../../ids/shops';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { CommonShopItem_IR } from '../../../shop/base/CommonShopItem_IR';
import type { Goods } from '../../../shop/base/goods';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { TabData } from '../../base/activityTabs';
import { act } from '../../base/act';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { KaifuActivityUtil } from '../KaifuActivityUtil';
import { DiscountShopCfg } from './DiscountShopCfg';
import { DiscountShopMgr } from './DiscountShopMgr';

/** Added to the ids for the order of the goods. */
const SOLD_OUT = 10_000_000;
/**
 * The steps must stay apart: with ids below 10000 and discount figures up to 9, unlocked goods
 * weigh at most 99999, so locked ones follow them, and sold-out ones come after both.
 */
const LOCKED = 100_000;
const EACH_DISCOUNT = 10_000;

/**
 * Each of the goods names its own growth line, so two of them on one page may be measured against
 * different stages.
 */
const stageFor = (id: number): number => DiscountShopMgr.ins().getCondLv(DiscountShopCfg.ins().getCondType(id));
/**
 * Reaching the stage exactly is enough: goods that need 5 are locked at 4 and open at 5.
 */
const isLocked = (id: number): boolean => stageFor(id) < DiscountShopCfg.ins().getCondCnt(id);

export class DiscountShopItem_IR extends CommonShopItem_IR {
  protected override get isLocked(): boolean {
    return isLocked(this.id);
  }
  /** Shows the limit and the button, or in their place what unlocks the goods. */
  protected override refreshLimit(): void {
    // Runs first, so that the text and colour set below for locked goods have the last word.
    super.refreshLimit();
    show(!this.isLocked, this.buyBtn);
    if (!this.isLocked) return;
    const cfg = DiscountShopCfg.ins();
    this.limitLabel.text = SN.GS(KaifuActivityUtil.condType2Str(cfg.getCondType(this.id)) ?? '').replace('LV', String(cfg.getCondCnt(this.id)));
    this.limitLabel.textColor = RED_COLOR1;
  }
}

/** The goods of the day: all that are unlocked, and what the next stage brings. */
export class SubDiscountShopUI extends PanelUILayer<TabData> {
  readonly pskinName = 'subDiscountShopUISkin';
  /**
   * An upgrade is among the messages because it can unlock goods and move on what the next stage
   * brings.
   */
  protected override readonly redrawsOn = [NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList, NetMsg_AUX_onUpgrade];
  declare itemScroller: Scroller;
  declare timeTickLabel: Label;
  private readonly goods = new ArrayCollection<Goods>();

  protected override initCommon(): void {
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 8 });
    this.bindList(this.itemScroller, { dp: this.goods, ir: DiscountShopItem_IR, irsn: 'discountshop_item', layout });
    this.itemScroller.scrollPolicyH = 'off';
    // No callback is given: the answer arrives as a shop list message, and redrawsOn turns that
    // into a refresh.
    ShopUtil.reqDataAndCallback(Shop_KaifuDiscount);
  }
  protected override refresh(): void {
    this.goods.replaceAll(this.getGoods().map((id) => ({ id, shopId: Shop_KaifuDiscount })));
    this.countdown(this.timeTickLabel, () => act(Activity_KaifuDiscountShop).endTime(), toCountDownTimeStr_Kaifu);
  }
  private getGoods(): number[] {
    const cfg = DiscountShopCfg.ins();
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    // At stage 3, with goods that need 2, 5 and 8, the next stage is 5, so the bound is 6 and
    // those for 8 stay hidden. When no later stage exists the bound is the present stage plus one,
    // and everything unlocked remains.
    const shown = cfg.getIds(day).filter((id) => cfg.getCondCnt(id) <= cfg.getNextCondCnt(stageFor(id), day) + 1);
    return sortBy(shown, weightOf);
  }
}
/** The cheapest first, then what is locked, then what is sold out. */
function weightOf(id: number): number {
  const cfg = DiscountShopCfg.ins();
  // Only the whole part of the figure counts, so goods with nearly the same discount fall back to
  // the order of their ids.
  const discount = Math.floor(Number(getShopDiscountStr(cfg.getOldPrice(id), cfg.getPrice(id))));
  // With a discount figure of 3, goods 2 weigh 30002; locked goods 3 weigh 100003, whatever their
  // discount. Being sold out is added on top of either.
  return id + (DiscountShopMgr.ins().getLave(id) === 0 ? SOLD_OUT : 0) + (isLocked(id) ? LOCKED : EACH_DISCOUNT * discount);
}
