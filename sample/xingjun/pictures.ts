/*
 * Draws the lit and the unlit jewel from one shape with two pairs of colours.
 */
import { colours, fade, fill, type Pen, shape, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** A step of exp, lit or not. */
const jewel = (light: string, dark: string): KitPart => ({
  size: [36, 36],
  draw: (pen: Pen, w, h) => {
    // Traced anew for the filling and for the rim; at 36 by 36 the corners are (18, 3), (32, 18),
    // (18, 33) and (4, 18).
    const rim = (): Pen => shape(pen, [w / 2, 3], [w - 4, h / 2], [w / 2, h - 3], [4, h / 2], [w / 2, 3]);
    fill(rim(), fade(pen, [0, 0, 0, h], light, dark));
    stroke(rim(), colours.goldDeep, 2);
  },
});
export const parts: Record<string, KitPart> = { '202baoshi1': jewel('#b8f4ff', '#2878c8'), '202baoshi2': jewel('#8d9a96', '#4a5653') };
