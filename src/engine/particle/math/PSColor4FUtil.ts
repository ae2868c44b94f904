/*
 * Computes colours part by part, alpha treated like the other three. The arithmetic hands finished
 * numbers to `set`, so nothing is read from an operand after `out` has been written.
 */
import { copyValues } from './copyValues';
import type { PSColor4F } from './values';

type In = Readonly<PSColor4F>;

/**
 * Nothing is clamped: adding 0.75 and 0.5 leaves 1.25 in that part.
 */
function set(color: PSColor4F, red: number, green: number, blue: number, alpha: number): PSColor4F {
  color[0] = red;
  color[1] = green;
  color[2] = blue;
  color[3] = alpha;
  return color;
}
export const copy = (source: In, target: PSColor4F = [0, 0, 0, 0]): PSColor4F => copyValues(source, target);

// `out` may be one of the others
export const add = (a: In, b: In, out: PSColor4F): PSColor4F => set(out, a[0] + b[0], a[1] + b[1], a[2] + b[2], a[3] + b[3]);
export const sub = (a: In, b: In, out: PSColor4F): PSColor4F => set(out, a[0] - b[0], a[1] - b[1], a[2] - b[2], a[3] - b[3]);
export const scale = (a: In, k: number, out: PSColor4F): PSColor4F => set(out, a[0] * k, a[1] * k, a[2] * k, a[3] * k);
export const multiply = (a: In, b: In, out: PSColor4F): PSColor4F => set(out, a[0] * b[0], a[1] * b[1], a[2] * b[2], a[3] * b[3]);
