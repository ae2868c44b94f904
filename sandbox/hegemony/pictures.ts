import { colours, type Drawing, fill, box, shape, stroke, write } from '../pictures/draw';
import type { Family } from '../pictures/ofFeatures';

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
export const words = { wangcheng: '王城', ...Object.fromEntries(Array.from('一二三四五六', (town, i) => [`biancheng${i + 1}`, `边城${town}`])) };
