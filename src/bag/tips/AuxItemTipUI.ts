/*
 * Shows an item's name, icon, description and source, and beside them a figure wearing what the
 * item unlocks. The item number is the one input: look turns it into a slot and an id, and
 * showFigure dresses a new figure with that pair. All of it happens once, in initCommon.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { FlyHuashenCfg } from '../../growth/fly/huashen/FlyHuashenCfg';
import { AuxType_fashion, AuxType_jingling, AuxType_mount } from '../../ids/auxTypes';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { McCompGrp } from '../../common/McCompGrp';
import { Look_Huashen } from '../../common/model/lookKeys';
import type { Looks } from '../../common/roleLooks';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { describeItemInTip, showItemInTip } from './tipParts';

/** An item that gives the role a new companion or look, and what that looks like. */
export class AuxItemTipUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'auxItemTipUISkin';
  declare frmImg: Image;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countGrp: Group;
  declare descLabel: Label;
  declare lineImg: Image;
  declare descLabel2: Label;
  declare descLabel3: Label;
  declare mcGrp: Group;

  static getTipData(itemId: number): { itemId: number } {
    return { itemId };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.countGrp.visible = false;
    showItemInTip(this, this.data.itemId);
    describeItemInTip(this, this.data.itemId);
    this.showFigure(...this.look());
  }
  private look(): [slot: number, id: number] {
    const { itemId } = this.data;
    // This is asked first, because a hit here takes its slot from Look_Huashen and not from the
    // item table. A result of 0 or undefined falls through to the table.
    const huashenId = FlyHuashenCfg.ins().getHuashenIdByActiveItemId(itemId);
    if (huashenId) return [Look_Huashen, huashenId];
    return [BagCfg.ins().getAuxActItemFirstType(itemId), BagCfg.ins().getAuxActItemAuxId(itemId)];
  }
  private showFigure(slot: number, id: number): void {
    const figure = new McCompGrp(RoleMgr.ins().getProfession(), true);
    figure.standIn(this.mcGrp);
    figure.setLarge(slot === AuxType_jingling);
    const looks: Looks = { [slot]: id };
    // A fashion is drawn together with a mount, whose skin number comes from the mount manager.
    // For another slot the looks hold that single entry, such as { [slot]: id }.
    if (slot === AuxType_fashion) looks[AuxType_mount] = AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId();
    figure.refresh(looks);
  }
}
