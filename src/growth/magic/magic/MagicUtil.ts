import { BagCfg } from '../../../common/item/BagCfg';
import { isMagicRingItem } from '../../../common/item/itemTypes';
import * as UIUtil from '../../../common/UIUtil';

/** Of ring qualities, letter by letter. */
const COLOURFUL = [3, 1, 6, 4, 5, 7, 2];

/** pending: all but the names */
export class MagicUtil {
  /** Markup of a ring's name, or of an item's when its id says that it is none of a ring. */
  static getNameTextFlow(name: string, quality: number, itemId?: number): string {
    const cfg = BagCfg.ins();
    if (itemId && !isMagicRingItem(cfg.getItemType(itemId))) return UIUtil.fontTag(cfg.getItemQualityColorLCBGStr(itemId), name);
    if (quality >= 1 && quality <= 6) return UIUtil.fontTag(UIUtil.getMagicRingQualityColor2Str(quality), name);
    const colour = (at: number): string => UIUtil.getMagicRingQualityColor2Str(COLOURFUL[at % COLOURFUL.length]);
    return Array.from(name, (letter, at) => UIUtil.fontTag(colour(at), letter)).join('');
  }
}
