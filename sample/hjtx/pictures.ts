/*
 * Draws the hjtx_base picture as two equal ovals, the light one eight units above the dark, which
 * shows below as an edge.
 */
import { colours, disc, fill, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

export const parts: Record<string, KitPart> = {
  hjtx_base: {
    size: [126, 56],
    draw: (pen, w, h) => {
      fill(disc(pen, w / 2, h / 2 + 5, w / 2 - 4, h / 2 - 7), colours.jadeDeep);
      stroke(fill(disc(pen, w / 2, h / 2 - 3, w / 2 - 4, h / 2 - 7), colours.jadeLight), colours.gold, 3);
    },
  },
};
