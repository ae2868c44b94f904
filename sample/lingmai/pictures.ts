/*
 * Supplies the drawings for the veins: a scenery picture for image paths under lingmai, and four
 * ore parts that share one gem shape and differ in hue alone.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { scenery } from '../../sandbox/pictures/scenery';

export const families: Family[] = [[/^image\/lingmai\//, 584, 676, scenery]];
const ore = (hue: number): KitPart => ({ size: [92, 92], draw: itemLike('gem', hue) });
export const parts: Record<string, KitPart> = {
  '200yinkuang': ore(200),
  '200jinkuang': ore(45),
  '200zuanshikuang': ore(175),
  '200huangshenjingzuan': ore(320),
};
