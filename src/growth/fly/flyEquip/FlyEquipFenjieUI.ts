/*
 * Lists the fly equipment that is held but not worn, and asks the server to take apart one piece
 * or all of them. The panel filters the pieces of `EquipMgr` by what `FlyEquipMgr` says is worn,
 * and passes the rest to the list through one shared collection. Each row then draws its own piece
 * from the config. A tap removes nothing here: the list changes when a message in `redrawsOn`
 * causes a redraw.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Skip_FlyEquipSrc } from '../../../ids/skips';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { EquipMgr } from '../../../role/equip/EquipMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMgr } from './FlyEquipMgr';

/** A spare piece, and what it yields. */
export class FlyEquipFenjieItem_IR extends PanelRow<Equipment> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare fragLabel: Label;
  declare fenjieBtn: Button;

  protected override onUIComplete(): void {
    // The id is read at the tap, so a row that was given another piece sends the one it shows now.
    // A second tap before the answer sends nothing.
    this.bindTap(this.fenjieBtn, () => this.requestOnce(Net.NetMsg_EQUIP_FlyEquipRecover, { id: this.data.id }));
    UIUtil.addFlyEquipMcToGrp(this.itemComp);
  }
  override dataChanged(): void {
    const { itemId } = this.data;
    const cfg = FlyEquipCfg.ins();
    // The level has its own colour through a font tag, so this must go to `htmlText`: plain `text`
    // would show the tag.
    this.nameLabel.htmlText = `${cfg.getEquipmentName(itemId)}<font color='#eb8a00'> Lv.${cfg.getEquipmentLv(itemId)}</font>`;
    UIUtil.initFlyEquipItem(this.itemComp, itemId);
    this.fragLabel.text = String(cfg.getEquipmentFrag(itemId));
  }
}

/** Takes spare fly equipment apart, for what raises the worn one. */
export class FlyEquipFenjieUI extends PanelUILayer {
  readonly pskinName = 'flyEquipFenjieUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_EQUIP_FlyEquipRecover,
    Net.NetMsg_EQUIPMENT_onEquipmentDelete,
    Net.NetMsg_EQUIPMENT_onEquipmentCreate,
  ];
  declare bgComp?: BgComp;
  declare itemCntLabel: Label;
  declare sourceLabel1: Label;
  declare sourceLabel2: Label;
  declare equipScroller: Scroller;
  declare fenjieAllBtn: Button;
  /**
   * Bound to the list once in `initCommon`; `refresh` replaces only its `source`, so the binding
   * stays valid.
   */
  private readonly spare = new ArrayCollection<Equipment>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.equipScroller, { dp: this.spare, ir: FlyEquipFenjieItem_IR, irsn: 'flyequip_fenjieitem' });
    this.bindTap(this.fenjieAllBtn, () => this.requestOnce(Net.NetMsg_EQUIP_FlyEquipRecover, { isAll: true }), false);
    this.bindLink(this.sourceLabel1, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_FlyEquipSrc), false);
    this.bindLink(this.sourceLabel2, () => ShopUtil.openItemSrcOrBuyUI(FlyEquipCfg.ins().getUpgradeItemId()), false);
  }
  protected override regNetMsgHdlrs(): void {
    // A changed item count touches only the label, so the list is not rebuilt for it.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshCount());
  }
  protected override refresh(): void {
    this.refreshCount();
    // Compares the ids of pieces, not of items: a second piece with the same `itemId` as a worn
    // one is still listed.
    this.spare.source = EquipMgr.ins()
      .getAllFlyEquip()
      .filter(({ id }) => !FlyEquipMgr.ins().isFlyEquipedById(id));
  }
  private refreshCount(): void {
    this.itemCntLabel.text = String(BagMgr.ins().getItemCountByItemId(FlyEquipCfg.ins().getUpgradeItemId()));
  }
}
