import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { sortBy } from '../../../common/lists/sortBy';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import {
  ArrayCollection,
  type Button,
  type Image,
  type ItemRenderer,
  type Label,
  type RectShape,
  type Scroller,
} from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { limitText } from '../../../shop/base/goods';
import type { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { payMoney } from '../../../shop/pay';
import { act } from '../../base/act';

const SOLD_OUT = 100_000;
const INK = 0x6a3705;
const INK_SOLD_OUT = 0xd3690a;
/** The type of items that last for a time. */
const BagType_Timed = 12;
type TimedCell = ItemCell & { limitTimeLabel?: Label };
/** Pixels between a price and its currency. */
export const GAP = 2;
const EFFECT = 'psKey';
/** An effect reaches over the edge of its cell. */
const EFFECT_SCALE = 1.1;

/** Goods of a family, cheaper while its activity runs. The record is their row. */
export abstract class ShopPageItem_IR extends PanelRow<number> {
  declare rewardItem: ItemCell;
  declare nameLabel: Label;
  declare oldPriceLabel: Label;
  declare priceLabel: Label;
  declare discountLabel: Label;
  /** One currency for both prices, or one for each. */
  declare costImg?: Image;
  declare costImg1?: Image;
  declare costImg2?: Image;
  /** The line through the old price. */
  declare redLineImg?: RectShape;
  declare limitLabel: Label;
  /** Says what unlocks the goods. */
  declare deblockingLabel?: Label;
  declare buyBtn: Button;
  protected abstract readonly shopId: number;
  /** How many characters of a name fit; longer ones are cut. */
  protected readonly nameLength: number = 9;
  /** The skin says which price is which. */
  protected readonly hasCaptions: boolean = false;

  protected get cfg(): ShopBaseCfg {
    return ShopMgr.getCfg(this.shopId);
  }
  /** What is missing to unlock the goods; '' for nothing. */
  protected getLockText(): string {
    return '';
  }
  protected getDiscountText(old: number, price: number): string {
    return `${UIUtil.getShopDiscountStr(old, price)} ${SN.GS('zhe')}`;
  }
  /** The activity on whose behalf the player buys, for shops in which the server asks. */
  protected getActivityId(): number | undefined {
    return undefined;
  }

  protected override onUIComplete(): void {
    this.rewardItem.nameLabel.visible = false;
    this.rewardItem.iconImg.aett(() => UIUtil.loadCommonItemTip(this.cfg.getItemId(this.data)));
    this.bindTap(this.buyBtn, () => this.buy());
  }
  override dataChanged(): void {
    this.refreshPrice();
    this.refreshItem();
    this.refreshEffect();
    this.refreshLimit();
  }
  protected refreshPrice(): void {
    const cfg = this.cfg;
    const id = this.data;
    const old = cfg.getOldPrice(id);
    const price = cfg.getPrice(id);
    const caption = (key: string): string => (this.hasCaptions ? '' : `${SN.GS(key)}:`);
    this.oldPriceLabel.text = caption('discount_shop_old_price') + old;
    this.priceLabel.text = caption('discount_shop_now_price') + price;
    this.discountLabel.text = this.getDiscountText(old, price);
    for (const img of [this.costImg, this.costImg1, this.costImg2]) if (img) img.source = UIUtil.getAttrTypeImg(cfg.getAttrType(id));
    this.placePrices();
  }
  /** Places each number beside its currency, and the line through the old one. */
  protected placePrices(): void {
    if (this.costImg1) UIUtil.followLabel(this.oldPriceLabel, this.costImg1, GAP);
    if (this.costImg2) UIUtil.followLabel(this.priceLabel, this.costImg2, GAP);
    if (this.redLineImg) this.redLineImg.width = this.oldPriceLabel.textWidth;
  }
  private refreshItem(): void {
    const itemId = this.cfg.getItemId(this.data);
    UIUtil.initRewardItem1(this.rewardItem, itemId, this.cfg.getCount(this.data));
    show(false, this.rewardItem.nameLabel);
    show(BagCfg.ins().getItemType(itemId) === BagType_Timed, (this.rewardItem as TimedCell).limitTimeLabel);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId).slice(0, this.nameLength);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(BagCfg.ins().getItemQuality(itemId));
  }
  private refreshEffect(): void {
    const key = this.cfg.getEffect(this.data);
    UIUtil.removeParticleFromGrp(this.rewardItem, EFFECT);
    if (!key) return;
    const effect = UIUtil.addParticleToGrp(this.rewardItem, key, 0, 0, EFFECT);
    effect.scaleX = effect.scaleY = (this.rewardItem.width / 100) * EFFECT_SCALE;
  }
  protected refreshLimit(): void {
    const lock = this.getLockText();
    const limit = this.cfg.getLimitCount(this.data);
    const left = ShopMgr.getMgr(this.shopId).getLave(this.data);
    const soldOut = limit > 0 && left === 0;
    if (this.deblockingLabel) this.deblockingLabel.text = lock;
    show(!!lock, this.deblockingLabel);
    show(!lock, this.buyBtn, this.limitLabel);
    this.buyBtn.enabled = !soldOut;
    UIUtil.setGrey(this.buyBtn, soldOut);
    this.limitLabel.textColor = soldOut ? INK_SOLD_OUT : INK;
    if (!limit) this.limitLabel.text = SN.GS('shop_not_limit');
    else if (soldOut) this.limitLabel.text = SN.GS('shop_had_sell');
    else this.limitLabel.text = left < 0 ? '' : limitText(limit - left, limit); // the list is still on its way
  }
  /** Prices in other money are left to the server. */
  protected buy(): void {
    const goods = { shopId: this.shopId, id: this.data, count: 1, activityId: this.getActivityId() };
    const price = this.cfg.getPrice(this.data) || undefined; // without one it is not sold
    payMoney(this.cfg.getAttrType(this.data), price, () => this.requestOnce(Net.NetMsg_SHOP_onShopBuying, goods));
  }
}

/** What a family sells; sold-out goods stand last. */
export abstract class ShopPage<Data = number> extends PanelUILayer<Data> {
  declare itemScroller: Scroller;
  declare timeTickLabel: Label;
  protected abstract readonly shopId: number;
  protected readonly skin: string = 'subCommonShopUISkin';
  protected readonly rowSkin: string = 'minggeshop_item';
  protected abstract readonly row: new () => ItemRenderer<number>;
  /** The shop shows only the goods of the activity's plan and day. */
  protected readonly byPlan: boolean = false;
  /** Messages after which more goods may be unlocked: the player often comes back from where that is done. */
  protected readonly unlockedBy: readonly number[] = [];
  private readonly goods = new ArrayCollection<number>();

  get pskinName(): string {
    return this.skin;
  }
  protected get activityId(): number {
    return Number(this.data);
  }
  protected getTimeText(seconds: number): string {
    return toCountDownTimeStr_Detail(seconds);
  }
  protected getItemIds(): readonly number[] {
    return ShopMgr.getCfg(this.shopId).getAllItemIds(this.byPlan ? this.activityId : undefined);
  }

  protected override initCommon(): void {
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 8 });
    this.bindList(this.itemScroller, { dp: this.goods, ir: this.row, irsn: this.rowSkin, layout });
    this.itemScroller.scrollPolicyH = 'off';
    ShopUtil.reqDataAndCallback(this.shopId);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_SHOP_onShopBuying, Net.NetMsg_SHOP_onShopList, ...this.unlockedBy]) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override refresh(): void {
    const stock = ShopMgr.getMgr(this.shopId);
    this.goods.replaceAll(sortBy(this.getItemIds(), (id) => id + (stock.getLave(id) === 0 ? SOLD_OUT : 0)));
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => this.getTimeText(Math.floor(seconds)),
    );
  }
}
