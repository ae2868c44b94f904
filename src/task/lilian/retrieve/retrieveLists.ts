import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { LilianGuanzhiCfg } from '../LilianGuanzhiCfg';
import { LilianGuanzhiMgr } from '../LilianGuanzhiMgr';
import { LilianRetrieveCfg } from './LilianRetrieveCfg';
import { LilianRetrieveMgr } from './LilianRetrieveMgr';

/** A cost type beside the currencies: gold for each missed practice point. */
export const Cost_Practice = 1;

export interface SrcEntry {
  id: number;
  /** How many times can be bought back. */
  count: number;
  /** The currency, an attribute type. */
  type: number;
}
/** How many times of an activity were missed. */
export const missedTimes = (activityId: number): number =>
  Math.max(LilianGuanzhiCfg.ins().getHuodongRewardTimesLimit(activityId) - LilianGuanzhiMgr.ins().getFindBackActiveCount(activityId), 0);
export const missedPoints = (activityId: number): number => missedTimes(activityId) * LilianGuanzhiCfg.ins().getHuodongExp(activityId);
/** Gold for so many practice points; nothing while no table tells it. */
export function practiceCost(points: number): number | undefined {
  const each = GlobalUtil.ins().getPrice('lilian_retrieve_cost_gold');
  return each && each * points;
}

/** The activities that bring something for the currency and have a price in it. */
export function retrievable(entries: readonly { id: number; count: number }[], costType: number): SrcEntry[] {
  const cfg = LilianRetrieveCfg.ins();
  return entries
    .filter(({ id, count }) => count > 0 && cfg.getRewards(id, costType).length > 0 && cfg.getPrice(id, costType) !== undefined)
    .map(({ id, count }) => ({ id, count, type: costType }));
}
export const canRetrieveResource = (costType: number): boolean => retrievable(LilianRetrieveMgr.ins().getFindBackActiveData(), costType).length > 0;

/** What all entries bring together, each item once in the order in which it first comes, and their price. */
export function totalOf(entries: readonly SrcEntry[]): { rewards: RewardList; price: number } {
  const sums = new Map<number, number>();
  let price = 0;
  for (const { id, count, type } of entries) {
    for (const [itemId, amount] of LilianRetrieveCfg.ins().getRewards(id, type)) sums.set(itemId, (sums.get(itemId) ?? 0) + amount * count);
    price += (LilianRetrieveCfg.ins().getPrice(id, type) ?? 0) * count;
  }
  return { rewards: [...sums], price };
}
