/*
 * Draws the pictures of the king fight: grounds and badges of the segments, their names and
 * grades, and the pieces of a result. Parts are found by fixed keys, while families match a path
 * by pattern and read the digits at the end of its name. Both draw on the table of segments, where
 * names count from 1 and the array from 0.
 */
import { at, colours, disc, type Drawing, fade, fill, glow, shape, stroke, write } from '../../sandbox/pictures/draw';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const { goldLight, ink } = colours;
/** The segments, from the lowest. */
const segments: [name: string, colour: string][] = [
  ['青铜', '#a8744a'],
  ['白银', '#9fb0bc'],
  ['黄金', '#d8a53c'],
  ['钻石', '#4aa8d8'],
  ['王者', '#c8473c'],
];
const ground = (colour: string): KitPart => ({
  size: [116, 116],
  // The radius stays 3 short of the edge, which leaves room for the outer half of the stroke of 4.
  draw: (pen, w, h) => void stroke(fill(disc(pen, w / 2, h / 2, w / 2 - 3), fade(pen, [0, 0, 0, h], '#2a3b3a', colour)), colour, 4),
});
const badge = (name: string, colour: string): KitPart => ({
  size: [88, 88],
  draw: (pen, w, h) => {
    // The last point repeats the first, so the outline is closed for the stroke.
    const shield = shape(
      pen,
      [w * 0.12, h * 0.1],
      [w * 0.88, h * 0.1],
      [w * 0.88, h * 0.6],
      [w / 2, h * 0.96],
      [w * 0.12, h * 0.6],
      [w * 0.12, h * 0.1],
    );
    stroke(fill(shield, fade(pen, [0, 0, 0, h], '#fff6dc', colour)), goldLight, 4);
    // Just the first character of the name is written, such as 青 for 青铜.
    write(pen, name[0]!, w / 2, h * 0.46, h * 0.42, '#ffffff', ink);
  },
});
const word =
  (text: string, colour: string): Drawing =>
  (pen, w, h) =>
    write(pen, text, w / 2, h / 2, h * 0.74, colour, ink, w * 0.96);
const wing = (colour: string): KitPart => ({
  size: [96, 60],
  draw: (pen, w, h) =>
    at(pen, 0, 0, () => {
      // Three feathers share the lower right corner, each with its tip further right and lower. At
      // 96 by 60 the tips lie at 0, 9.6 and 19.2 across and 6, 21.6 and 37.2 down.
      for (let i = 0; i < 3; i++)
        fill(shape(pen, [w, h * 0.9], [w * 0.1 * i, h * (0.1 + 0.26 * i)], [w * 0.7, h * (0.4 + 0.2 * i)], [w, h * 0.9]), colour);
    }),
});
const band = (colour: string): KitPart => ({
  size: [340, 92],
  draw: (pen, w, h) => {
    // The points at half height lie 28 from the sides, which cuts a notch into both ends of the
    // ribbon.
    const ribbon = shape(pen, [4, 10], [w - 4, 10], [w - 28, h / 2], [w - 4, h - 10], [4, h - 10], [28, h / 2], [4, 10]);
    stroke(fill(ribbon, fade(pen, [0, 0, 0, h], colour, '#2a1410')), goldLight, 3);
  },
});

/** Rays behind a result, from its lower edge. */
const light =
  (colour: string): Drawing =>
  (pen, w, h) =>
    fill(disc(pen, w / 2, h, w / 2, h), glow(pen, w / 2, h, w / 2, colour, 'rgba(0, 0, 0, 0)'));

const NAMES = /^ui\/meishuzi\/duanweizi\d/;
/**
 * These names end in two digits, the segment and then the grade: 32 writes Ⅱ in the colour of 黄金.
 * A grade without a numeral gives empty text, but the segment must be 1 to 5.
 */
const GRADES = /^ui\/meishuzi\/duanweishuzi\d/;
export const families: Family[] = [
  [/^ui\/bg\/guang[12]/, 560, 240, (name) => light(name.endsWith('1') ? 'rgba(255, 214, 110, 0.8)' : 'rgba(150, 170, 180, 0.6)')],
  [NAMES, 72, 36, (name) => word(...segments[Number(name.at(-1)) - 1]!)],
  [GRADES, 36, 36, (name) => word(`${'ⅠⅡⅢⅣⅤ'[Number(name.at(-1)) - 1] ?? ''}`, segments[Number(name.at(-2)) - 1]![1])],
];
/**
 * Keys count from 1, so 150di1 and 150duanwei1 belong to 青铜.
 */
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(segments.map(([, colour], i) => [`150di${i + 1}`, ground(colour)])),
  ...Object.fromEntries(segments.map(([name, colour], i) => [`150duanwei${i + 1}`, badge(name, colour)])),
  '95xingxing1': kit.star_on!,
  '95xingxing2': kit.star_off!,
  jiesuan1: wing('#e8b84a'),
  jiesuan2: wing('#7a8a88'),
  jiesuan3: band('#5a6a66'),
  jiesuan4: band('#b43a2e'),
};
