import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { scenery } from '../../sandbox/pictures/scenery';

export const families: Family[] = [[/^image\/jiuzhouwendao\//, 584, 292, scenery]];
/** What a floor of the provinces brings, and what is left of it. */
export const parts: Record<string, KitPart> = {
  '288jiangli': { size: [64, 64], draw: itemLike('chest', 40) },
  '288jiangli1': { size: [64, 64], draw: itemLike('chest', 200) },
};
