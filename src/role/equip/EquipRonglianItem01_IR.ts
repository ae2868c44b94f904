/*
 * Draws one place of the furnace list: the icon and quality pictures of its piece, or the add mark
 * when the place is null.
 */
import { itemSource } from '../../common/item/itemSources';
import { getQualityBaseImg, getQualityImg } from '../../common/uiQuality';
import { type Image, ItemRenderer } from '../../platform/ui/controls';
import type { Equipment } from './EquipmentBag';

/** A place in the furnace, perhaps still free. */
export class EquipRonglianItem01_IR extends ItemRenderer<Equipment | null> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare addImg: Image;

  override dataChanged(): void {
    const piece = this.data;
    this.addImg.visible = !piece;
    this.iconImg.source = piece ? itemSource(piece.equipSrc).icon(piece.itemId) : '';
    // A free place falls back to quality 1, so both quality pictures stay filled.
    this.baseImg.source = getQualityBaseImg(piece?.quality ?? 1);
    this.bgImg.source = getQualityImg(piece?.quality ?? 1);
  }
}
