/*
 * Sells offers that open with the role's level and run out. The page asks for the list each time
 * its tab comes in and after each purchase answer, and the list's answer leads to refresh(), which
 * builds the rows from FuliLvLimitShopMgr. In between, update_1s() rebuilds them so that
 * countdowns move and ended offers drop out. A row finds its item and prices in FuliLvLimitShopCfg
 * by the offer's id.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import { toCountDownTimeStr } from '../../common/timeTexts';
import * as UIUtil from '../../common/UIUtil';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { NetMsg_WELFARE_WelfareLvLimiPur, NetMsg_WELFARE_WelfareLvLimiPurList } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type RectShape, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { payGold } from '../pay';
import { FuliLvLimitShopCfg } from './FuliLvLimitShopCfg';
import { FuliLvLimitShopMgr } from './FuliLvLimitShopMgr';
import { FuliUtil } from './FuliUtil';

interface Offer {
  id: number;
  /** Seconds. */
  remainTime: number;
}
/** The line through the old price crosses its caption, its icon and the gap between them too. */
const CAPTION_WIDTH = 44;
const GAP = 5;
/**
 * A currency type that is not listed here leaves the price without a currency name.
 */
const currencies: Readonly<Record<number, string>> = { [AttrType_Gold]: 'gold', [AttrType_GoldBind]: 'goldBind2' };

export class FuliLvLimitShopItem_IR extends PanelRow<Offer> {
  declare rewardItem: ItemCell;
  declare nameLabel: Label;
  declare oldPriceLabel: Label;
  declare oldPriceImg: Image;
  declare redLine: RectShape;
  declare priceLabel: Label;
  declare priceImg: Image;
  declare discountLabel: Label;
  declare buyBtn: Button;
  /** How long the offer lasts, or from which level on it can be bought. */
  declare tipLabel: Label;

  private get cfg(): FuliLvLimitShopCfg {
    return FuliLvLimitShopCfg.ins();
  }
  protected override onUIComplete(): void {
    this.rewardItem.nameLabel.visible = false;
    this.bindTap(this.rewardItem.iconImg, () => UIUtil.loadCommonItemTip(this.cfg.getItemId(this.data.id)), false);
    this.bindTap(this.buyBtn, () => this.buy());
  }
  override dataChanged(): void {
    const { id } = this.data;
    UIUtil.initRewardItem1(this.rewardItem, this.cfg.getItemId(id), this.cfg.getCount(id));
    // The name is taken from the cell's own label, which stays hidden, so the cell has to be
    // filled before this line.
    this.nameLabel.text = this.rewardItem.nameLabel.text;
    this.showPrices(id);
    this.showState();
  }
  private showPrices(id: number): void {
    const oldPrice = this.cfg.getOldPrice(id);
    const price = this.cfg.getPrice(id) ?? 0;
    const attrType = this.cfg.getAttrType(id);
    const currency = currencies[attrType] ? SN.GS(currencies[attrType]) : '';
    this.oldPriceLabel.text = oldPrice + currency;
    this.priceLabel.text = price + currency;
    this.oldPriceImg.source = this.priceImg.source = UIUtil.getAttrTypeImg(attrType);
    this.discountLabel.text = `${UIUtil.getShopDiscountStr(oldPrice, price)} ${SN.GS('zhe')}`;
    // Comes after the price text is set, because textWidth measures that text. An icon 30 wide and
    // a text 50 wide give 44 + 30 + 50 + 5 = 129.
    this.redLine.width = CAPTION_WIDTH + this.oldPriceImg.width + this.oldPriceLabel.textWidth + GAP;
  }
  private showState(): void {
    const { id, remainTime } = this.data;
    // An offer that is not on sale stays in the list without its button, and the tip names the
    // level it needs instead of the time left.
    const onSale = FuliLvLimitShopMgr.ins().isShowItemBuy(id);
    const time = (): string => SN.GS('fuli_lv_limit_shop_time_tip').replace('TIME', toCountDownTimeStr(remainTime, true));
    this.buyBtn.visible = onSale;
    this.tipLabel.htmlText = onSale ? time() : SN.GS('fuli_lv_limit_shop_show_tip').replace('LV', String(this.cfg.getBuyLv(id)));
  }

  private buy(): void {
    const { id } = this.data;
    // With none left the purchase ends here, before payGold is asked for anything.
    if (FuliLvLimitShopMgr.ins().getLave(id) === 0) return SN.AMTK('shop_lave_count_not_enough');
    // Bound gold is paid from its own purse, and every other currency type falls back to gold.
    const purse = this.cfg.getAttrType(id) === AttrType_GoldBind ? AttrType_GoldBind : AttrType_Gold;
    payGold(this.cfg.getPrice(id), () => this.requestOnce(NetMsg_WELFARE_WelfareLvLimiPur, { id, count: 1 }), { purse });
  }
}

/** Cheap offers that come with the role's level and last for a while. */
export class SubFuliLvLimitShopUI extends PanelUILayer {
  readonly pskinName = 'subFuliLvLimitShopUISkin';
  protected override readonly redrawsOn = [NetMsg_WELFARE_WelfareLvLimiPurList];
  declare itemScroller: Scroller;
  private readonly rows = new ArrayCollection<Offer>();

  protected override initCommon(): void {
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.itemScroller, { dp: this.rows, ir: FuliLvLimitShopItem_IR, irsn: 'fuli_lvlimitshopitem01', layout });
  }
  override onSubTabIn(): void {
    FuliUtil.reqWelfareLvLimiPurList();
  }
  protected override regNetMsgHdlrs(): void {
    // The purchase answer itself only sets the count left. Asking for the list again brings fresh
    // offers, and that answer is the one redrawsOn waits for.
    this.addNetMsgHdlr(NetMsg_WELFARE_WelfareLvLimiPur, () => FuliUtil.reqWelfareLvLimiPurList());
  }
  protected override refresh(): void {
    const shop = FuliLvLimitShopMgr.ins();
    const offers = shop.getProductIds().map((id) => ({ id, remainTime: shop.getRemainTime(id) }));
    // An offer at exactly 0 seconds is kept and goes only when its time turns negative: times of
    // 5, 0 and -1 leave two rows.
    this.rows.replaceAll(offers.filter(({ remainTime }) => remainTime >= 0));
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // A hidden tab skips the rebuild, and onSubTabIn() asks for a new list when it comes back.
    if (this.shown) this.refresh();
  }
}
