import { at, box, disc, fade, fill, glow, hsl, shape, stroke, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Metal, wood, water, fire, earth, the sky. */
const HUES = [48, 125, 205, 8, 30, 280];
/**
 * The last digit counts from 1: an icon ending in 3 takes HUES[2], which is 205. A last character
 * outside 1 to 6 finds no entry and falls back to 280.
 */
const hueOf = (icon: string): number => HUES[Number(icon.slice(-1)) - 1] ?? 280;

/**
 * The first pattern takes 12501 to 12505, the second 12510 to 12520, so no icon fits both. The
 * call of book must stay inside an arrow function, because that constant is set further down.
 */
export const families: Family[] = [
  [/^image\/(item|money)\/1250[1-5]\b/, 76, 76, (icon) => itemLike('scroll', hueOf(icon))],
  [/^image\/item\/125(1\d|20)\b/, 76, 76, (icon) => book(hueOf(icon))],
];

/** A bound book, seen from the front. */
const book =
  (hue: number, saturation = 60, word = ''): KitPart['draw'] =>
  (pen, w, h) =>
    at(pen, w / 2, h / 2, () => {
      // Half the width and half the height of the cover, measured from the centre: a 200 by 200
      // picture gets x 60 and y 76, thus a cover of 120 by 152.
      const x = w * 0.3;
      const y = h * 0.38;
      fill(disc(pen, 0, 0, w * 0.48), glow(pen, 0, 0, w * 0.48, hsl(hue, saturation, 70), 'rgba(0, 0, 0, 0)'));
      // The pages come before the cover and 6 further right and down, so that they show just along
      // two edges.
      fill(box(pen, -x + 6, -y + 6, 2 * x, 2 * y, 4), '#f4e6c2');
      stroke(
        fill(box(pen, -x, -y, 2 * x, 2 * y, 4), fade(pen, [-x, -y, x, y], hsl(hue, saturation, 52), hsl(hue, saturation, 26))),
        '#d6a94f',
        w / 50,
      );
      stroke(shape(pen, [-x * 0.7, -y], [-x * 0.7, y]), '#d6a94f', w / 60);
      fill(box(pen, -x * 0.35, -y * 0.7, x, y * 1.4, 3), '#f4e6c2');
      if (word) write(pen, word, x * 0.15, 0, w * 0.16, '#4a3018');
    });
/**
 * A saturation left out becomes the 60 of book; passing 0 gives a grey book whatever the hue.
 */
const big = (word: string, hue: number, saturation?: number): KitPart => ({ size: [200, 200], draw: book(hue, saturation, word) });

/** A round mark with a word: of a line, or of who wears a book. */
const mark = (word: string, hue: number): KitPart => ({
  size: [56, 56],
  draw: (pen, w) => {
    const m = w / 2;
    stroke(fill(disc(pen, m, m, m - 3), glow(pen, m, m, m, hsl(hue, 45, 45), hsl(hue, 40, 22))), '#d6a94f', 2.5);
    write(pen, word, m, m + 1, 26, '#fff3dc');
  },
});
/** The place for a book that is not worn yet. */
const place = (line: string | null): KitPart => ({
  size: [84, 84],
  draw: (pen, w, h) => {
    if (line) stroke(box(pen, 2, 2, w - 4, h - 4, 8), line, 3);
    else fill(box(pen, 1, 1, w - 2, h - 2, 8), 'rgba(10, 20, 20, 0.75)');
  },
});

/**
 * Must stay below the helpers, since these calls run while the module loads.
 */
export const parts: Record<string, KitPart> = {
  '369shubenhui': big('', 0, 0),
  '369shubenjin': big('金', HUES[0]!),
  '369shubenmu': big('木', HUES[1]!),
  '369shubenshui': big('水', HUES[2]!),
  '369shubenhuo': big('火', HUES[3]!),
  '369shubentu': big('土', HUES[4]!),
  '369shubentian': big('天', HUES[5]!),
  '369biaozhijin': mark('金', HUES[0]!),
  '369biaozhimu': mark('木', HUES[1]!),
  '369biaozhishui': mark('水', HUES[2]!),
  '369biaozhihuo': mark('火', HUES[3]!),
  '369biaozhitu': mark('土', HUES[4]!),
  '369iconjuese': mark('主', 20),
  '369iconchongwu': mark('宠', 110),
  '369iconhuoban': mark('伴', 200),
  '369iconshouhu': mark('护', 320),
  '369iconxiantong': mark('童', 50),
  '369iconxingjun': mark('星', 230),
  '369icontianxian': mark('仙', 170),
  '369iconshenmo': mark('魔', 280),
  '357daojukuang01': place('#8f7a4a'),
  '357daojukuang02': place(null),
};
