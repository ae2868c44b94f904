import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';

const EMPTY_QUALITY = 1;

/** An item's icon in the frame of its quality; without an item, an empty frame. */
export function showInSlot({ iconImg, bgImg, baseImg }: ItemCell, itemId: number | undefined): void {
  const quality = itemId ? BagCfg.ins().getItemQuality(itemId) : EMPTY_QUALITY;
  iconImg.source = itemId ? BagCfg.ins().getItemIconUrl(itemId) : '';
  bgImg.source = UIUtil.getQualityImg(quality);
  baseImg.source = UIUtil.getQualityBaseImg(quality);
}
