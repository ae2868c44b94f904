/*
 * Draws one entry of a device strip: the cell for the entry's id, and a mark that is shown while
 * the entry is the selected one.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { type Image, ItemRenderer } from '../../../platform/ui/controls';
import { showDeviceCell } from './deviceCells';
import type { StripItem } from './MagicDeviceSlotItem_IR';

/** A worn device to choose. */
export class MagicDeviceEnchantItem_IR extends ItemRenderer<StripItem> {
  declare selectImg: Image;
  declare dotImg: Image;
  declare equipComp: ItemCell;

  override dataChanged(): void {
    showDeviceCell(this.equipComp, this.data.id);
    show(this.data.sel, this.selectImg);
    // Entries of this kind have no dot, so it is hidden at each redraw.
    show(false, this.dotImg);
  }
}
