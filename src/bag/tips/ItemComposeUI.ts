/*
 * Shows how many chips the player holds against how many are needed, and asks the server to
 * compose them. The config for the given type leads from the chip to the composed item, and that
 * number then gives the needed count and the description. Confirming either sends the request and
 * closes the panel, or opens the way to get the missing chips.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { NetMsg_AUX2_compoundNty, NetMsg_BAG_onItemChange } from '../../ids/netMessages';
import type { Button, Label } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import type { ItemCell } from '../../common/item/ItemCell';
import { initBagItem2 } from '../../common/item/uiItemCell';

/** Makes a companion's item from its chips. */
export class ItemComposeUI extends PanelUILayer<{ itemId: number; auxType: number }> {
  readonly pskinName = 'itemComposeUISkin';
  /**
   * The held count on the label depends on the bag, so the panel is drawn again when the bag
   * changes.
   */
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare itemComp: ItemCell;
  declare countLabel: Label;
  declare descLabel: Label;
  declare confirmBtn: Button;
  declare cancelBtn: Button;
  private readonly cfg = Aux2Mgr.ins().getCfg(this.data.auxType);
  /**
   * Has to stay below cfg, because field initialisers run from top to bottom and this one uses it.
   */
  private readonly composeId = this.cfg.getComposeIdByChipId(this.data.itemId);

  static getTipData(itemId: number, auxType: number): { itemId: number; auxType: number } {
    return { itemId, auxType };
  }

  /** How many chips are missing. */
  private get missing(): number {
    // Zero or less means that there are enough: if 50 are needed, holding 20 gives 30 and holding
    // 60 gives -10.
    return this.cfg.getComposeChipNum(this.composeId) - BagMgr.ins().getItemCountByItemId(this.data.itemId);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.confirmBtn, () => this.compose());
  }
  protected override refresh(): void {
    const { itemId } = this.data;
    showHeld(this.countLabel, BagMgr.ins().getItemCountByItemId(itemId), this.cfg.getComposeChipNum(this.composeId));
    this.descLabel.htmlText = this.cfg.getComposeChipDesc(this.composeId);
    initBagItem2(this.itemComp, itemId, BagCfg.ins().getItemQuality(itemId));
  }
  private compose(): void {
    const { itemId, auxType } = this.data;
    // The panel stays open here, so the player can confirm again once more chips have come in.
    if (this.missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, this.missing, SN.GS('frag_is_not_enough'));
    // The item sent is the one to be made and not the chip: chip 1007 in the tests asks for 1013.
    this.requestMsg(NetMsg_AUX2_compoundNty, { auxType, itemId: this.composeId });
    this.close();
  }
}
