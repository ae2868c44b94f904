/*
 * Shows one recipe in one of two directions and sends the request to carry it out. The row data
 * holds the recipe id and the direction, and the used and gained items are derived from these two
 * whenever they are needed. If the player holds enough, the button of that direction appears with
 * a badge; otherwise a label that leads to the source of the item takes its place.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_SHENGQI_ShengqiHandler } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { canCompose } from './lines';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiUtil } from './ShengqiUtil';
import { Compose_Make } from './steps';

/** The item of an artifact, to be made from its fragments or taken apart into them. */
export class ShengqiComposeItem_IR extends PanelRow<{ id: number; type: number }> {
  /** The item that is used up; the second cell has what comes of it. */
  declare itemComp1: ItemCell;
  declare itemComp2: ItemCell;
  declare costLabel: Label;
  declare gainLabel: Label;
  declare composeBtn: Button;
  declare decomposeBtn: Button;
  declare dotImg: Image;
  declare srcLabel: Label;

  private get makes(): boolean {
    return this.data.type === Compose_Make;
  }
  private get usedId(): number {
    return ShengqiUtil.getComposeItemId(this.data.id, this.data.type);
  }
  /**
   * The recipe id doubles as the id of the item that is made, so making yields data.id itself,
   * while taking apart yields the fragment from the table.
   */
  private get gainedId(): number {
    return this.makes ? this.data.id : ShengqiCfg.ins().getShengqiComposeItemId(this.data.id);
  }
  /**
   * The handlers look up the ids when tapped, not when bound, so they stay right after the row is
   * given other data.
   */
  protected override onUIComplete(): void {
    this.itemComp1.iconImg.aett(() => UIUtil.loadCommonItemTip(this.usedId));
    this.itemComp2.iconImg.aett(() => UIUtil.loadCommonItemTip(this.gainedId));
    // Both buttons send the same message; the type in the row data tells the two directions apart.
    for (const button of [this.composeBtn, this.decomposeBtn])
      this.bindTap(button, () => this.requestOnce(NetMsg_SHENGQI_ShengqiHandler, { shengqiId: this.data.id, type: this.data.type }));
    this.bindTap(this.srcLabel, () => this.openSource(), false);
  }
  override dataChanged(): void {
    const { id, type } = this.data;
    const enough = canCompose(id, type);
    const { makes } = this;
    const source = ShengqiCfg.ins().getShengqiComposeItemSrc(id);
    UIUtil.initRewardItem1(this.itemComp1, this.usedId, 1, true);
    UIUtil.initRewardItem1(this.itemComp2, this.gainedId, 1, true);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(this.usedId), ShengqiUtil.getComposeItemCost(id, type));
    // Making yields one item. Taking apart yields the configured count, so a recipe that gives
    // back 8 shows ×8.
    this.gainLabel.text = `×${makes ? 1 : ShengqiCfg.ins().getShengqiDecomposeItemCount(id)}`;
    // At most one of the two buttons is visible, and neither while items are short.
    show(enough && makes, this.composeBtn);
    show(enough && !makes, this.decomposeBtn);
    show(enough, this.dotImg);
    show(!enough, this.srcLabel);
    this.srcLabel.text = SysFuncSkipCfg.ins().getSysDesc(source);
    // The underline marks a source that can be jumped to.
    this.srcLabel.underline = SysFuncSkipCfg.ins().getIsSkip(source) !== 0;
  }
  private openSource(): void {
    SysFuncSkipUtil.skipBySource(ShengqiCfg.ins().getShengqiComposeItemSrc(this.data.id), this.usedId);
  }
}
