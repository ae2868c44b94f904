/*
 * Fills one row of a shop from its configuration and the player's stock, and opens the dialogs for
 * looking at and buying the goods. New data first sets both prices, which the discount and cost
 * steps then read, and the limit comes last. An entry is either an item, with an item id, or a
 * piece of equipment, without one; name, icon, tip and dialog data all depend on that difference.
 * Subclasses override single steps and leave the order to dataChanged.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { sparkle } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { BagCfg } from '../../common/item/BagCfg';
import { itemSource } from '../../common/item/itemSources';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Panel_AwakeGoldEquipTipUI, Panel_CommonShopItemBuyUI, Panel_EquipTipUI, Panel_ShopItemBuyUI } from '../../ids/panels';
import { Shop_AwakeEquip } from '../../ids/shops';
import type { Button, Group, Image, Label, RectShape } from '../../platform/ui/controls';
import { EquipTipUI } from '../../role/equip/EquipTipUI';
import { GOLD_FRAME, type Goods, isUnlocked, leftOf, pieceOf, pieceSource, priceOf, priceText, showLimit } from './goods';
import type { ShopBaseCfg } from './ShopBaseCfg';
import { COMMON_DIALOG_SHOPS, shopKinds } from './shopKinds';
import { ShopMgr } from './ShopMgr';
import { ShopUtil } from './ShopUtil';

/** One thing on sale in a numbered shop: item or equipment, price, limit, and what still locks it. */
export class CommonShopItem_IR extends PanelRow<Goods> {
  /** By how much the line through the old price is longer than the number: it crosses caption and icon too. */
  static readonly REDLINE_MIN_LENGTH = 67;
  /**
   * These parts are only declared, which emits no field: an ordinary declaration could reset to
   * undefined what a base class has already assigned. Those marked optional may be absent from a
   * skin, so test them before use.
   */
  declare rewardItem: ItemCell;
  declare nameLabel: Label;
  declare limitLabel: Label;
  declare priceGrp: Group;
  declare priceLabel: Label;
  declare costImg: Image;
  declare oldPriceGrp?: Group;
  declare oldPriceLabel: Label;
  declare oldCostImg: Image;
  declare redLine: RectShape;
  declare discountImg?: Image;
  declare discountLabel?: Label;
  declare buyBtn: Button;
  protected price = 0;
  protected oldPrice = 0;

  get id(): number {
    return this.data.id;
  }
  get shopId(): number {
    return this.data.shopId;
  }
  protected get cfg(): ShopBaseCfg {
    return ShopMgr.getCfg(this.shopId);
  }

  protected override onUIComplete(): void {
    // The row has a name label of its own, so the one inside the cell would repeat it.
    this.rewardItem.nameLabel.visible = false;
    this.bindTap(this.rewardItem, () => this.showTip(), false);
    this.bindTap(this.buyBtn, () => this.buy());
  }
  override dataChanged(): void {
    // Both prices must be set before the steps below, or a row that gets new data would show the
    // discount and cost of its previous goods.
    this.price = priceOf(this.data);
    this.oldPrice = this.cfg.getOldPrice(this.id);
    this.refreshItem();
    this.refreshDiscount();
    this.refreshCost();
    this.refreshParticle();
    this.refreshLimit();
  }

  protected refreshItem(): void {
    const itemId = this.cfg.getItemId(this.id);
    // An item id of 0 marks the entry as equipment, which takes its name, quality and icon from
    // another source.
    if (!itemId) return this.refreshPiece(pieceOf(this.data));
    UIUtil.initRewardItem1(this.rewardItem, itemId, this.cfg.getCount(this.id));
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
  }
  private refreshPiece(itemId: number): void {
    const equipSrc = pieceSource(this.shopId);
    const awakened = this.shopId === Shop_AwakeEquip;
    UIUtil.initRewardItem1ByInfo(this.rewardItem, { itemId, equipSrc, quality: awakened ? UIUtil.AWAKEGOLDEQUIP_QUALITY : GOLD_FRAME });
    // Equipment is sold singly, so the cell shows no count.
    this.rewardItem.cntLabel.text = '';
    this.nameLabel.text = itemSource(equipSrc).name(itemId);
    this.nameLabel.textColor = awakened ? UIUtil.getAwakeQualityColorLCBG() : UIUtil.getQualityColorLCBG(GOLD_FRAME);
  }
  protected refreshDiscount(): void {
    // Old 100 and new 80 show the old price and the discount; an old price of 0, or one equal to
    // the new, hides them.
    const cheaper = this.oldPrice > this.price;
    for (const part of [this.oldPriceGrp, this.discountImg, this.discountLabel]) if (part) part.visible = cheaper;
    if (this.discountLabel) this.discountLabel.text = UIUtil.getShopDiscountStr(this.oldPrice, this.price) + SN.GS('zhe');
  }
  protected refreshCost(): void {
    const icon = this.costIcon();
    this.write(this.priceLabel, this.price, this.costImg, icon);
    // A skin without the group for the old price has no use for the parts written below, so the
    // method ends here.
    if (!this.oldPriceGrp) return;
    this.write(this.oldPriceLabel, this.oldPrice, this.oldCostImg, icon);
    // The width is measured after write has set the text. A number 40 wide gets a line of 67 + 40
    // = 107.
    this.redLine.width = CommonShopItem_IR.REDLINE_MIN_LENGTH + this.oldPriceLabel.textWidth;
  }
  private write(label: Label, price: number, img: Image, icon: string): void {
    label.text = priceText(price);
    img.source = icon;
    UIUtil.followLabel(label, img, 3);
  }
  private costIcon(): string {
    const attrType = this.cfg.getAttrType(this.id);
    // A price is paid either in a currency, which has an attribute type, or with an item; type 0
    // selects the icon of that item.
    return attrType ? this.cfg.getAttrTypeImg(attrType) : this.cfg.getItem2IdIconUrl(this.cfg.getItem2Id(this.id));
  }
  protected refreshParticle(): void {
    const particle = this.cfg.getParticle(this.id);
    sparkle(this.rewardItem, particle ? `UI_${particle}` : '');
  }
  protected get isLocked(): boolean {
    // An explicit locked setting wins over showsProgress, even when it is false. A shop without an
    // entry in shopKinds never counts as locked.
    const { locked, showsProgress } = shopKinds[this.shopId] ?? {};
    return !!(locked ?? showsProgress) && !isUnlocked(this.data);
  }
  /** Shows the limit, or in its place what unlocks the goods; then their button is grey. */
  protected refreshLimit(): void {
    // This has to come first, because the lock then overrules the text and the button state set
    // here.
    showLimit(this.limitLabel, this.buyBtn, this.cfg.getLimitCount(this.id), leftOf(this.data));
    if (!this.isLocked) return;
    const text = ShopUtil.getLimitStr(this.shopId);
    UIUtil.setGrey(this.buyBtn, true);
    // A shop without an unlock text still gets the grey button, but its label keeps the limit.
    if (!text) return;
    this.limitLabel.text = SN.GS(text).replace('NUM', String(this.cfg.getCondCount(this.id)));
    this.limitLabel.textColor = UIUtil.RED_COLOR1;
  }

  protected showTip(): void {
    const itemId = this.cfg.getItemId(this.id);
    const piece = pieceOf(this.data);
    if (itemId) UIUtil.loadCommonItemTip(itemId);
    else if (this.shopId === Shop_AwakeEquip) openPanel(Panel_AwakeGoldEquipTipUI, { itemId: piece });
    else openPanel(Panel_EquipTipUI, { equipment: EquipTipUI.genTipData(piece, UIUtil.GOLDEQUIP_QUALITY) });
  }
  protected buy(): void {
    // Only a remainder of exactly 0 stops the purchase here.
    if (leftOf(this.data) === 0) return SN.AMTK('shop_lave_count_not_enough');
    const itemId = this.cfg.getItemId(this.id);
    // The spread makes a new object, so the extra fields do not end up in the row's own data. For
    // equipment itemId is 0 and equipId names the piece.
    if (COMMON_DIALOG_SHOPS.has(this.shopId)) openPanel(Panel_CommonShopItemBuyUI, { ...this.data, itemId });
    else openPanel(Panel_ShopItemBuyUI, { ...this.data, itemId, equipId: pieceOf(this.data) });
  }
}
