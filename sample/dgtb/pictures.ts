/*
 * Draws the finds, tools and board cells of the treasure game. Small drawings for stone, spade and
 * key are combined with ready-made icons in a table by name, from which the families pick. The
 * cells and frames are kit parts that share one size, so that a frame fits exactly over a floor
 * cell.
 */
import { at, box, disc, type Drawing, fade, fill, glow, shape, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { symbol } from '../../sandbox/pictures/symbols';

const CELL = 83;
/**
 * Makes a see-through tile with a bright edge. The stroke gets the pen itself and so follows the
 * path that was just filled.
 */
const frame = (light: string, edge: string): KitPart => ({
  size: [CELL, CELL],
  draw: (pen, w, h) => {
    fill(box(pen, 3, 3, w - 6, h - 6, 8), light);
    stroke(pen, edge, 3);
  },
});
/**
 * All points are fractions of the width, so the rock fits any size. The second line is a crack
 * that starts at the rock's upper corner.
 */
const stone: Drawing = (pen, w) => {
  const rock = shape(
    pen,
    [w * 0.1, w * 0.8],
    [w * 0.16, w * 0.4],
    [w * 0.42, w * 0.14],
    [w * 0.74, w * 0.22],
    [w * 0.92, w * 0.56],
    [w * 0.86, w * 0.82],
  );
  stroke(fill(rock, fade(pen, [0, 0, 0, w], '#c3bcae', '#6d675c')), '#1c1812', 2);
  stroke(shape(pen, [w * 0.42, w * 0.14], [w * 0.5, w * 0.46], [w * 0.36, w * 0.8]), 'rgba(28, 24, 18, 0.5)', 2);
};
/**
 * Drawn around the origin on a scale of 76, then moved to the middle. The factor w / 76 makes the
 * same numbers serve for the board at 70 and the item at 76.
 */
const spade: Drawing = (pen, w) =>
  at(
    pen,
    w / 2,
    w / 2,
    () => {
      // The handle comes first and reaches down to 6, while the blade begins at 4 and covers its
      // end.
      stroke(fill(box(pen, -3, -28, 6, 34, 2), '#9a6a34'), '#2a1a0c', 1.5);
      stroke(
        fill(shape(pen, [-11, 4], [11, 4], [11, 20], [0, 30], [-11, 20], [-11, 4]), fade(pen, [-11, 0, 11, 0], '#eef4f4', '#7f9096')),
        '#1b2426',
        1.5,
      );
    },
    0.6,
    w / 76,
  );
const key: Drawing = (pen, w) =>
  at(
    pen,
    w / 2,
    w / 2,
    () => {
      // The wide dark ring under the narrower gold one leaves an outline of 1.5 on either side.
      stroke(disc(pen, 0, -15, 9), '#7a4d10', 8);
      stroke(disc(pen, 0, -15, 9), '#f2cf74', 5);
      // The shaft is drawn in the same two passes. It starts at -6, the lower rim of the ring: -15
      // + 9.
      for (const [color, width] of [
        ['#7a4d10', 8],
        ['#f2cf74', 5],
      ] as const)
        stroke(shape(pen, [0, -6], [0, 26], [10, 26]), color, width);
    },
    0.6,
    w / 76,
  );
const finds: Record<string, Drawing> = {
  stone,
  box: itemLike('chest', 30),
  bigbox: itemLike('chest', 280),
  shovel: spade,
  key,
  spring: itemLike('gourd', 190),
  ambush: symbol('swords'),
};

/**
 * The name handed over must be a key of finds, since the exclamation mark checks nothing at run
 * time.
 */
export const families: Family[] = [
  [/^image\/dgtb\//, 70, 70, (name) => finds[name]!],
  [/^image\/item\/24701\b/, 76, 76, () => spade],
  [/^image\/item\/24702\b/, 76, 76, () => key],
];
/** The board; the frames show where a step leads, and which stones are in reach. */
export const parts: Record<string, KitPart> = {
  '194digongtanbao_gezi01': frame('rgba(122, 240, 150, 0.16)', '#8dff7a'),
  '194digongtanbao_gezi03': frame('rgba(255, 176, 96, 0.16)', '#ffb060'),
  '194digongtanbao_icon_chuansongmen': {
    size: [70, 70],
    draw: (pen, w) => {
      fill(disc(pen, w / 2, w / 2, 30, 33), glow(pen, w / 2, w / 2, 34, '#e8fbff', '#5aa8e8', '#24407a'));
      stroke(pen, '#d6a94f', 4);
    },
  },
  dgtb_floor: {
    size: [CELL, CELL],
    draw: (pen, w, h) => {
      // The dark ground fills the whole cell and the lighter slab is inset by 1.5, so two
      // neighbours show a joint 3 wide.
      fill(box(pen, 0, 0, w, h), '#3b3226');
      fill(box(pen, 1.5, 1.5, w - 3, h - 3, 4), fade(pen, [0, 0, 0, h], '#8b7a5c', '#6c5d44'));
    },
  },
  dgtb_dark: {
    size: [CELL, CELL],
    draw: (pen, w, h) => {
      fill(box(pen, 1, 1, w - 2, h - 2, 4), fade(pen, [0, 0, 0, h], '#2a2a36', '#15151e'));
      stroke(box(pen, 6, 6, w - 12, h - 12, 4), 'rgba(214, 169, 79, 0.18)', 1.5);
    },
  },
};
