/*
 * Answers what can be done to a slot now: wear, upgrade, devour or reroll. Levels and prices are
 * wrapped as lines, so canRaise can judge upgrading and devouring alike. Each call reads the
 * managers afresh and nothing is kept here. Slot n is entry n - 1 of the list of libs.
 */
import { canRaise, isCovered, type Line, type Price } from '../../../common/growth/Line';
import type { BagItem } from '../../../common/item/records';
import { Quality_Legend, Quality_Perfect } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';
import { TalismanUtil } from './TalismanUtil';

const mgr = () => TalismanMgr.ins();
const cfg = () => TalismanCfg.ins();
export const isWorn = (slot: number): boolean => !!mgr().getLibFabaoId(slot);
export const isLegend = (slot: number): boolean => cfg().getFabaoQuality(mgr().getWornItemId(slot)) === Quality_Legend;

/** The levels of the slots. */
const slotLine: Line = {
  lv: (slot) => mgr().getLibLv(slot),
  top: () => cfg().getMaxLv(),
  // A price is a list of pairs of item id and count. A level without an entry in the table counts
  // as 0 items.
  price: (slot) => [[mgr().getTalismanItemId(), cfg().getUpCostCount(mgr().getLibLv(slot)) ?? 0]],
};
const devourLine: Line = {
  lv: (slot) => mgr().getEngulfLv(slot),
  top: () => cfg().getTunshiMaxLv(),
  price: (slot) => [[mgr().getTalismanTushiItemId(), cfg().getTunshiItemCost(mgr().getEngulfLv(slot)) ?? 0]],
};
const xilianPrice = (): Price => [[mgr().getTalismanXilianItemId(), mgr().getTalismanXilianItemCost()]];

/** Panels and badges ask these; slots count from 1. */
export const canUpgrade = (slot: number): boolean => isWorn(slot) && canRaise(slotLine, slot);
export const canDevour = (slot: number): boolean => isWorn(slot) && isLegend(slot) && canRaise(devourLine, slot);
/**
 * Rolling has no last level, so the price alone decides once something is worn.
 */
export const canReroll = (slot: number): boolean => isWorn(slot) && isCovered(xilianPrice());
/** An open slot is empty, or the bag holds something better of the same type. */
export function canWear(slot: number): boolean {
  const bag = mgr().getFabaoBagItems();
  // Any talisman will do for an empty slot, whatever its type, but the slot must be open.
  if (!isWorn(slot)) return !TalismanUtil.isBlock(slot) && bag.length > 0;
  const worn = mgr().getWornItemId(slot);
  // Equal quality isn't enough, or two talismans of the same worth would call for each other
  // without end.
  const isBetter = ({ itemId }: BagItem): boolean =>
    cfg().getFabaoType(itemId) === cfg().getFabaoType(worn) && cfg().getFabaoQuality(itemId) > cfg().getFabaoQuality(worn);
  return bag.some(isBetter);
}
/** Of little worth, and not locked by the player. */
export const isSpare = ({ id, quality }: BagItem): boolean => quality < Quality_Perfect && !mgr().isInBlockIds(id);
/**
 * Gives slot numbers, not indexes: of three slots where the first and the third pass, the result
 * is [1, 3].
 */
export const slotsOf = (test: (slot: number) => boolean): number[] =>
  mgr()
    .getLibs()
    .flatMap((_, i) => (test(i + 1) ? [i + 1] : []));
