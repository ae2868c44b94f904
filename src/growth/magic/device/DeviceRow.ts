import { PanelRow } from '../../../app/PanelRow';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { Button, Label } from '../../../platform/ui/controls';
import { type DeviceParts, openDeviceTip, showDevice } from './deviceCells';

/** A spare device by its id, with a button that chooses it; its icon tells more. */
export abstract class DeviceRow extends PanelRow<number> implements DeviceParts {
  declare equipComp: ItemCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attrLenLabel: Label;
  declare dressBtn: Button;

  protected abstract choose(): void;

  protected override onUIComplete(): void {
    this.bindTap(this.dressBtn, () => this.choose());
    this.bindTap(this.equipComp.iconImg, () => openDeviceTip(this.data));
  }
  override dataChanged(): void {
    showDevice(this, this.data);
  }
}
