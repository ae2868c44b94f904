/*
 * Draws the scenery under `image/lingmai/` and four ores for it.
 */
import { itemLike } from '../pictures/icons';
import type { KitPart } from '../pictures/kit';
import type { Family } from '../pictures/ofFeatures';
import { scenery } from '../pictures/scenery';

export const families: Family[] = [[/^image\/lingmai\//, 584, 676, scenery]];
/**
 * The ores share one gem drawing and differ by hue alone, so each needs its own.
 */
const ore = (hue: number): KitPart => ({ size: [92, 92], draw: itemLike('gem', hue) });
export const parts: Record<string, KitPart> = {
  '200yinkuang': ore(200),
  '200jinkuang': ore(45),
  '200zuanshikuang': ore(175),
  '200huangshenjingzuan': ore(320),
};
