/*
 * Lists spare equipment and trades it in for the currency of a shop. The dialog fills its list
 * from the pieces of its shop and creates the rows, and each row sends the request for its own
 * piece. A row changes nothing on screen itself: the dialog listens for the messages that follow
 * and rebuilds balance and list. Subclasses supply the shop number to both the dialog and the row,
 * and the two must agree.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import type { ItemCell } from '../../common/item/ItemCell';
import { itemSource } from '../../common/item/itemSources';
import { sortBy } from '../../common/lists/sortBy';
import * as UIUtil from '../../common/UIUtil';
import {
  NetMsg_BAG_onItemChange,
  NetMsg_EQUIPMENT_onEquipmentDelete,
  NetMsg_SHOP_AwakeGodEquipDecompose,
  NetMsg_SHOP_onGoldEquipRecover,
} from '../../ids/netMessages';
import { Shop_AwakeEquip } from '../../ids/shops';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import type { Equipment } from '../../role/equip/EquipmentBag';
import { GOLD_FRAME, pieceSource } from './goods';
import { piecesOf } from './pieces';
import { ShopMgr } from './ShopMgr';
import { ShopUtil } from './ShopUtil';

/** A piece that the player can trade in, and what it yields. */
export abstract class EquipFenjieRow extends PanelRow<Equipment> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare fragImg: Image;
  declare fragLabel: Label;
  declare fenjieBtn: Button;
  protected abstract readonly shopId: number;

  protected override onUIComplete(): void {
    this.bindTap(this.fenjieBtn, () => this.tradeIn());
  }
  private tradeIn(): void {
    // The row picks the message by its shop, while the dialog listens for the one in its request
    // field. A subclass for another shop has to keep both in step.
    const request = this.shopId === Shop_AwakeEquip ? NetMsg_SHOP_AwakeGodEquipDecompose : NetMsg_SHOP_onGoldEquipRecover;
    // This is the id of the single piece that the player owns; itemId, used for name and level,
    // can be the same for several pieces.
    this.requestOnce(request, { id: this.data.id });
  }
  override dataChanged(): void {
    const { itemId } = this.data;
    const equipSrc = pieceSource(this.shopId);
    const pieces = piecesOf(this.shopId);
    const quality = this.shopId === Shop_AwakeEquip ? UIUtil.AWAKEGOLDEQUIP_QUALITY : GOLD_FRAME;
    UIUtil.initRewardItem1ByInfo(this.itemComp, { itemId, equipSrc, quality });
    // The row writes the name beside the cell, and a single piece needs no count.
    this.itemComp.nameLabel.visible = this.itemComp.cntLabel.visible = false;
    this.nameLabel.text = `${itemSource(equipSrc).name(itemId)} Lv.${pieces.lv(itemId)}`;
    this.fragImg.source = tokenIcon(this.shopId);
    this.fragLabel.text = String(pieces.frag(itemId));
  }
}

/** Where equipment that nobody wears turns into the currency of its shop. */
export abstract class EquipFenjieUI extends PanelUILayer {
  declare bgComp?: BgComp;
  declare tokenImg: Image;
  declare tokenLabel: Label;
  declare itemScroller: Scroller;
  /** There is nothing to trade in. */
  declare emptyLabel?: Label;
  /**
   * Has to be the same shop as that of the row class: the dialog chooses the pieces by it, and the
   * row their names, icons and yields.
   */
  protected abstract readonly shopId: number;
  protected abstract readonly row: new () => EquipFenjieRow;
  protected readonly request: number = NetMsg_SHOP_onGoldEquipRecover;
  private readonly pieces = new ArrayCollection<Equipment>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.tokenImg.source = tokenIcon(this.shopId);
    this.bindList(this.itemScroller, { dp: this.pieces, ir: this.row, irsn: 'equipShopFenjie_item' });
  }
  protected override refresh(): void {
    // Both functions are taken off their object and called without it, so whatever piecesOf
    // returns must not rely on "this" in them.
    const { lv, spare } = piecesOf(this.shopId);
    this.tokenLabel.text = String(ShopMgr.getMgr(this.shopId).getAttrValByShopId());
    // The contents are replaced inside the one collection that the list was bound to, so the
    // binding made in initCommon stays valid.
    this.pieces.replaceAll(sortBy(spare(), ({ itemId }) => lv(itemId)));
    if (this.emptyLabel) this.emptyLabel.visible = this.pieces.length === 0;
  }
  protected override regNetMsgHdlrs(): void {
    // Besides the reply to a trade, a deleted piece or a change in the bag can alter the list or
    // the balance, so each of them leads to a full refresh.
    for (const id of [this.request, NetMsg_EQUIPMENT_onEquipmentDelete, NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.refresh());
  }
}
/**
 * Standing below the classes does no harm, since they call it only from methods that run once the
 * module has loaded.
 */
const tokenIcon = (shopId: number): string => ShopMgr.getCfg(shopId).getAttrTypeImg(ShopUtil.getAttrTypeByShopId(shopId));
