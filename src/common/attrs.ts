/** pending: capacity */
export interface Attr {
  attrType: number;
  attrVal: number;
}
type Pair = readonly number[];

/** Equal types are summed. */
export function mergeAttrs(list1: readonly Attr[], list2: readonly Attr[]): Attr[] {
  const sums = new Map<number, number>();
  for (const { attrType, attrVal } of [...list1, ...list2]) sums.set(attrType, (sums.get(attrType) ?? 0) + attrVal);
  return [...sums].map(([attrType, attrVal]) => ({ attrType, attrVal }));
}
/** The list with [type, value] pairs of a table added. */
export const attrArray2Attrs = (attrs: readonly Attr[], pairs: readonly Pair[] = []): Attr[] =>
  mergeAttrs(
    attrs,
    pairs.map(([attrType, attrVal]) => ({ attrType, attrVal })),
  );
export const isInAttrs = (attrs: readonly Attr[], attrType: number): boolean => attrs.some((one) => one.attrType === attrType);
export const isTenThousandAttr = (_attrType: number): boolean => false;
export const calcFcByAttrs = (_attrs: readonly Attr[]): number => 0;
export const calcFcByAttrArray = (_pairs: readonly Pair[]): number => 0;
