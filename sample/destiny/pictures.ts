/*
 * Draws the pictures of the destiny feature. Each family pairs a name pattern with a size and a
 * function that turns the name into a drawing, and the last character of the name, a digit,
 * chooses the figure, the hue or the letter.
 */
import { at, box, disc, fill, glow, hsl, stroke, write } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import { itemLike } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { number } from '../../sandbox/server/tables';

/** Red, ice, gold, green, violet, night. */
const FIRES = [12, 195, 46, 130, 280, 230];
const FATES = ['狼', '门', '禄', '曲', '斗'];

export const families: Family[] = [
  /** The stars and the stones that wake them. */
  [
    /^image\/(tianming|item)\/1190[1-7]\b/,
    76,
    76,
    (icon) => (pen, width) => {
      const figure = figureOf(`devilring_${number('pet_tm_active', icon.slice(-1), 'res_id')}`);
      pen.save();
      // The clip keeps the figure inside its square, and the restore below ends it before anything
      // else is drawn.
      box(pen, 0, 0, width, width).clip();
      at(pen, width / 2, width * 0.98, () => figure(pen, rest), 0, width / 84);
      pen.restore();
    },
  ],
  [/^image\/tianming\/hunhuo_/, 76, 76, (name) => itemLike(name.includes('skill') ? 'scroll' : 'lotus', FIRES[Number(name.slice(-1)) - 1] ?? 0)],
  [
    /^image\/tianming\/mingge_/,
    76,
    76,
    (name) => (pen, width) => {
      const m = width / 2;
      const index = Number(name.slice(-1)) - 1;
      // The name ending in 3 has index 2 and so hue 160.
      const hue = 70 * index + 20;
      stroke(fill(disc(pen, m, m, m - 3), glow(pen, m, m, m, hsl(hue, 50, 58), hsl(hue, 50, 26))), '#f2cf5a', 3);
      write(pen, FATES[index] ?? '', m, m + 2, m, '#fff3dc');
    },
  ],
];
