/*
 * Draws one material of a price, its icon from BagCfg and its held count against the cost through
 * showHeld. The bag is read while drawing, so a later change needs another dataChanged.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { showHeld } from '../../../common/growth/showHeld';
import { ItemRenderer } from '../../../platform/ui/ItemRenderer';
import type { Image, Label } from '../../../platform/ui/controls';

/** An item that a step takes. */
export class upgradeMaterialsItem_IR extends ItemRenderer<{ item_id: number; cost: number }> {
  declare costImg: Image;
  declare costLabel: Label;

  override dataChanged(): void {
    const { item_id, cost } = this.data;
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(item_id);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(item_id), cost);
  }
}
