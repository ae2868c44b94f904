/*
 * Runs the dialog that sells one kind of goods in a chosen count. The goods are a bag item when
 * the data has an `itemId`, otherwise the piece of equipment in `equipId`; picture, tip and held
 * count all branch on that. Shop_Haoli takes a separate path for costs, display and payment check,
 * because its goods may need points and money together. A purchase first passes `mayBuy`, which
 * tells the player what is missing, and only then sends the request; the dialog closes in the
 * request's callback.
 */
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { itemSource } from '../../common/item/itemSources';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AttrType_Gold, AttrType_GoldBind, AttrType_HaoliPoints } from '../../ids/attrTypes';
import { NetMsg_SHOP_onShopBuying, NetMsg_ThanksgivingShop_buy } from '../../ids/netMessages';
import { Panel_AwakeGoldEquipTipUI, Panel_EquipTipUI } from '../../ids/panels';
import * as Shop from '../../ids/shops';
import type { Component, Group, Label } from '../../platform/ui/controls';
import { EquipMgr } from '../../role/equip/EquipMgr';
import { EquipTipUI } from '../../role/equip/EquipTipUI';
import { VipUtil } from '../recharge/VipUtil';
import { hasGold } from '../pay';
import { GOLD_FRAME, heldFor, isUnlocked, leftOf, NOT_LIMIT_NUM, pieceSource, priceOf } from './goods';
import { type BuyData, type Cost, ShopBuyDialog } from './ShopBuyDialog';
import { shopKinds, THANKSGIVING_SHOPS } from './shopKinds';
import { ShopMgr } from './ShopMgr';
import { ShopUtil } from './ShopUtil';

/** The whole rest is offered at once. */
const SHOPS_FOR_THE_REST: readonly number[] = [Shop.Shop_GoldEquip, Shop.Shop_Guild, Shop.Shop_GuildWelfare];
/** Shops for gold alone whose dialog leads to the recharge; so do goods for gold in shops that take several kinds of money. */
const GOLD_SHOPS: readonly number[] = [Shop.Shop_Gold, Shop.Shop_KaifuDiscount];

/** Sells items and equipment of the standard shops. */
export class ShopItemBuyUI extends ShopBuyDialog<BuyData & { equipId?: number }> {
  readonly pskinName = 'shopItemBuyUISkin';
  declare heldLabel: Label;
  /** "Total", the icon and the number. */
  declare costGrp: Group;
  declare scoreLabel?: Label;
  /** The price of goods that take points and money. */
  declare cost2Comp?: Component & UIUtil.CostComp;
  /**
   * 0 when the data names no equipment. The initializer reads `data`, so the base constructor must
   * already have set it.
   */
  private readonly equipId = this.data.equipId ?? 0;

  protected override get price(): number {
    return priceOf(this.data);
  }
  protected override get held(): number {
    return heldFor(this.data);
  }
  /** Shop 63 takes points, money or both. */
  protected override get costs(): readonly Cost[] {
    const { id, shopId } = this.data;
    if (shopId !== Shop.Shop_Haoli) return super.costs;
    const points = { price: this.cfg.getCostScore(id), held: this.held };
    const money = { price: this.cfg.getPrice(id), held: ShopUtil.getAttrValByAttrType(this.cfg.getAttrType(id)) };
    // A part without a price is dropped, so it cannot restrict the purchase: 300 points and 0
    // money leave just the points entry.
    return [points, money].filter(({ price }) => price > 0);
  }

  protected override initCommon(): void {
    super.initCommon();
    const left = leftOf(this.data);
    // The limit must be a real one, and the player must be able to pay for all of it. With 5 left
    // and 7 affordable the count becomes 5; with 3 affordable it stays as the base class left it.
    const takesAll = SHOPS_FOR_THE_REST.includes(this.data.shopId) && left !== NOT_LIMIT_NUM && this.affordable >= left;
    // Sold-out goods have 0 left, which anybody can afford, so the lower bound keeps the count at
    // 1.
    if (takesAll) this.count = Math.max(left, 1);
  }
  protected override showGoods(): void {
    if (this.data.itemId) return super.showGoods();
    const equipSrc = pieceSource(this.data.shopId);
    const awakened = this.data.shopId === Shop.Shop_AwakeEquip;
    const quality = awakened ? UIUtil.AWAKEGOLDEQUIP_QUALITY : GOLD_FRAME;
    // The equipment's id travels in the `itemId` field here; `equipSrc` tells which source it
    // belongs to.
    UIUtil.initRewardItem1ByInfo(this.itemComp, { itemId: this.equipId, equipSrc, quality });
    this.itemComp.nameLabel.visible = false;
    this.nameLabel.text = itemSource(equipSrc).name(this.equipId);
    this.nameLabel.textColor = awakened ? UIUtil.getAwakeQualityColorLCBG() : UIUtil.getQualityColorLCBG(GOLD_FRAME);
    this.describe(SN.GS(awakened ? 'awake_godequip_desc' : 'godequip_desc'));
  }
  protected override showTip(): void {
    const itemId = this.equipId;
    if (this.data.itemId) super.showTip();
    else if (this.data.shopId === Shop.Shop_AwakeEquip) openPanel(Panel_AwakeGoldEquipTipUI, { itemId });
    else openPanel(Panel_EquipTipUI, { equipment: EquipTipUI.genTipData(itemId, UIUtil.GOLDEQUIP_QUALITY) });
  }

  protected override refresh(): void {
    super.refresh();
    const { itemId, shopId } = this.data;
    // Items are counted in the bag, equipment by its own manager, since the two kinds of id are
    // looked up in different sources.
    const held = itemId ? BagMgr.ins().getItemCountByItemId(itemId) : EquipMgr.ins().getItemCount(pieceSource(shopId), this.equipId);
    this.heldLabel.text = String(held);
    // These two shops show their price elsewhere: one as text in `scoreLabel`, the other in
    // `cost2Comp`.
    this.costGrp.visible = shopId !== Shop.Shop_ResidentPoints && shopId !== Shop.Shop_Haoli;
    // The total follows the chosen count: 3 pieces at 20 points show 60.
    if (this.scoreLabel) this.scoreLabel.text = shopId === Shop.Shop_ResidentPoints ? `${SN.GS('jifen')} : ${this.count * this.price}` : '';
    if (this.cost2Comp) this.showTwoPrices(this.cost2Comp);
  }
  protected override get costIcon(): string {
    const { id } = this.data;
    // Without an attribute type the price is paid with an item, and that item's icon is shown.
    return this.cfg.getAttrType(id) ? super.costIcon : this.cfg.getItem2IdIconUrl(this.cfg.getItem2Id(id));
  }
  private showTwoPrices(comp: Component & UIUtil.CostComp): void {
    const { id, shopId } = this.data;
    comp.visible = shopId === Shop.Shop_Haoli;
    if (comp.visible)
      UIUtil.setCost2Currency(comp, AttrType_HaoliPoints, this.cfg.getCostScore(id), this.cfg.getAttrType(id), this.cfg.getPrice(id), true);
  }

  protected override buy(): void {
    if (!this.mayBuy()) return;
    const { shopId, id } = this.data;
    // Both requests take the same fields. For the standard one, `bought` in the message handler
    // needs `shopId` and `id` to store what is left.
    const request = THANKSGIVING_SHOPS.has(shopId) ? NetMsg_ThanksgivingShop_buy : NetMsg_SHOP_onShopBuying;
    this.requestOnce(request, { shopId, id, count: this.count }, () => this.close(), 'purchase');
  }
  /** Whether one purchase can be paid; else the player is told what is missing. */
  private mayBuy(): boolean {
    const { id, shopId } = this.data;
    if (shopId === Shop.Shop_Haoli) return this.mayPayTwice();
    const { money, purse } = shopKinds[shopId] ?? {};
    // True for shops whose entry sets neither `money` nor `purse`, and for shops without an entry.
    // Their goods skip the unlock check below.
    const anyMoney = !(money ?? purse);
    // Comes before the price check, so locked goods are reported as locked even to a player who is
    // also short of money.
    if (!anyMoney && !isUnlocked(this.data)) return refuse(() => SN.AMTK('shop_not_deblocking'));
    if (this.held >= this.price) return true;
    // The recharge dialog opens just for goods priced in gold, and then only in shops without a
    // fixed currency or in GOLD_SHOPS. Other cases get a floating text.
    const lacksGold = this.cfg.getAttrType(id) === AttrType_Gold && (anyMoney || GOLD_SHOPS.includes(shopId));
    return refuse(lacksGold ? VipUtil.openGoldNotEnougthTip : () => SN.AMT(this.shortText()));
  }
  private shortText(): string {
    // The shop's own text wins; next comes the name of the item that stands for the currency, and
    // last a general text.
    const key = this.cfg.getShopNotEnoughTip();
    const item = BagCfg.ins().getItemIdByType(this.cfg.getAttrType(this.data.id));
    if (key) return SN.GS(key);
    return item > 0 ? BagCfg.ins().getItemName(item) + SN.GS('aux_item_count_not_enough') : SN.GS('shop_attr_vauel_not_enough');
  }
  /** The same for goods that take points and money at once. */
  private mayPayTwice(): boolean {
    // Money is checked before points, and the first shortfall ends the check. At a price of 100
    // gold and some points, a player who lacks both hears about the gold alone.
    const { id, shopId } = this.data;
    const attrType = this.cfg.getAttrType(id);
    const price = this.cfg.getPrice(id);
    if (attrType === AttrType_Gold && !hasGold(price)) return refuse(VipUtil.openGoldNotEnougthTip);
    if (attrType === AttrType_GoldBind && !hasGold(price, AttrType_GoldBind))
      return refuse(() => SN.AMT(SN.GS('goldBind2') + SN.GS('shop_attr_vauel_not_enough')));
    if (this.cfg.getCostScore(id) <= ShopMgr.getMgr(shopId).getAttrValByShopId()) return true;
    return refuse(() => SN.AMT(SN.GS('jifen') + SN.GS('aux_item_count_not_enough')));
  }
}

/**
 * Takes a function so that nothing is shown until a check has failed. The literal `false` lets a
 * check tell the player and return in one statement.
 */
function refuse(tell: () => void): false {
  tell();
  return false;
}
