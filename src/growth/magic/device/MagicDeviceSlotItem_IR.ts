/*
 * Draws one entry of a strip: the cell of the part, the mark of the selection and the dot. The
 * star variant differs in nothing but the kind of dot it asks for.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { type Image, ItemRenderer } from '../../../platform/ui/controls';
import { showPartCell } from './deviceCells';
import { Dot_DeviceSlot, Dot_DeviceStar } from './dotKinds';

export interface StripItem {
  /**
   * A part for the two renderers below, as it goes to showPartCell and to the dot lookup.
   */
  id: number;
  sel: boolean;
}

/** A part to choose, with what it wears. */
export class MagicDeviceSlotItem_IR extends ItemRenderer<StripItem> {
  declare selectImg: Image;
  declare dotImg: Image;
  declare equipComp: ItemCell;
  protected readonly dotKind: number = Dot_DeviceSlot;

  override dataChanged(): void {
    const { id, sel } = this.data;
    showPartCell(this.equipComp, id);
    show(sel, this.selectImg);
    show(DotUtil.isMagicDeviceDotActive(id, this.dotKind), this.dotImg);
  }
}
/** The same for the stars of what it wears. */
export class MagicDeviceStarItem_IR extends MagicDeviceSlotItem_IR {
  /**
   * Set after the base constructor is done, so dotKind must not be read during construction.
   */
  protected override readonly dotKind = Dot_DeviceStar;
}
