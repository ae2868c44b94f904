/*
 * Lists the pills for the beasts, and lets the player use one or go on to the shop helper for it.
 * The panel only hands the ids from TianmingCfg to the list. A row receives nothing but its id,
 * reads the bag for itself and sends its own request.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { TianmingCfg } from '../tianming/TianmingCfg';

/** The pills that give the beasts more years. */
export class GetSyDanUI extends PanelUILayer {
  readonly pskinName = 'getSyDanUISkin';
  /**
   * Using a pill and a change in the bag both alter the counts that the rows show, though the list
   * of ids may be the same.
   */
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_TmQishouUseItemReq, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  /**
   * The list is bound to this one collection in initCommon, so refresh replaces the source and
   * leaves the binding alone.
   */
  private readonly pills = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.itemScroller.scrollPolicyH = 'off';
    this.bindList(this.itemScroller, { dp: this.pills, ir: GetSyDanItem_IR, irsn: 'qishou_getSyDan_item' });
  }
  protected override refresh(): void {
    this.pills.source = TianmingCfg.ins().getSyDanAllIds();
  }
}

/** One kind of pill: how many the player has, and what each gives. */
export class GetSyDanItem_IR extends PanelRow<number> {
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare hasNumLabel: Label;
  declare countLabel: Label;
  declare dotImg: Image;
  declare useBtn: Button;

  protected override onUIComplete(): void {
    // The id is read at the tap and not captured here, because the row may be given another pill
    // after it is set up.
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data));
    this.bindTap(this.useBtn, () => this.use());
  }
  override dataChanged(): void {
    const { data: itemId } = this;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    this.itemNameLabel.htmlText = UIUtil.getNameTextFlowByQuality(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
    this.hasNumLabel.text = SN.GS('have') + held + SN.GS('ge');
    this.countLabel.text = String(TianmingCfg.ins().getSyDanCount(itemId));
    UIUtil.initRewardItem1(this.itemComp, itemId, 1);
    show(false, this.itemComp.nameLabel);
    // The dot marks a pill that is held, the same condition under which a tap on the button sends
    // a request.
    show(held > 0, this.dotImg);
  }
  private use(): void {
    // The bag is counted again at the tap. With 0 held no request is sent, and ShopUtil takes over
    // with the same id.
    if (BagMgr.ins().getItemCountByItemId(this.data)) this.requestMsg(Net.NetMsg_TIANMING_TmQishouUseItemReq, { itemId: this.data });
    else ShopUtil.openItemSrcOrBuyUI(this.data);
  }
}
