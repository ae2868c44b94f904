import { copyValues } from './copyValues';
import type { PSVec2 } from './values';

export const copy = (source: Readonly<PSVec2>, target: PSVec2 = [0, 0]): PSVec2 => copyValues(source, target);
export const len = (v: Readonly<PSVec2>): number => Math.sqrt(v[0] * v[0] + v[1] * v[1]);

/** In place; a vector without a length stays as it is. */
export function normalize(v: PSVec2): PSVec2 {
  const length = len(v) || 1;
  v[0] /= length;
  v[1] /= length;
  return v;
}
