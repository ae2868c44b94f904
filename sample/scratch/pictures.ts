/*
 * Draws the cover of a scratch card: a silvery gradient with slanted light lines, and one large
 * character written last so that it lies on top.
 */
import { box, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** Silver that a finger takes off. */
const cover: KitPart = {
  size: [120, 120],
  draw(pen, w, h) {
    fill(box(pen, 0, 0, w, h, 10), fade(pen, [0, 0, w, h], '#e9eef0', '#a6b0b5', '#dfe5e8', '#8f9aa0'));
    for (let x = 12; x < w; x += 18) stroke(shape(pen, [x, 8], [x - 10, h - 8]), 'rgba(255, 255, 255, 0.35)', 4);
    write(pen, '刮', w / 2, h / 2, 46, '#ffffff', '#6b767c');
  },
};
export const parts: Record<string, KitPart> = { scratch_cover: cover };
