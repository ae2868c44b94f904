/*
 * Maps image paths that begin with image/yabiao/ to the scenery painter.
 */
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { scenery } from '../../sandbox/pictures/scenery';

export const families: Family[] = [[/^image\/yabiao\//, 584, 660, scenery]];
