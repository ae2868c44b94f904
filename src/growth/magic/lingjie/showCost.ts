import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { draw } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initBagItem2ById } from '../../../common/item/uiItemCell';
import { hexColor, RED_COLOR2 } from '../../../common/uiColors';
import { getQualityColorDCBG } from '../../../common/uiQuality';

const WHITE = hexColor('ffffff');

/** An item with its name on dark ground. */
export function showMaterial(cell: ItemCell, itemId: number): void {
  initBagItem2ById(cell, itemId);
  draw(cell, { name: BagCfg.ins().getItemName(itemId), nameColor: getQualityColorDCBG(BagCfg.ins().getItemQuality(itemId)) });
}
/** Shows an item with what the player has of it, and how many the step takes. */
export function showCost(cell: ItemCell, [itemId, need]: readonly [itemId: number, need: number]): void {
  const have = BagMgr.ins().getItemCountByItemId(itemId);
  cell.visible = need > 0;
  showMaterial(cell, itemId);
  cell.cntLabel.text = `${have}/${need}`;
  cell.cntLabel.textColor = have >= need ? WHITE : RED_COLOR2;
}
