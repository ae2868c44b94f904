/*
 * Draws the pictures of the ring panels: the four slots, two button plates, the unit signs behind
 * numbers and the ring items. Fixed parts are listed by name, while families match a pattern and
 * derive the drawing from the name.
 */
import { box, fade, fill, stroke, write } from '../../sandbox/pictures/draw';
import { emptySlot, RING } from '../../sandbox/pictures/equipIcons';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/**
 * Goes by the same index as `HUES`: the first ring has the first sign and hue 45.
 */
const SIGNS = '金木水火';
/** Of the four rings, and of what raises them. */
const HUES = [45, 120, 205, 10];

/**
 * `i` counts from 0, but the names below count from 1.
 */
const slot = (i: number): KitPart => ({ size: [84, 84], draw: emptySlot(RING, SIGNS[i]) });
/**
 * The grid leaves 16 on each side: 180 - 32 = 148 and 52 - 32 = 20.
 */
const plate = (ground: string, edge: string): KitPart => ({
  size: [180, 52],
  grid: [16, 16, 148, 20],
  draw: (pen, w, h) => {
    // The box comes first, since `stroke` is given no shape of its own. Its inset of 2 leaves room
    // for the edge.
    fill(box(pen, 2, 2, w - 4, h - 4, 10), ground);
    stroke(pen, edge, 2);
  },
});
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(HUES.map((_, i) => [`03lingjie${i + 1}`, slot(i)])),
  '178lingjie_anniu8_01': plate('#c98a2c', '#ffe9b0'),
  '178lingjie_anniu8_02': plate('#1f4a44', '#6fa79a'),
};
/**
 * Names without an entry are written out as they are.
 */
const UNITS: Record<string, string> = { lingjie_jie: '阶', lingjie_chong: '重' };
/** Behind a number, in the look of its digits. */
const unit: Family[3] = (name) => (pen, width, height) =>
  write(pen, UNITS[name] ?? name, width / 2, height / 2, 34, fade(pen, [0, -16, 0, 16], '#ffffff', '#ffb08a'), '#2a1410');
export const families: Family[] = [
  [/^ui\/meishuzi\/lingjie_/, 48, 48, unit],
  [/^image\/(item|money)\/1360[1-4]\b/, 84, 84, (name) => itemLike('ring', HUES[Number(name.at(-1)) - 1]!)],
];
