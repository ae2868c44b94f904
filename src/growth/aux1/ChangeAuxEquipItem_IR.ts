import { BagEquipItem_IR } from '../../bag/BagEquipItem_IR';
import { openPanel } from '../../common/openPanel';
import { Panel_AuxEquipTipUI } from '../../ids/panels';
import type { Image } from '../../platform/ui/controls';
import { AuxEquipTipUI, Tip_Look } from './AuxEquipTipUI';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';

/** A piece of a growth line's equipment in a list; a tap tells of it. */
export class ChangeAuxEquipItem_IR extends BagEquipItem_IR {
  declare colorImg: Image;

  protected override openTip(): void {
    openPanel(Panel_AuxEquipTipUI, { equipment: AuxEquipTipUI.genTipDataOf(this.data.equipment, Tip_Look) });
  }
  override dataChanged(): void {
    super.dataChanged();
    this.colorImg.visible = AuxEquipUpUtil.isColor(this.data.equipment);
  }
}
