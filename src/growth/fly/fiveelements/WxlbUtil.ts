import type { AttrPair, AttrPairs } from '../../../common/growth/fcSums';

/** Attribute types to their values. */
type AttrMap = Record<number, number>;

/** Adds up attributes. pending: the other sums and the texts of the five elements */
export class WxlbUtil {
  /** A running value below zero counts as none. */
  static addAttrByArray1(sums: AttrMap, [attrType, value]: AttrPair): void {
    const sum = sums[attrType];
    sums[attrType] = sum >= 0 ? sum + value : value;
  }
  static addAttrByArray2(sums: AttrMap, pairs: AttrPairs): void {
    for (const pair of pairs) WxlbUtil.addAttrByArray1(sums, pair);
  }
  /** In the order of their types. */
  static obj2attrArr(sums: AttrMap): AttrPair[] {
    return Object.entries(sums)
      .map(([attrType, value]) => [Number(attrType), Number(value)] as const)
      .sort(([one], [other]) => one - other);
  }
}
