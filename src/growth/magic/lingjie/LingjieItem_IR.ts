/*
 * Draws one cell of a material list: the item, how many the player holds, and the mark of
 * selection. The count is read from BagMgr while drawing, so it stays as it was until dataChanged
 * runs again.
 */
import { BagMgr } from '../../../common/item/BagMgr';
import { draw, show } from '../../../common/item/cellParts';
import { initBagItem2ById } from '../../../common/item/uiItemCell';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';

export interface Material {
  itemId: number;
  sel: boolean;
}

/** A material for rings that can be composed. */
export class LingjieItem_IR extends ItemRenderer<Material> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare cntLabel: Label;
  declare selImg: Image;

  override dataChanged(): void {
    const { itemId, sel } = this.data;
    initBagItem2ById(this, itemId);
    draw(this, { count: BagMgr.ins().getItemCountByItemId(itemId) });
    show(sel, this.selImg);
  }
}
