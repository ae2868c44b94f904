import { BagCfg } from '../../../common/item/BagCfg';
import type { BagItem } from '../../../common/item/records';
import { MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';

/** The pack that holds any of the red mingge; its contents are their catalogue. */
const RED_CATALOGUE = 6204;
/** Red mingge that make a golden one. */
const SLOTS = [0, 1, 2];

export const redMinggeIds = (): number[] => (BagCfg.ins().getItemReward(RED_CATALOGUE) ?? []).map(([itemId]) => itemId);

/** The red ones that a golden mingge must be made of; any red ones fill the other slots. */
export function formulaOf(goldenId: number): number[] {
  const reds = redMinggeIds();
  const place = MinggeCfg.ins().getAllGoldenItemIds().indexOf(goldenId) + 1;
  return MinggeCfg.ins()
    .getGoldenComposeType(place)
    .map((n) => reds[n - 1] ?? 0);
}

/** Fills each slot from the bag. A mingge that is asked for twice is left to the player the second time. */
export function fillSlots(formula: readonly number[]): (BagItem | undefined)[] {
  const reds = MinggeBagMgr.ins().getRedMinggeList(true);
  const asked = formula.map((itemId, slot) => (formula.indexOf(itemId) === slot ? reds.find((red) => red.itemId === itemId) : undefined));
  const others = reds.filter((red) => !asked.includes(red));
  return SLOTS.map((slot) => (slot < formula.length ? asked[slot] : others[slot - formula.length]));
}
export const canFillAll = (goldenId: number): boolean => fillSlots(formulaOf(goldenId)).every(Boolean);
