/*
 * Lists the weekly goods in two columns. Entering the tab asks for the shop list if the one at
 * hand has expired; the reply, like a purchase, redraws the page, which sorts the ids and refills
 * the rows. Each row then works out from its limit and what is left whether it is sold out.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { sortBy } from '../../common/lists/sortBy';
import { NetMsg_SHOP_onShopBuying, NetMsg_SHOP_onShopList } from '../../ids/netMessages';
import { Shop_WeeklyDiscount } from '../../ids/shops';
import { ArrayCollection, type Group, type Image, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { CommonShopItem_IR } from '../base/CommonShopItem_IR';
import { type Goods, leftOf } from '../base/goods';
import { FuliWeeklyDiscountShopCfg } from './FuliWeeklyDiscountShopCfg';
import { FuliWeeklyDiscountShopMgr } from './FuliWeeklyDiscountShopMgr';

/** By how much the line through the old price is longer than its number and its icon. */
const LINE_MARGIN = 60;

/** Its `buyBtn` is as large as the row. */
export class FuliWeeklyDiscountShopItem_IR extends CommonShopItem_IR {
  /** The price and the limit, which are hidden once the goods are sold out. */
  declare detailGrp: Group;
  declare soldOutImg: Image;

  protected override refreshCost(): void {
    super.refreshCost();
    // Measured after the inherited part has run. A text 40 wide and an icon 30 wide give a line of
    // 130.
    this.redLine.width = LINE_MARGIN + this.oldPriceLabel.textWidth + this.oldCostImg.width;
  }
  protected override refreshLimit(): void {
    const limit = this.cfg.getLimitCount(this.id);
    const left = leftOf(this.data);
    // Without a limit goods can't sell out, whatever is left. With a limit of 2, only 0 left
    // counts as sold out.
    const soldOut = limit > 0 && left === 0;
    show(!soldOut, this.detailGrp, this.buyBtn);
    show(soldOut, this.soldOutImg);
    // This only hides. While goods can be bought, the discount parts stay as they were.
    if (soldOut) show(false, this.discountImg, this.discountLabel);
    this.touchChildren = !soldOut;
    // A negative rest counts as 0, so the bought number can't exceed the limit. Limit 2 with 1
    // left tells 1 of 2.
    this.limitLabel.htmlText = limit > 0 ? boughtText(limit - Math.max(left, 0), limit) : SN.GS('shop_not_limit');
  }
}
const boughtText = (bought: number, limit: number): string =>
  SN.GS('fuli_weekly_discount_shop_limit_count').replace('NUM1', String(bought)).replace('NUM2', String(limit));

/** Cheap goods, anew each week. */
export class SubFuliWeeklyDiscountShopUI extends PanelUILayer {
  readonly pskinName = 'subFuliWeeklyDiscountShopUISkin';
  protected override readonly redrawsOn = [NetMsg_SHOP_onShopList, NetMsg_SHOP_onShopBuying];
  declare itemScroller: Scroller;
  private readonly rows = new ArrayCollection<Goods>();

  protected override initCommon(): void {
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 8 });
    this.bindList(this.itemScroller, { dp: this.rows, ir: FuliWeeklyDiscountShopItem_IR, irsn: 'fuli_weeklydiscountshop_item01', layout });
  }
  override onSubTabIn(): void {
    // The answer arrives as one of the messages in redrawsOn, so nothing has to wait for it here.
    if (FuliWeeklyDiscountShopMgr.ins().isShopListExpire()) this.requestMsg(NetMsg_SHOP_onShopList, { shopId: Shop_WeeklyDiscount });
  }
  protected override refresh(): void {
    const ids = sortBy(FuliWeeklyDiscountShopMgr.ins().getIds(), (id) => FuliWeeklyDiscountShopCfg.ins().getOrder(id));
    // The shop id goes along because a row's data must tell which shop its goods belong to.
    this.rows.replaceAll(ids.map((id) => ({ id, shopId: Shop_WeeklyDiscount })));
  }
}
