/*
 * Draws the pieces of a four by four puzzle, each once lit and once dark, from a single figure.
 * Places count from 0, the names from 1.
 */
import { at, colours, fade, fill, shape, stroke } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';

const PIECE = 63;
const COLUMNS = 4;
/** A sixteenth of a winged figure; what is not lit lies in the dark. */
const piece = (place: number, isLit: boolean): KitPart => ({
  size: [PIECE, PIECE],
  draw(pen, w, h) {
    const column = place % COLUMNS;
    const row = Math.floor(place / COLUMNS);
    fill(shape(pen, [0, 0], [w, 0], [w, h], [0, h]), fade(pen, [0, 0, w, h], '#7d5aa8', '#3b2a5c'));
    // The figure moves against the place, so that neighbouring pieces join. Place 5 is column 1,
    // row 1; at 63 by 63 the origin is at 63 and 163.8.
    at(pen, w * (COLUMNS / 2 - column), h * (COLUMNS - 0.4 - row), () => figureOf('mount_4')(pen, rest), 0, 2.3);
    // The shade covers the figure but comes before the border, which therefore stays bright.
    if (!isLit) fill(shape(pen, [0, 0], [w, 0], [w, h], [0, h]), 'rgba(20, 24, 30, 0.8)');
    stroke(shape(pen, [0, 0], [w, 0], [w, h], [0, h], [0, 0]), colours.gold, 1.5);
  },
});
export const parts: Record<string, KitPart> = Object.fromEntries(
  Array.from({ length: COLUMNS * COLUMNS }, (_, i) => [
    [`231pintu${i + 1}`, piece(i, true)],
    [`231pintu${i + 1}_1`, piece(i, false)],
  ]).flat(),
);
