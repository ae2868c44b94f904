import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { Image, Label } from '../../../platform/ui/controls';
import type { Cost } from './MagicPowerCfg';

/** Shows a price and what the bag holds of it. */
export function showCost(img: Image, label: Label, [itemId, need]: Cost): void {
  img.source = BagCfg.ins().getItemIconUrl(itemId);
  showHeld(label, BagMgr.ins().getItemCountByItemId(itemId), need);
}
