import { openPanel } from '../../common/openPanel';
import { show } from '../../common/item/cellParts';
import type { ItemParts } from '../../common/item/records';
import { CommonRewardItem1_IR } from '../../common/item/rewardCells';
import { initRewardAuxItem1 } from '../../common/item/uiAuxCell';
import { AuxEquipTipUI } from '../../growth/aux1/AuxEquipTipUI';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { Panel_AuxEquipTipUI } from '../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';

/** An item that a stage brings. */
export class TeamFubenRewardItem_IR extends CommonRewardItem1_IR {}

/** A piece of a growth line: [aux type, piece, quality]. */
export class TeamFubenRewardAuxItem_IR extends ItemRenderer<readonly number[]> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel?: Label;
  declare stageLabel: Label;

  protected override onUIComplete(): void {
    this.iconImg.aett(() => this.showTip());
  }
  override dataChanged(): void {
    const [auxType, equipId, quality] = this.data;
    initRewardAuxItem1(this, auxType, equipId, quality);
    show(false, this.nameLabel, this.cntLabel);
  }
  private showTip(): void {
    const [auxType, equipId, quality] = this.data;
    const stage = AuxMgr.ins().getCfg(auxType).getEquipmentStage(equipId);
    openPanel(Panel_AuxEquipTipUI, { equipment: AuxEquipTipUI.genTipData(equipId, quality, stage, 0, auxType) });
  }
}
