/*
 * Lists the underground's shop and sells from it. The panel holds nothing but product numbers; a
 * row looks up item, prices and limit in DGTBCfg and the remaining stock in DGTBMgr. A purchase
 * passes the payment check and goes out as a request. Its reply or a new personal state then
 * redraws the list, which also puts sold-out products in their new place.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { sortBy } from '../../../common/lists/sortBy';
import { getShopDiscountStr } from '../../../common/uiFormat';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { NetMsg_DGTB_onUTPersonalInfoNty, NetMsg_DGTB_UTShopBuy } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { payMoney } from '../../../shop/pay';
import { DGTBCfg } from './DGTBCfg';
import { DGTBMgr } from './DGTBMgr';

/**
 * Added to the number of a sold-out product when sorting. It works as long as product numbers stay
 * below it.
 */
const SOLD_OUT = 10_000;
/** The line through the old price also covers its caption, and reaches a little beyond it. */
const LINE = { caption: 44, beyond: 5 };
const currencies: Readonly<Record<number, string>> = { [AttrType_Gold]: 'gold', [AttrType_GoldBind]: 'goldBind2' };

/** The record is the product's number. */
export class DGTBShopItem_IR extends PanelRow<number> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare oldPriceLabel: Label;
  declare oldCostImg: Image;
  declare lineImg: Image;
  declare priceLabel: Label;
  declare costImg: Image;
  declare discountLabel: Label;
  declare limitLabel: Label;
  declare buyBtn: Button;

  /**
   * The handlers are bound once and read this.data at the moment of the tap, so they fit whatever
   * product the row shows by then.
   */
  protected override onUIComplete(): void {
    this.bindTap(this.buyBtn, () => this.buy(this.data));
    this.bindTap(this.itemComp.iconImg, () => loadCommonItemTip(DGTBCfg.ins().getItemId(this.data)), false);
  }
  override dataChanged(): void {
    this.refreshItem();
    this.refreshPrice();
    this.refreshLimit();
  }
  private refreshItem(): void {
    const cfg = DGTBCfg.ins();
    const { nameLabel: own } = this.itemComp;
    initRewardItem1(this.itemComp, cfg.getItemId(this.data), cfg.getCount(this.data));
    // The item cell writes the name into its own label. The row hides that one and copies its text
    // and colour to the larger layout's label, which is why initRewardItem1 has to run first.
    show(false, own);
    if (!own) return;
    this.nameLabel.textFlow = own.textFlow; // letters of many colours, too
    this.nameLabel.textColor = own.textColor;
  }
  private refreshPrice(): void {
    const cfg = DGTBCfg.ins();
    const id = this.data;
    const money = cfg.getAttrType(id);
    const old = cfg.getOldPrice(id);
    const price = cfg.getPrice(id);
    // A currency missing from the table above leaves the prices as bare numbers.
    const word = currencies[money] ? SN.GS(currencies[money]) : '';
    this.oldPriceLabel.text = `${old}${word}`;
    this.priceLabel.text = price === undefined ? '' : `${price}${word}`;
    // Without a price the old one takes its place, so the discount is worked out from two equal
    // prices.
    this.discountLabel.text = `${getShopDiscountStr(old, price ?? old)} ${SN.GS('zhe')}`;
    for (const img of [this.oldCostImg, this.costImg]) img.source = getAttrTypeImg(money);
    // Measured from the picture and the text, so it has to follow the lines that set them. With a
    // picture 30 wide and a text of 50 the line is 44 + 30 + 50 + 5 = 129.
    this.lineImg.width = LINE.caption + this.oldCostImg.width + this.oldPriceLabel.textWidth + LINE.beyond;
  }
  private refreshLimit(): void {
    const left = DGTBMgr.ins().getLave(this.data);
    const limit = DGTBCfg.ins().getLimitCount(this.data);
    // The stock counts what is left, the label what has been bought: a limit of 5 with 2 left
    // reads (3/5). A negative stock means no limit.
    this.limitLabel.text = left < 0 ? SN.GS('shop_not_limit') : `${SN.GS('dgtb_shop_limit')}(${limit - left}/${limit})`;
    // Compared with 0 exactly, so that the -1 of an unlimited product keeps the button enabled.
    this.buyBtn.enabled = left !== 0;
  }
  private buy(productId: number): void {
    // Asks the manager again, since the stock may have changed after the row was drawn.
    if (DGTBMgr.ins().getLave(productId) === 0) return SN.AMTK('shop_lave_count_not_enough');
    const cfg = DGTBCfg.ins();
    payMoney(cfg.getAttrType(productId), cfg.getPrice(productId), () => this.requestOnce(NetMsg_DGTB_UTShopBuy, { productId }));
  }
}

/** What can be bought in the underground; what is sold out comes last. */
export class DGTBShopUI extends PanelUILayer {
  readonly pskinName = 'dgtbShopUISkin';
  protected override readonly redrawsOn = [NetMsg_DGTB_UTShopBuy, NetMsg_DGTB_onUTPersonalInfoNty];
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  private readonly products = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.itemScroller, { dp: this.products, ir: DGTBShopItem_IR, irsn: 'dgtb_item03' });
  }
  protected override refresh(): void {
    const mgr = DGTBMgr.ins();
    // Product 3 sorts as 10003 once it is sold out, and so falls behind product 7; within both
    // groups the order by number stays.
    this.products.replaceAll(sortBy(mgr.getProductIds(), (id) => id + (mgr.getLave(id) === 0 ? SOLD_OUT : 0)));
  }
}
