/*
 * Draws the icon of a beast by shrinking its resting figure into a square.
 */
import { at, box } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column } from '../../sandbox/server/tables';

export const families: Family[] = [
  [
    /^image\/qishou\//,
    76,
    76,
    (icon) => (pen, width) => {
      const figure = figureOf(column<string>('tm_qishou', icon, 'res_key'));
      pen.save();
      // The clip cuts off what sticks out; save and restore keep it from affecting later drawing.
      box(pen, 0, 0, width, width).clip();
      at(pen, width / 2, width * 0.92, () => figure(pen, rest), 0, width / 110);
      pen.restore();
    },
  ],
];
