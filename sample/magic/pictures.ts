/*
 * Draws the pictures of magic. The families match image paths by pattern, and several of them pick
 * a colour by the number that ends the name; the parts are drawings under fixed names. The pool
 * and its rim have the same size, so their circles share a centre.
 */
import { at, disc, type Drawing, fade, fill, glow, hsl, stroke } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { ogre } from '../../sandbox/pictures/ogre';
import { rest } from '../../sandbox/pictures/figures';

/**
 * A name ending in 3 gives 3; one without digits at its end gives 1.
 */
const numberIn = (name: string): number => Number(/\d+$/.exec(name)?.[0] ?? 1);

/** The line through the ten balls, an arch about the pool. */
const line: Drawing = (pen, width) => {
  const x = width / 2;
  const y = 284;
  const reach = 245;
  for (const [style, thick] of [
    ['rgba(160, 120, 255, 0.35)', 12],
    ['#d9c8ff', 3],
  ] as const) {
    pen.beginPath();
    // Canvas angles run clockwise from the right, so the way from 164 to 372 degrees passes over
    // the top and leaves the bottom open.
    pen.arc(x, y, reach, (164 * Math.PI) / 180, (372 * Math.PI) / 180);
    stroke(pen, style, thick);
  }
};
const HUES = [280, 14, 200, 50];
const kage = (name: string): Drawing => {
  // Numbers above four have no hue in the list and take 0.
  const hue = HUES[numberIn(name) - 1] ?? 0;
  return (pen, w, h) => {
    fill(disc(pen, w / 2, h * 0.62, w / 2), glow(pen, w / 2, h * 0.62, w / 2, hsl(hue, 90, 70, 0.6), hsl(hue, 90, 60, 0)));
    at(pen, w / 2, h * 0.92, () => ogre(`faxiang_${numberIn(name)}`)(pen, rest), 0, 1.6);
  };
};

/**
 * For the scrolls the last digit sets the hue: 13702 gets 55 * 2 = 110, and 13710 gets 0.
 */
export const families: Family[] = [
  [/^image\/(item|money)\/137(02|1\d)\b/, 76, 76, (name) => itemLike('scroll', 55 * (numberIn(name) % 10))],
  [/^ui\/magic\/powerline/, 550, 442, () => line],
  [/^image\/mogongzixitong\/moling/, 180, 320, kage],
  [/^image\/mogongzixitong\/lingqiao/, 76, 76, (name) => itemLike('ring', 50 * numberIn(name))],
];
export const parts: Record<string, KitPart> = {
  magic_ball: {
    size: [68, 68],
    draw: (pen, w) => {
      fill(disc(pen, w / 2, w / 2, w / 2 - 4), glow(pen, w * 0.4, w * 0.35, w / 2, '#bfa8ff', '#5a3aa8', '#1c1240'));
      stroke(disc(pen, w / 2, w / 2, w / 2 - 4), '#d6a94f', 2.5);
    },
  },
  magic_pool: {
    size: [192, 192],
    draw: (pen, w) => {
      fill(disc(pen, w / 2, w / 2, w / 2 - 3), fade(pen, [0, 0, 0, w], '#243c5c', '#0b1626'));
      stroke(disc(pen, w / 2, w / 2, w / 2 - 4), '#d6a94f', 4);
    },
  },
  /** Of stone, so broad that the corners of the water lie behind it. */
  magic_rim: {
    size: [192, 192],
    draw: (pen, w) => {
      // The stone covers the radii from 77 - 15 = 62 to 77 + 15 = 92, and the gold lines lie on
      // just these edges, as 192 / 2 - 4 is 92. The 77 and 62 are fixed, so they have to change
      // along with the size.
      stroke(disc(pen, w / 2, w / 2, 77), '#2b5a56', 30);
      stroke(disc(pen, w / 2, w / 2, 77), '#3d7a72', 12);
      for (const radius of [62, w / 2 - 4]) stroke(disc(pen, w / 2, w / 2, radius), '#d6a94f', 3);
    },
  },
};
export const words = { '345molingzhizhut': '魔灵之主' };
