import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { calculateFcByAttrList } from '../../role/fightingCapacity';

export type AttrPair = readonly [attrType: number, value: number];
export type AttrPairs = Iterable<AttrPair>;

export const basicAttrs = (hp: number, atk: number, def: number): AttrPair[] => [
  [AttrType_Hp, hp],
  [AttrType_Atk, atk],
  [AttrType_Defense, def],
];
/** What the pairs give of one attribute together. */
export function totalOf(pairs: AttrPairs, attrType: number): number {
  let sum = 0;
  for (const [type, value] of pairs) if (type === attrType) sum += value;
  return sum;
}
/** One entry for each attribute, in the order in which they first come. */
export function sumAttrs(pairs: AttrPairs): AttrPair[] {
  const sums = new Map<number, number>();
  for (const [type, value] of pairs) sums.set(type, (sums.get(type) ?? 0) + value);
  return [...sums];
}

/*
 * Three ways of adding up fighting capacity. Each call of the formula rounds down, so they give different numbers:
 * take the one that the growth system uses.
 */

/** One list of all pairs; a later pair of the same type replaces the earlier one. */
export const fcOfMerged = (pairs: AttrPairs): number => calculateFcByAttrList(Object.fromEntries(pairs));

/** Each pair alone, rounded down, then added. */
export function fcOfEach(pairs: AttrPairs): number {
  let sum = 0;
  for (const [attrType, value] of pairs) sum += calculateFcByAttrList({ [attrType]: value });
  return sum;
}

/** One list of the three totals. */
export const fcOfTotals = (hp: number, atk: number, def: number): number => fcOfMerged(basicAttrs(hp, atk, def));
