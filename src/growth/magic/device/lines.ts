import { canRaise, isCovered, type Line, type Price } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { PLAIN_QUALITIES } from './values';

const mgr = () => MagicDeviceMgr.ins();
const cfg = () => MagicDeviceCfg.ins();
const wornOn = (part: number) => mgr().getItemById(mgr().getLibsByPart(part)?.id ?? 0);

/** The levels of the parts, by part. */
export const slotLine: Line = {
  lv: (part) => mgr().getSlot(part).lv,
  top: () => cfg().getMaxLv(),
  price: (part) => [cfg().getCostByLv(mgr().getSlot(part).lv)],
};
/** The stars of what the parts wear, by part. */
export const starLine: Line = {
  lv: (part) => wornOn(part)?.lv ?? 0,
  top: (part) => cfg().getMaxStarLv(wornOn(part)?.quality ?? 0, part),
  price: (part) => {
    const { quality = 0, lv = 0 } = wornOn(part) ?? {};
    return cfg().getUpgradeStarCost(quality, lv, part);
  },
};

/** Panels and badges ask these. */
export const canUpgradeSlot = (part: number): boolean => !!wornOn(part) && canRaise(slotLine, part);
export const canUpStar = (part: number): boolean => !!wornOn(part) && canRaise(starLine, part);
export const buildPrice = (): Price => [0, 1].map((index) => [cfg().getMdBuildCostItemIdByIndex(index), cfg().getMdBuildCostItemCountByIndex(index)]);
export const canBuild = (): boolean => isCovered(buildPrice());
/** What a resolve of these qualities takes. */
export const resolvable = (qualities: readonly number[]): number[] =>
  qualities.flatMap((quality) => mgr().getBagIdsByQuality(quality)).filter((id) => !mgr().getEquipIsLock(id));
export const canResolve = (): boolean => resolvable(PLAIN_QUALITIES).length > 0;

/** Whether the bag holds it all. Otherwise the player sees where the first missing item comes from. */
export function settle(price: Price): boolean {
  const missing = price.map(([itemId, need]): [number, number] => [itemId, need - BagMgr.ins().getItemCountByItemId(itemId)]);
  const short = missing.find(([, count]) => count > 0);
  if (short) ShopUtil.openItemSrcOrBuyUI(...short);
  return isCovered(price);
}
