/*
 * Draws the syzygy images with canvas code. A family matches image names by a pattern and makes a
 * drawing from the name, whose last digit picks the colour of fabaos and amulet marks. The parts
 * are looked up by a fixed key instead and differ by the two colours they are given.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, qualities, stroke } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** The second digit of a skin's picture only makes it differ. */
const beast =
  (key: string): Drawing =>
  (pen, width, height) => {
    fill(disc(pen, width / 2, height / 2, width / 2, height / 2), glow(pen, width / 2, height / 2, width / 2, '#fff0c8', 'rgba(200, 140, 60, 0)'));
    at(pen, width / 2, height * 0.92, () => figureOf(key)(pen, rest), 0, width / 130);
  };
const HUES = [190, 10, 130];
/**
 * The name has to end in its digit. Anything else gives NaN, which finds no hue or quality.
 */
const lastDigit = (name: string): number => Number(name.at(-1));

/** An amulet's mark by its quality; round for a percentage. */
const mark =
  (name: string): Drawing =>
  (pen, width, height) => {
    // One radius serves both directions, which fits the square 60 by 60 of the family below.
    const r = width / 2;
    const colour = qualities[lastDigit(name)]!;
    const isRound = name.startsWith('skill');
    fill(isRound ? disc(pen, r, r, r - 3) : box(pen, 4, 4, width - 8, height - 8, 12), glow(pen, r * 0.8, r * 0.7, r, '#ffffff', colour));
    stroke(pen, colours.gold, 3);
  };

/**
 * fabao_1 takes the first hue, 190; a digit beyond the three hues falls back to 40.
 */
export const families: Family[] = [
  [/^image\/auxicon\/heti_\d/, 84, 84, beast],
  [/^image\/heti\/fabao_\d/, 84, 84, (name) => itemLike('lotus', HUES[lastDigit(name) - 1] ?? 40)],
  [/^image\/heti\/(skill|attr)_hufu/, 60, 60, mark],
];

/** Below a supporter. */
const pillar = (top: string, bottom: string): KitPart => ({
  size: [112, 56],
  draw: (pen, w, h) => {
    // The body starts at 10 and the cap reaches from 3 to 25, so the cap has to be drawn second to
    // cover the upper edge.
    fill(box(pen, 14, 10, w - 28, h - 12, 6), fade(pen, [0, 0, 0, h], top, bottom));
    stroke(fill(disc(pen, w / 2, 14, w / 2 - 4, 11), top), colours.goldDeep, 2);
  },
});
export const parts: Record<string, KitPart> = {
  '344haungsezhuzi': pillar('#ffe6a0', '#9a6420'),
  '344zisezhuzi': pillar('#c9a8e8', '#553078'),
};
