/*
 * Draws a square pattern that resembles a QR code, for pictures whose name begins with `qrcode/`.
 */
import { box, type Drawing, fill } from '../../sandbox/pictures/draw';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const CELLS = 21;
/** Looks like a code that a phone reads, but says nothing. */
const code: Drawing = (pen, width) => {
  // One empty cell on either side: a width of 230 gives 23 cells of 10.
  const side = width / (CELLS + 2);
  const isDark = (x: number, y: number): boolean => {
    const dx = Math.min(x, CELLS - 1 - x);
    const dy = Math.min(y, CELLS - 1 - y);
    // Three corners get a finder mark, the one at the bottom right doesn't. Ring 2 is the light
    // gap between core and frame.
    const isCorner = dx < 7 && dy < 7 && !(x > 7 && y > 7);
    const ring = Math.max(Math.abs(dx - 3), Math.abs(dy - 3));
    return isCorner ? ring !== 2 : (x * 7 + y * 13 + x * y) % 5 < 2;
  };
  fill(box(pen, 0, 0, width, width), '#ffffff');
  // The extra half unit makes neighbours overlap, which hides seams.
  for (let x = 0; x < CELLS; x++)
    for (let y = 0; y < CELLS; y++) if (isDark(x, y)) fill(box(pen, (x + 1) * side, (y + 1) * side, side + 0.5, side + 0.5), '#16201f');
};
export const families: Family[] = [[/^qrcode\//, 230, 230, () => code]];
