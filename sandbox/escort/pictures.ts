/*
 * Has images under `image/yabiao/` drawn by the shared scenery drawing.
 */
import type { Family } from '../pictures/ofFeatures';
import { scenery } from '../pictures/scenery';

export const families: Family[] = [[/^image\/yabiao\//, 584, 660, scenery]];
