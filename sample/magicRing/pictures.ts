/*
 * Draws the pictures of the magic rings: icons for rings, gems and skills, found by path, and the
 * lights around a ring, found by name. The last digit of a ring or gem name chooses its hue, while
 * skills get a medal with a sign.
 */
import { colours, disc, fill, glow, stroke } from '../../sandbox/pictures/draw';
import { itemLike, medal } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Fire, ice, thunder and chaos. */
const HUES = [10, 200, 280, 45];
const SIGNS = '焚凝雷墟';
/**
 * Digits start with 1 and wrap after the fourth hue: 13811 and 13815 both get 10. A name ending in
 * 0 would find no hue.
 */
const hueOf = (name: string): number => HUES[(Number(name.at(-1)) - 1) % HUES.length]!;

/**
 * Three skills in a row share a sign: 9201 to 9203 take the first, and 9210 gives floor(9 / 3) =
 * 3, the fourth.
 */
export const families: Family[] = [
  [/^image\/devilring\//, 76, 76, (name) => itemLike('ring', hueOf(name))],
  [/^image\/item\/1381[1-5]\b/, 76, 76, (name) => itemLike('ring', hueOf(name))],
  [/^image\/item\/1383[1-4]\b/, 76, 76, (name) => itemLike('gem', hueOf(name))],
  [/^image\/skill\/92\d\d\b/, 84, 84, (name) => medal(name, SIGNS[Math.floor((Number(name) - 9201) / 3)])],
];

/** One of the six lights around a ring. */
const light = (...shades: [string, string, string]): KitPart => ({
  size: [60, 60],
  // The glow is set off the middle of the disc, which makes the light look round. At 60 wide the
  // disc has radius 28 and the rim 27, so the gold covers the edge and stays inside the picture.
  draw: (pen, w) => {
    const r = w / 2;
    fill(disc(pen, r, r, r - 2), glow(pen, r * 0.85, r * 0.7, r, ...shades));
    stroke(disc(pen, r, r, r - 3), colours.gold, 3);
  },
});
export const parts: Record<string, KitPart> = {
  ring_light: light('#ffffff', '#ffd95a', '#c8541a'),
  ring_light_off: light('#5d6f78', '#2b3a42', '#141f25'),
};
