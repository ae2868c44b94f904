/*
 * Draws the six faces of a die, each under its own name, from a table of eye positions.
 */
import { box, colours, disc, type Drawing, fade, fill, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** By face, where its eyes lie in a square of 3 x 3. */
const eyes = [[4], [2, 6], [2, 4, 6], [0, 2, 6, 8], [0, 2, 4, 6, 8], [0, 2, 3, 5, 6, 8]];
const die =
  (face: number): Drawing =>
  (pen, w, h) => {
    stroke(fill(box(pen, 4, 4, w - 8, h - 8, w / 6), fade(pen, [0, 0, 0, h], '#ffffff', colours.paper, colours.paperDark)), colours.gold, 4);
    const size = face === 1 ? w / 8 : w / 12;
    // Eyes are numbered row by row and sit on quarter lines: eye 5 is column 2, row 1, so on a 110
    // square it lies at 82.5 and 55. The single eye is larger and red.
    for (const eye of eyes[face - 1]!)
      fill(disc(pen, (w * (1 + (eye % 3))) / 4, (h * (1 + Math.floor(eye / 3))) / 4, size), face === 1 ? colours.red : colours.ink);
  };
export const parts: Record<string, KitPart> = Object.fromEntries(
  [1, 2, 3, 4, 5, 6].map((face) => [`dice${face}`, { size: [110, 110], draw: die(face) }]),
);
