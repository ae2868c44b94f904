import { attrArray2Attrs } from '../../../common/attrs';
import type { AttrPair } from '../../../common/growth/fcSums';

/** One entry for each attribute, in the order in which they first come. */
export const sumAttrs = (pairs: readonly AttrPair[]): AttrPair[] => attrArray2Attrs([], pairs).map(({ attrType, attrVal }) => [attrType, attrVal]);
