import { fcOfMerged } from './growth/fcSums';

export { checkAttrTypeProportion as isTenThousandAttr } from './uiFormat';

export interface Attr {
  attrType: number;
  attrVal: number;
}
type Pair = readonly number[];

/** One entry for each type, in the order in which the types first come; equal ones are summed. */
export function mergeAttrs(list1: readonly Attr[], list2: readonly Attr[]): Attr[] {
  const sums = new Map<number, number>();
  for (const { attrType, attrVal } of [...list1, ...list2]) sums.set(attrType, (sums.get(attrType) ?? 0) + attrVal);
  return Array.from(sums, ([attrType, attrVal]) => ({ attrType, attrVal }));
}
/** A new list, with the [type, value] pairs of a table added. */
export function attrArray2Attrs(attrs: readonly Attr[], pairs: readonly Pair[] | undefined): Attr[] {
  const more = (pairs ?? []).map(([attrType, attrVal]) => ({ attrType, attrVal }));
  return mergeAttrs(attrs, more);
}
export const isInAttrs = (attrs: readonly Attr[], attrType: number): boolean => attrs.some((one) => one.attrType === attrType);

export const calcFcByAttrs = (attrs: readonly Attr[]): number =>
  fcOfMerged(mergeAttrs(attrs, []).map(({ attrType, attrVal }) => [attrType, attrVal]));
export const calcFcByAttrArray = (pairs: readonly Pair[]): number => calcFcByAttrs(attrArray2Attrs([], pairs));
