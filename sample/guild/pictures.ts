/*
 * Draws the guild's pictures in code: item icons picked by the number in the image name, incense
 * bowls and short words. The incense and word helpers build parts that differ only in colour or
 * text.
 */
import { fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Wood, and the fruit of the guild's land. */
export const families: Family[] = [
  [/^image\/item\/1610[12]\b/, 76, 76, (id) => itemLike('herb', Number(id) % 2 ? 30 : 280)],
  [/^image\/(item|money)\/1611\d\b/, 76, 76, (id) => itemLike('gourd', Number(id) % 2 ? 20 : 330)],
];

/** Three sticks in a bowl. */
const incense = (colour: string): KitPart => ({
  size: [84, 84],
  draw: (pen, w, h) => {
    // The sticks come before the bowl, which has to cover their lower ends: at a height of 84 they
    // reach down to about 55, while the rim lies at about 52.
    for (const x of [0.36, 0.5, 0.64]) {
      stroke(shape(pen, [w * x, h * 0.2], [w * x, h * 0.66]), colour, 5);
      stroke(shape(pen, [w * x, h * 0.12], [w * x, h * 0.2]), '#ffd86b', 5);
    }
    // The first corner is given again at the end to close the outline.
    stroke(
      fill(shape(pen, [w * 0.14, h * 0.62], [w * 0.86, h * 0.62], [w * 0.7, h * 0.9], [w * 0.3, h * 0.9], [w * 0.14, h * 0.62]), '#c9974a'),
      '#4a2c14',
      3,
    );
  },
});
const word = (text: string, colour: string): KitPart => ({
  size: [110, 50],
  draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 26, colour, '#f3ead2'),
});
export const parts: Record<string, KitPart> = {
  guild_not_reached: word('未达成', '#8a8178'),
  guild_reached: word('已达成', '#0b7000'),
  guild_done: word('已完成', '#0b7000'),
  tanmuxiang: incense('#ff6c00'),
  longtouxiang: incense('#ff3030'),
  zichenxiang: incense('#e04ad0'),
};
