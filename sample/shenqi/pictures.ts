/*
 * Draws the artifact icons and the kit parts of their panels in code. Small factories take
 * colours, a text or a hue and return a drawing or a part with its size. The emblems are drawn
 * around the origin, and a wrapper moves them to the middle of the icon and scales them. Item
 * icons are matched by path, while the parts are looked up by name, several of them made in
 * numbered runs.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, hsl, type Pen, shape, stroke, write } from '../../sandbox/pictures/draw';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const { gold, goldDeep, goldLight, ink } = colours;
const POINTS = ['涌泉', '照海', '中注', '商曲', '神藏', '俞府', '廉泉', '承浆', '百会'];

const point =
  (light: string, dark: string): Drawing =>
  (pen, w) => {
    const r = w / 2;
    // The second disc is 3 smaller in radius, so this one stays visible as a rim: at a width of 48
    // the radii are 22 and 19.
    fill(disc(pen, r, r, r - 2), goldDeep);
    fill(disc(pen, r, r, r - 5), glow(pen, r * 0.8, r * 0.7, r, '#ffffff', light, dark));
  };
const line = (style: string): KitPart => ({ size: [80, 10], draw: (pen, w, h) => void fill(box(pen, 0, 2, w, h - 4, 3), style) });
const word = (text: string, colour: string): KitPart => ({ size: [52, 28], draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 22, colour, ink) });
const skill = (hue: number): KitPart => ({
  size: [70, 70],
  draw: (pen, w) => {
    fill(box(pen, 0, 0, w, w, 8), fade(pen, [0, 0, w, w], hsl(hue, 60, 45), hsl(hue, 70, 14)));
    // The outlines grow outwards while their hue moves on by 20: a skill of hue 210 gets 210, 230
    // and 250.
    for (let i = 0; i < 3; i++) stroke(disc(pen, w / 2, w / 2, 10 + i * 9, 6 + i * 8, i), hsl(hue + i * 20, 90, 75), 3);
  },
});

/**
 * The gradient has fixed coordinates around the origin, so the pieces of one emblem share one
 * light.
 */
const metal = (pen: Pen): Pen => stroke(fill(pen, fade(pen, [-20, -26, 20, 28], goldLight, gold, goldDeep)), ink, 1.6);
const mirror = (pen: Pen): void => {
  // The handle comes first because the disc must cover its upper end: it starts at 14 and the disc
  // reaches down to 18.
  metal(box(pen, -4, 14, 8, 17, 3));
  metal(disc(pen, 0, -5, 23));
  fill(disc(pen, 0, -5, 17), fade(pen, [-12, -20, 12, 12], '#f4fdff', '#8fd0ea', '#3d7fa8'));
};
const bell = (pen: Pen): void => {
  stroke(disc(pen, 0, -24, 5), goldDeep, 4);
  metal(shape(pen, [0, -22], [-17, -20, -17, 0], [-17, 14, -25, 22], [25, 22], [17, 14, 17, 0], [17, -20, 0, -22]));
  for (const y of [-4, 10]) stroke(shape(pen, [-17, y], [17, y]), goldDeep, 3);
};
const tripod = (pen: Pen): void => {
  for (const x of [-15, 0, 15]) metal(box(pen, x - 3, 10, 6, 19, 2));
  for (const x of [-17, 17]) stroke(box(pen, x - 5, -25, 10, 14, 4), goldDeep, 4);
  metal(shape(pen, [-25, -12], [-24, 18, 0, 18], [24, 18, 25, -12], [-25, -12]));
  stroke(shape(pen, [-22, -2], [22, -2]), goldDeep, 3);
};
const artifact =
  (emblem: (pen: Pen) => void): Drawing =>
  (pen, w) => {
    fill(disc(pen, w / 2, w / 2, 34), glow(pen, w / 2, w / 2, 34, 'rgba(255, 240, 180, 0.5)', 'rgba(255, 230, 150, 0)'));
    // Emblems are laid out for an icon 76 wide, the size given in the family, where the scale is
    // 1.
    at(pen, w / 2, w / 2, () => emblem(pen), 0, w / 76);
  };
/** Sword, mirror, bell and tripod, as the table "shenqi" names them. */
const artifacts = [itemLike('blade', 210), artifact(mirror), artifact(bell), artifact(tripod)];
/**
 * The last digit picks the drawing: 12803 takes index 2, the bell. The pattern admits only 1 to 4,
 * which is what the assertion relies on.
 */
export const families: Family[] = [[/^image\/item\/1280[1-4]\b/, 76, 76, (icon) => artifacts[Number(icon.at(-1)) - 1]!]];

/**
 * Numbered names start at 1 and follow the order of their arrays, so moving an entry changes which
 * picture a name gets: the fourth hue, 120, becomes 13danyao4.
 */
export const parts: Record<string, KitPart> = {
  '13jingluo1': line('#ffd86b'),
  '13jingluo2': line('#4a6a74'),
  '13xuedian1': { size: [48, 48], draw: point('#ffd86b', '#b06a10') },
  '13xuedian2': { size: [48, 48], draw: point('#8dff7a', '#1c7a3c') },
  '13xuedian3': { size: [48, 48], draw: point('#7d9aa3', '#25414a') },
  '220weijihuo': { size: [96, 40], draw: (pen, w, h) => write(pen, '未激活', w / 2, h / 2, 28, goldLight, ink) },
  ...Object.fromEntries(
    POINTS.flatMap((name, i) => [
      [`13xuewei${i + 1}`, word(name, '#ffe9b0')],
      [`13xuewei${i + 1}_hui`, word(name, '#93a7ab')],
    ]),
  ),
  ...Object.fromEntries(
    [0, 30, 210, 120, 160, 280, 50, 190].map((hue, i) => [`13danyao${i + 1}`, { size: [80, 80], draw: itemLike('pill', hue) } satisfies KitPart]),
  ),
  ...Object.fromEntries([350, 210, 130].map((hue, i) => [`220yuanhunjineng${i + 1}`, skill(hue)])),
};
