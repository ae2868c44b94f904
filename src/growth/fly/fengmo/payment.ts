import type { Bill } from '../../../common/growth/payment';
import { isCovered, type Price } from '../../../common/growth/Line';
import { StepRun } from '../../../common/growth/StepRun';
import { BagMgr } from '../../../common/item/BagMgr';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import { ShopUtil } from '../../../shop/base/ShopUtil';

type Steps = ConstructorParameters<typeof StepRun>[0];

/** A line whose missing items are bought, if the player ticks the box: with bound gold where its shop sells them, else with gold. */
export const buyingRun = (itemId: number, steps: Steps): StepRun =>
  new StepRun({ ...steps, useGold: ShopUtil.checkItemShopType(itemId) === Cost_AutoBuyGold });
export const stepBill = ([itemId, need]: Price[number]): Bill | undefined => (need ? { itemId, need, backToBound: 'boundShopItem' } : undefined);

/** Whether the bag holds the price; if not, the player sees where the first item that is short comes from. */
export function hasOrOffers(price: Price): boolean {
  if (isCovered(price)) return true;
  for (const [itemId, need] of price) {
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing <= 0) continue;
    ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    break;
  }
  return false;
}
