import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { CountPanel } from '../../common/CountPanel';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { type Goods, leftOf, limitText, NOT_LIMIT_NUM, priceText } from './goods';
import { ShopMgr } from './ShopMgr';

export interface BuyData extends Goods {
  /** The item that is sold; 0 for a piece of equipment. */
  itemId: number;
}
export interface Cost {
  price: number;
  held: number;
}

/** Asks how many of a shop's goods the player wants. */
export abstract class ShopBuyDialog<Data extends BuyData> extends CountPanel<Data> {
  declare bgComp?: BgComp;
  declare bkImg?: SceneNode;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare buyCountLabel: Label;
  declare limitLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare buyBtn: Button;
  protected readonly cfg = ShopMgr.getCfg(this.data.shopId);

  /** The price of one purchase, 0 for what is not for sale. */
  protected abstract get price(): number;
  protected override get total(): number {
    return this.count * this.price;
  }
  /** How much of the currency the player has. */
  protected abstract get held(): number;
  protected abstract buy(): void;

  /** All that one purchase takes, each with what the player has of it; nothing for what is not for sale. */
  protected get costs(): readonly Cost[] {
    return this.price > 0 ? [{ price: this.price, held: this.held }] : [];
  }
  protected get affordable(): number {
    return this.costs.length ? Math.min(...this.costs.map(({ price, held }) => Math.floor(held / price))) : 0;
  }
  protected override get maxCount(): number {
    const left = leftOf(this.data);
    return left === NOT_LIMIT_NUM ? this.affordable : Math.min(left, this.affordable);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.itemComp, () => this.showTip(), false);
    this.bindBuy(this.buyBtn, () => this.costs.length > 0 && this.buy());
    this.showGoods();
  }
  protected showTip(): void {
    UIUtil.loadCommonItemTip(this.data.itemId);
  }
  protected showGoods(): void {
    const { itemId } = this.data;
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
    this.describe(BagCfg.ins().getItemDesc(itemId));
  }
  protected describe(desc: string): void {
    this.descLabel.htmlText = UIUtil.itemTipDCBG2LCBG(desc).replaceAll('<br>', '\n');
  }

  protected override refresh(): void {
    super.refresh();
    const { id } = this.data;
    const pack = this.cfg.getCount(id);
    this.itemComp.cntLabel.text = pack > 1 ? String(pack) : '';
    this.buyCountLabel.text = String(this.count);
    this.costImg.source = this.costIcon;
    this.costLabel.text = priceText(this.total);
    this.limitLabel.text = this.limitLine();
  }
  protected get costIcon(): string {
    return this.cfg.getAttrTypeImg(this.cfg.getAttrType(this.data.id));
  }
  private limitLine(): string {
    const limit = this.cfg.getLimitCount(this.data.id);
    const left = leftOf(this.data);
    return limit ? limitText(1, left < 0 ? limit : left) : SN.GS('shop_not_limit');
  }
}
