import { at } from '../../sandbox/pictures/draw';
import { icon } from '../../sandbox/pictures/hudIcons';
import { itemFrames } from '../../sandbox/pictures/itemFrames';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Jades in a colour each, the stars of the qishu, which shine brighter with each stage, and skills as scrolls. */
export const families: Family[] = [
  [/^image\/item\/1262\d\b/, 76, 76, (icon) => itemLike('gem', 45 * Number(icon.slice(-1)))],
  [/^image\/item\/126[567]\d\b/, 76, 76, (icon) => itemLike('gem', 60 * Number(icon.slice(-1)) + 20)],
  [/^image\/item\/(1080\d|1[56]0\d)\b/, 76, 76, (icon) => itemLike('scroll', 70 * Number(icon.slice(-1)))],
];

const SIZE = 60;
/** A point of a qishu. */
const point = (emblem: 'gem' | 'scroll', hue: number): KitPart => ({
  size: [SIZE, SIZE],
  draw: (pen) => at(pen, 0, 0, () => itemLike(emblem, hue)(pen, 76, 76), 0, SIZE / 76),
});
/** From the highest quality down. */
const FRAMES = ['hong', 'cheng', 'zi', 'lan', 'lv', 'bai'];
export const parts: Record<string, KitPart> = {
  bar_fengmo: icon('plum', 'mask', 84),
  fengmo_seal: icon('plum', 'mask', 216),
  fengmo_star: point('gem', 45),
  fengmo_book: point('scroll', 280),
  ...Object.fromEntries(FRAMES.map((hue, i) => [`88fabaodi${i + 1}`, itemFrames[`65${hue}kuang`]!])),
};
