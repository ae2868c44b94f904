/*
 * Draws the xiantong pictures by code. Families match a range of names by pattern, and those for
 * items take their colour number from the last digit, so book 11303 gets 150 and jade 11414 gets
 * 220. Parts are single pictures under fixed names. Both hold functions that draw later, with the
 * pen and size they are given.
 */
import { at, box, disc, fill, stroke, write } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import { cornerWord } from '../../sandbox/pictures/marks';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Books are scrolls, and a soul jade has the colour of its slot. */
export const families: Family[] = [
  [
    /^ui\/xiantong\/xiantong_\d/,
    200,
    240,
    (key) => (pen, width, height) => at(pen, width / 2, height * 0.95, () => figureOf(key)(pen, rest), 0, height / 130),
  ],
  [/^image\/mijifight\/1130\d\b/, 200, 210, (icon) => itemLike('scroll', 50 * Number(icon.slice(-1)))],
  [/^image\/item\/1130\d\b/, 76, 76, (icon) => itemLike('scroll', 50 * Number(icon.slice(-1)))],
  [/^image\/item\/1141\d\b/, 76, 76, (icon) => itemLike('gem', 55 * Number(icon.slice(-1)))],
];

/** What an empty slot for a book is for. */
const slot = (word: string): KitPart => ({
  size: [84, 84],
  // Radius 38 in a width of 84 leaves 4 on each side, which is room for the rim.
  draw: (pen, w) => {
    stroke(fill(disc(pen, w / 2, w / 2, 38), 'rgba(10, 20, 20, 0.7)'), '#7c8a88', 2);
    write(pen, word, w / 2, w / 2 + 2, 28, '#a9c9bd');
  },
});
/** How an attempt ended, as a seal. */
const seal = (word: string, colour: string): KitPart => ({
  size: [64, 64],
  // The disc is not filled, so what lies beneath shows through the seal.
  draw: (pen, w) => {
    stroke(disc(pen, w / 2, w / 2, 29), colour, 3);
    write(pen, word, w / 2, w / 2 + 2, 34, colour);
  },
});
export const parts: Record<string, KitPart> = {
  mijiWon: seal('胜', '#b3261e'),
  mijiLost: seal('败', '#6b6258'),
  mijiCard: {
    size: [160, 220],
    // The outer frame is 4 wide and its path lies 2 inside the edge, so half the line still fits.
    draw: (pen, w, h) => {
      stroke(fill(box(pen, 2, 2, w - 4, h - 4, 12), '#173a3c'), '#d6a94f', 4);
      stroke(box(pen, 14, 14, w - 28, h - 28, 8), 'rgba(214, 169, 79, 0.5)', 2);
      stroke(fill(disc(pen, w / 2, h / 2, 40), '#0f2829'), '#d6a94f', 3);
      write(pen, '宝', w / 2, h / 2 + 2, 44, '#ffe9b0');
    },
  },
  '173jinengmiji': slot('技能'),
  '173shuxingmiji': slot('属性'),
  '65baoji': cornerWord('暴击', '#e0701c'),
};
/**
 * A text and not a drawing, so it stands apart from parts.
 */
export const words = { yimanxing: '已满星' };
