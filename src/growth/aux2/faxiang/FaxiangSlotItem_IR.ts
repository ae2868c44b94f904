/*
 * Draws one battle slot in one of three states: locked with its price, open and empty with an add
 * button, or filled with a faxiang and its skill text. The add and battle buttons both open the
 * selection panel for this slot, so filling and replacing are one path. Opening a locked slot
 * checks the item count first and leads to the source or purchase of the item when there are too
 * few.
 */
import { PanelRow } from '../../../app/PanelRow';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { NetMsg_AUX2_FaxiangZhanweiOpen } from '../../../ids/netMessages';
import { Panel_FaxiangBattleSelUI } from '../../../ids/panels';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Aux2Mgr } from '../Aux2Mgr';
import type { FaxiangItem_IR } from './FaxiangItem_IR';
import { FaxiangUtil } from './FaxiangUtil';

/** Items that open one slot. */
const PRICE = 1;

export interface FaxiangSlot {
  /** From 1. */
  index: number;
  /** Who stands in it, 0 for nobody. */
  typeId: number;
  isOpen: boolean;
}

/** One slot: who stands in it and what that one does, or what it takes to open it. */
export class FaxiangSlotItem_IR extends PanelRow<FaxiangSlot> {
  declare slotImg: Image;
  declare faxiangComp: FaxiangItem_IR;
  declare addBtn: Button;
  declare descLabel: Label;
  declare battleBtn: Button;
  declare lockGrp: Group;
  declare costNameLabel: Label;
  declare costLabel: Label;
  declare openBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // The index is read at the moment of the tap, so the binding made once here stays right when
    // the row gets other data.
    for (const button of [this.addBtn, this.battleBtn]) this.bindTap(button, () => openPanel(Panel_FaxiangBattleSelUI, { index: this.data.index }));
    this.bindTap(this.openBtn, () => this.open());
  }
  override dataChanged(): void {
    const { index, typeId, isOpen } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_faxiang);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
    const itemId = mgr.getActiveZhanweiItemId();
    // The image helper counts from 0, the slot from 1.
    this.slotImg.source = FaxiangUtil.battleIdx2ImgUrl(index - 1);
    show(!isOpen, this.lockGrp);
    show(isOpen && !typeId, this.addBtn);
    show(typeId > 0, this.faxiangComp, this.battleBtn, this.descLabel);
    this.costNameLabel.text = BagCfg.ins().getItemName(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), PRICE);
    // The rest needs a real faxiang; typeId 0 would mean looking up a skill and a colour for
    // nobody.
    if (!typeId) return;
    this.faxiangComp.showPlain(typeId);
    this.descLabel.htmlText = cfg.getActSkillDescByStarLv(cfg.getActSkillId(typeId), mgr.getStarLv(typeId));
  }
  private open(): void {
    const itemId = Aux2Mgr.ins().getMgr(AuxType_faxiang).getActiveZhanweiItemId();
    // How many items are lacking: with none held, 1 - 0 = 1 and the request isn't sent; with one
    // or more held the result is 0 or less and the slot is requested.
    const missing = PRICE - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    this.requestOnce(NetMsg_AUX2_FaxiangZhanweiOpen, { index: this.data.index });
  }
}
