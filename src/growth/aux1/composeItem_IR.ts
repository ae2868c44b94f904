import { PanelRow } from '../../app/PanelRow';
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_tianxian } from '../../ids/auxTypes';
import { NetMsg_AUX2_compoundNty } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { canCompose, chipsOf } from './composing';

/** Something that chips can become: with enough of them a button makes it, else a link leads to more. */
export class composeItem_IR extends PanelRow<{ id: number; auxType: number }> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countLabel: Label;
  declare composeBtn: Button;
  declare dotImg: Image;
  declare srcLabel: Label;
  private srcText = '';

  private get source(): number {
    return Aux2Mgr.ins().getCfg(this.data.auxType).getComposeChipSrc(this.data.id);
  }
  protected override onUIComplete(): void {
    this.srcText = this.srcLabel.text;
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.id));
    this.bindTap(this.composeBtn, () => this.compose());
    this.bindTap(this.srcLabel, () => this.openSource(), false);
  }
  override dataChanged(): void {
    const { id, auxType } = this.data;
    const { need, have } = chipsOf(auxType, id);
    const enough = canCompose(auxType, id);
    UIUtil.initBagItem2ById(this.itemComp, id);
    this.nameLabel.text = BagCfg.ins().getItemName(id);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(id));
    showHeld(this.countLabel, have, need);
    this.composeBtn.visible = this.dotImg.visible = enough;
    this.srcLabel.visible = !enough;
    this.refreshSource();
  }
  /** Only the tianxian name the place; the link of the others keeps its words. */
  private refreshSource(): void {
    const named = this.data.auxType === AuxType_tianxian;
    this.srcLabel.text = named ? SysFuncSkipCfg.ins().getSysDesc(this.source) : this.srcText;
    this.srcLabel.underline = !named || SysFuncSkipCfg.ins().getIsSkip(this.source) !== 0;
  }

  private openSource(): void {
    const cfg = SysFuncSkipCfg.ins();
    if (!cfg.getIsSkip(this.source)) return;
    SysFuncSkipUtil.sysFuncSkipToUILayer(cfg.getType(this.source), chipsOf(this.data.auxType, this.data.id).chipId);
  }
  private compose(): void {
    const { id: itemId, auxType } = this.data;
    this.requestMsg(NetMsg_AUX2_compoundNty, { auxType, itemId });
  }
}
