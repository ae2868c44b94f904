/*
 * Draws a row for one spare piece and asks the server to take it apart. Part and yield are worked
 * out from `data` at each access, so they follow the row when it is given another piece. A tap on
 * the button opens a confirmation, and the request goes out from its confirm function.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import type { ItemCell } from '../../../common/item/ItemCell';
import { confirm } from '../../../common/tip/confirm';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_GODEQUIP_onGodEquipRecover } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { GodEquipCfg } from './GodEquipCfg';
import { pieceName } from './godEquipTexts';

/** A spare piece, which is always fresh, and what it yields. */
export class GodEquipFenjieItem_IR extends PanelRow<Equipment> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare fragLabel: Label;
  declare buyBtn: Button;

  private get part(): number {
    return GodEquipCfg.ins().getType(this.data.itemId);
  }
  private get frag(): number {
    // The yield is read at the first level of the part, the same level that the row shows.
    return GodEquipCfg.ins().getFenjieGodFrag(this.part, GodEquipCfg.ins().getMinLv(this.part));
  }
  protected override onUIComplete(): void {
    this.bindTap(this.buyBtn, () => this.takeApart());
  }
  override dataChanged(): void {
    const lv = GodEquipCfg.ins().getMinLv(this.part);
    // The level has a colour of its own inside the name, which is why this is set as htmlText.
    this.nameLabel.htmlText = `${pieceName(this.part, lv)}${UIUtil.fontTag('eb8a00', ` Lv.${lv}`)}`;
    this.itemComp.cntLabel.text = '';
    UIUtil.initGodEquipItem(this.itemComp, this.part, lv);
    UIUtil.addGodEquipParticleToGrp(this.itemComp);
    this.fragLabel.text = String(this.frag);
  }
  private takeApart(): void {
    const { id: equipId } = this.data; // by the answer the row may show another piece
    // `replace` with a plain string changes the first NUM alone, so the text should hold it once.
    const msg = SN.GS('godequip_fenjie_tip').replace('NUM', String(this.frag));
    confirm({ msg, confirmFunc: () => this.requestOnce(NetMsg_GODEQUIP_onGodEquipRecover, { equipId }) });
  }
}
