/*
 * Draws a fish from a few filled paths, the tail first and the eye last, so that the body covers
 * where the tail begins. The key settles the hue once, and the pose moves the rest.
 */
import { at, disc, fade, fill, hsl, shape, stroke } from './draw';
import type { Figure } from './figures';

const EDGE = 'rgba(30, 18, 14, 0.75)';

/** A great fish that flies; its number tells the colour. */
export function whale(key: string): Figure {
  // The key needs a number after its first underscore: 1 gives hue 200, 2 gives 267, 3 gives 334.
  const hue = 200 + 67 * (Number(key.split('_')[1]) - 1);
  return (pen, pose) =>
    at(pen, 0, -58 - pose.bob * 3, () => {
      const swing = pose.step * 4;
      for (const side of [-1, 1]) {
        fill(shape(pen, [-34, 0], [-50, 2 + side * 6, -64, side * 22 + swing], [-44, side * 20, -30, 4]), hsl(hue, 60, 45));
        stroke(pen, EDGE, 1);
      }
      shape(pen, [-42, 0], [-26, -26, 8, -26], [46, -26, 50, 0], [48, 24, 10, 24], [-24, 22, -42, 0]).closePath();
      fill(pen, fade(pen, [0, -26, 0, 24], hsl(hue, 75, 72), hsl(hue, 65, 42)));
      stroke(pen, EDGE, 1.4);
      fill(shape(pen, [-10, 16], [16, 26, 47, 8], [40, 24, 10, 23.5], [0, 23, -10, 16]), 'rgba(245, 250, 255, 0.8)');
      fill(shape(pen, [2, 4], [-8, 30 + swing, -26, 38 + swing], [0, 34, 18, 8]), hsl(hue + 20, 70, 58));
      stroke(pen, EDGE, 1);
      fill(disc(pen, 34, -4, 3, 4), '#1c1414');
      for (const x of [-22, -8, 6]) fill(disc(pen, x, -14, 2.4), 'rgba(255, 255, 255, 0.65)');
    });
}
