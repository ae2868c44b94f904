/*
 * Fills the controls that show the price of the next star from an item id, an amount and the bag.
 * It draws once and does not follow the bag, so the panel has to call it again when the count
 * changes.
 */
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import type { Label } from '../../platform/ui/controls';

/** The item that the next star takes: its name, how many, and how many the bag has. */
interface StarItemParts {
  starItemComp: ItemCell;
  starItemNameLabel: Label;
  starCostLabel: Label;
  starHeldLabel: Label;
}
export function showStarItem(parts: StarItemParts, [itemId, need]: readonly [itemId: number, need: number], quality: number): void {
  const held = BagMgr.ins().getItemCountByItemId(itemId);
  UIUtil.initBagItem2ById(parts.starItemComp, itemId);
  parts.starItemNameLabel.text = BagCfg.ins().getItemName(itemId);
  // The colour follows the quality that the caller passes, which is not looked up from the item.
  parts.starItemNameLabel.textColor = UIUtil.getQualityColorLCBG(quality);
  parts.starCostLabel.text = `*${need}`;
  parts.starHeldLabel.text = String(held);
  // Both numbers share one colour; need 5 and held 5 is already green.
  parts.starCostLabel.textColor = parts.starHeldLabel.textColor = held >= need ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
}
