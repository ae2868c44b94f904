/*
 * Helpers of the fishery without state: the markup of a log line, the fish in the bag, and a fight
 * type made of several numbers.
 */
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { fontTag } from '../../common/uiRichText';
import { escapeText } from '../../platform/text/markup';
import { KuafuFisheryCfg } from './KuafuFisheryCfg';

export class KuafuFisheryUtil {
  /** A line of the log, as markup: who took which fish. */
  static logFormat(name: string, itemId: number): string {
    const fish = fontTag(BagCfg.ins().getItemQualityColorLCBGStr(itemId), BagCfg.ins().getItemName(itemId));
    const texts: Record<string, string> = { PARAM: fontTag('0b9f00', escapeText(name)), FISH: fish };
    // One pass fills both places, so a player called FISH is not replaced in turn.
    return SN.GS('kuafu_fishery_log').replace(/PARAM|FISH/g, (part) => texts[part]);
  }
  /** The fish in the bag, each by itself. */
  static getBagFishList(): number[] {
    const held = KuafuFisheryCfg.ins()
      .getAllFishItemIds()
      .flatMap((itemId) => BagMgr.ins().getItemListByItemId(itemId));
    // A stack of 2 becomes two entries, since the creel shows one row for one fish.
    return held.flatMap(({ itemId, count }) => Array.from({ length: count }, () => itemId));
  }
  static calcFisheryFightType(base: number, second = 0, third = 0): number {
    // `(35, 1, 2)` gives 210035. `second` must stay below 10, or it runs into the digits of
    // `third`.
    return base + 10_000 * second + 100_000 * third;
  }
}
