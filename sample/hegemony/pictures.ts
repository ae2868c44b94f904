import { box, colours, disc, type Drawing, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const { ink, paper, red } = colours;

/** A tower on the small map of the cross-server fight; the royal city, town 1, has a red roof. */
const miniTown =
  (town: string): Drawing =>
  (pen, w, h) => {
    stroke(fill(box(pen, w * 0.2, h * 0.5, w * 0.6, h * 0.36), paper), ink, 5);
    stroke(fill(shape(pen, [3, h * 0.54], [w / 2, h * 0.2], [w - 3, h * 0.54], [3, h * 0.54]), town === '1' ? red : colours.jade), ink, 5);
  };
/** Over a border town. */
const townNumber =
  (name: string): Drawing =>
  (pen, w, h) =>
    write(pen, name.slice(-1), w / 2, h / 2, h * 0.8, '#ffffff', ink);

export const families: Family[] = [
  [/^image\/kuafufight\//, 92, 139, miniTown],
  [/^ui\/meishuzi\/zuobiao/, 36, 40, townNumber],
];
/** The badge of a camp, on the sheet of its results. */
const badge = (word: string, colour: string): KitPart => ({
  size: [112, 112],
  draw: (pen, w, h) => {
    stroke(fill(disc(pen, w / 2, h / 2, w / 2 - 3), colour), colours.goldLight, 5);
    write(pen, word, w / 2, h / 2 + 2, 64, '#ffffff', ink);
  },
});
export const parts = { '158ren2': badge('人', '#3f86d0'), '158xian2': badge('仙', '#c8962c'), '158mo2': badge('魔', '#9a5bd0') };
export const words = {
  wangcheng: '王城',
  ...Object.fromEntries(Array.from('一二三四五六', (town, i) => [`biancheng${i + 1}`, `边城${town}`])),
};
export const tags = { yizhenwang: '已阵亡' };
