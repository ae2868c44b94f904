/*
 * Draws the chest slot as a grey chest at 30 percent opacity; the pen is set first because canvas
 * settings affect later drawing alone.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

export const parts: Record<string, KitPart> = {
  /** One more chest may be carried there. */
  slot_chest: {
    size: [70, 70],
    draw(pen, w, h) {
      Object.assign(pen, { globalAlpha: 0.3, filter: 'grayscale(1)' });
      itemLike('chest', 210)(pen, w, h);
    },
  },
};
