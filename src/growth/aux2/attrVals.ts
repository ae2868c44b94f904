import { type AttrPair, type AttrPairs, sumAttrs } from '../../common/growth/fcSums';

/** An attribute as the managers of some companions tell it. */
export interface AttrVal {
  attrType: number;
  attrVal: number;
}
export const toAttrVals = (pairs: AttrPairs): AttrVal[] => Array.from(pairs, ([attrType, attrVal]) => ({ attrType, attrVal }));
export const toAttrPairs = (attrs: readonly AttrVal[]): AttrPair[] => attrs.map(({ attrType, attrVal }) => [attrType, attrVal]);

/** One entry for each type, in the order in which the types first come. */
export const sumByType = (attrs: readonly AttrVal[]): AttrVal[] => toAttrVals(sumAttrs(toAttrPairs(attrs)));
