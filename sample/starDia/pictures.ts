/*
 * Draws the gems of the star map, four hues in four shades each, and lists them by picture name.
 */
import { fill, shape, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** One colour a row of the map, from dark to light. */
const HUES = [205, 280, 25, 150];
const gem = (hue: number, light: number): KitPart => ({
  size: [60, 60],
  draw: (pen) => {
    shape(pen, [30, 4], [54, 20], [54, 40], [30, 56], [6, 40], [6, 20]).closePath();
    stroke(fill(pen, `hsl(${hue}, 75%, ${light}%)`), '#fbe7a8', 3);
    fill(shape(pen, [30, 12], [45, 22], [30, 30], [15, 22]), 'rgba(255, 255, 255, 0.45)');
  },
});
/**
 * The second row and column 3 give 232baoshi023, in hue 280 at 66 percent lightness.
 */
export const parts: Record<string, KitPart> = Object.fromEntries(
  HUES.flatMap((hue, row) => [0, 1, 2, 3].map((column): [string, KitPart] => [`232baoshi0${row + 1}${column}`, gem(hue, 45 + 7 * column)])),
);
