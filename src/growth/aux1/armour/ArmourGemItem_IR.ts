import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import type { BagItem } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_ARMOUR_ArmourGemEquip } from '../../../ids/netMessages';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourMgr } from './ArmourMgr';
import type { GemSite } from './ArmourMsgHdlr';
import { drawGem, fillGemAttrs, gemFc } from './gemViews';

/** A free gem for a site of armour. */
export class ArmourGemItem_IR extends PanelRow<GemSite & { item: BagItem }> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare cntLabel: Label;
  declare nameLabel: Label;
  declare attrLabelList: Parts<Label, 3>;
  declare attrDescLabel: Label;
  declare fcLabel: Label;
  declare equipBtn: Button;
  /** Takes the place of the button that sets a gem, where the site has one already. */
  declare changeBtn: Button;
  /** The stack from which a gem was asked for. It may have been the last one, so a redraw must not offer it again. */
  private asked?: number;

  protected override onUIComplete(): void {
    for (const button of [this.equipBtn, this.changeBtn]) this.bindTap(button, () => this.equip());
  }
  override dataChanged(): void {
    const { auxType, typeId, partType, site, item } = this.data;
    const { itemId } = item;
    drawGem(this, itemId);
    this.nameLabel.text = ArmourGemCfg.ins().getName(itemId);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(ArmourGemCfg.ins().getQuality(itemId));
    fillGemAttrs(this.attrLabelList, itemId);
    this.attrDescLabel.htmlText = ArmourGemCfg.ins().getAttrDesc(itemId);
    this.fcLabel.text = `${SN.GS('fc')}+${gemFc(itemId)}`;
    const taken = ArmourMgr.ins().getMgr(auxType).hasEquipGem(typeId, partType, site);
    this.changeBtn.visible = taken && item.id !== this.asked;
    this.equipBtn.visible = !taken && item.id !== this.asked;
  }
  private equip(): void {
    const { item, ...site } = this.data;
    this.ask(item.id);
    this.requestMsg(NetMsg_ARMOUR_ArmourGemEquip, { ...site, itemId: item.id }, undefined, () => this.ask());
  }
  private ask(id?: number): void {
    this.asked = id;
    this.dataChanged();
  }
}
