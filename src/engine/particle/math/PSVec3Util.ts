import { RAD } from '../../../platform/math';
import { copyValues } from './copyValues';
import { type PSVec3, PSVec3_UNIT_X, PSVec3_UNIT_Y } from './values';

type In = Readonly<PSVec3>;

export const copy = (source: In, target: PSVec3 = [0, 0, 0]): PSVec3 => copyValues(source, target);
export function set(v: PSVec3, x: number, y: number, z: number): PSVec3 {
  v[0] = x;
  v[1] = y;
  v[2] = z;
  return v;
}
export const equal = (a: In, b: In): boolean => a[0] === b[0] && a[1] === b[1] && a[2] === b[2];
export const dot = (a: In, b: In): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const len = (v: In): number => Math.sqrt(dot(v, v));

// `out` may be one of the others
export const multiply = (v: In, k: number, out: PSVec3): PSVec3 => set(out, v[0] * k, v[1] * k, v[2] * k);
export const add = (a: In, b: In, out: PSVec3): PSVec3 => set(out, a[0] + b[0], a[1] + b[1], a[2] + b[2]);
export const sub = (a: In, b: In, out: PSVec3): PSVec3 => set(out, a[0] - b[0], a[1] - b[1], a[2] - b[2]);
export const cross = (a: In, b: In, out: PSVec3): PSVec3 => set(out, a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]);

/** In place; a vector without a length stays as it is. */
export function normalize(v: PSVec3): PSVec3 {
  const length = len(v);
  return length ? multiply(v, 1 / length, v) : v;
}
/** Some unit vector at a right angle. */
export const perpendicular = (v: In, out: PSVec3): PSVec3 => normalize(cross(v, v[1] || v[2] ? PSVec3_UNIT_X : PSVec3_UNIT_Y, out));

/** Turns x and y; the z of `out` stays as it is. */
export function rotate(v: In, out: PSVec3, degrees: number): PSVec3 {
  const sin = Math.sin(degrees * RAD);
  const cos = Math.cos(degrees * RAD);
  return set(out, cos * v[0] - sin * v[1], sin * v[0] + cos * v[1], out[2]);
}
