/*
 * Matches minefight image paths to sizes and painters; the last pattern also fits cart and road
 * paths, so the narrower ones come first.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { scenery } from '../../sandbox/pictures/scenery';

export const families: Family[] = [
  [/^image\/minefight\/cart/, 120, 120, () => itemLike('chest', 40)],
  [/^image\/minefight\/road/, 584, 640, scenery],
  [/^image\/minefight\//, 584, 276, scenery],
];
