/*
 * Draws one rounded stripe whose grid leaves 12 at each edge, so the corners of radius 8 stay
 * outside the middle part.
 */
import { box, fade, fill } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** Under every other row of a ranking. */
const stripe: KitPart = {
  size: [60, 40],
  grid: [12, 12, 36, 16],
  draw: (pen, w, h) => void fill(box(pen, 0, 0, w, h, 8), fade(pen, [0, 0, 0, h], '#f0dcae', '#dfc386')),
};
export const parts: Record<string, KitPart> = { '147neirongdi': stripe };
