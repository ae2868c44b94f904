/*
 * Draws neidans for the sample: icons matched by the path of the item, and round parts for the
 * empty slots. The two lock marks are borrowed from the companion pictures.
 */
import { disc, fill, glow, hsl, stroke, write } from '../../sandbox/pictures/draw';
import { companionMarks } from '../../sandbox/pictures/companionMarks';
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/**
 * Looked up by the last digit of the icon less 1: 11812 gives index 1, hue 200. Digits without an
 * entry, such as 0 or 7, fall back to hue 0.
 */
const HUES = [10, 200, 120, 40, 55, 290];
/** A neidan is a pill in the colour of its slot. */
export const families: Family[] = [
  [/^image\/item\/1181\d\b/, 76, 76, (icon) => itemLike('pill', HUES[Number(icon.slice(-1)) - 1] ?? 0)],
  [/^image\/item\/1183\d\b/, 76, 76, (icon) => itemLike('lotus', 90 * Number(icon.slice(-1)))],
];

/** An empty slot. */
const slot = (word: string, hue: number): KitPart => ({
  size: [80, 80],
  draw: (pen, w) => {
    const m = w / 2;
    // The radius stays 3 short of the edge, 37 of 40, so that the outline is not cut off.
    stroke(fill(disc(pen, m, m, m - 3), glow(pen, m, m, m, hsl(hue, 35, 62), hsl(hue, 30, 40))), '#75481c', 2);
    write(pen, word, m, m + 2, 26, '#fff3dc');
  },
});
export const parts: Record<string, KitPart> = {
  '67neidantype1': slot('炎', 10),
  '67neidantype2': slot('水', 200),
  '67neidantype3': slot('金', 55),
  '67neidantype4': slot('土', 40),
  '67neidantype5': slot('木', 120),
  '67neidantype6': slot('元', 290),
  '15suoding': companionMarks['67suoding']!,
  '15weisuoding': companionMarks['67weisuoding']!,
};
