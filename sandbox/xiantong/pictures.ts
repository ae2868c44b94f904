import { box, disc, fill, stroke, write } from '../pictures/draw';
import { itemLike } from '../pictures/icons';
import type { KitPart } from '../pictures/kit';
import type { Family } from '../pictures/ofFeatures';

/** Books are scrolls, and a soul jade has the colour of its slot. */
export const families: Family[] = [
  [/^image\/item\/1130\d\b/, 76, 76, (icon) => itemLike('scroll', 50 * Number(icon.slice(-1)))],
  [/^image\/item\/1141\d\b/, 76, 76, (icon) => itemLike('gem', 55 * Number(icon.slice(-1)))],
];

/** What an empty slot for a book is for. */
const slot = (word: string): KitPart => ({
  size: [84, 84],
  draw: (pen, w) => {
    stroke(fill(disc(pen, w / 2, w / 2, 38), 'rgba(10, 20, 20, 0.7)'), '#7c8a88', 2);
    write(pen, word, w / 2, w / 2 + 2, 28, '#a9c9bd');
  },
});
export const parts: Record<string, KitPart> = {
  '173jinengmiji': slot('技能'),
  '173shuxingmiji': slot('属性'),
  '65baoji': {
    size: [56, 26],
    draw: (pen, w, h) => {
      fill(box(pen, 1, 1, w - 2, h - 2, 8), '#e0701c');
      write(pen, '暴击', w / 2, h / 2, 16, '#fff3dc');
    },
  },
};
