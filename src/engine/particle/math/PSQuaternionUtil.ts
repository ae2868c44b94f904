/*
 * Builds rotations as x, y, z, w and turns vectors with them. The turn expects a quaternion of
 * length 1, as `rotationAxis2Quaternion` makes from a unit axis, and borrows its temporaries from
 * the shared vector pool.
 */
import { copyValues } from './copyValues';
import * as PSVec3Util from './PSVec3Util';
import { PSVec3Ftry } from './valueFactories';
import { type PSQuaternion, PSQuaternion_UNIT, type PSVec3 } from './values';

export const copy = (source: Readonly<PSQuaternion>, target: PSQuaternion = [0, 0, 0, 1]): PSQuaternion => copyValues(source, target);
export const identity = (q: PSQuaternion): PSQuaternion => copy(PSQuaternion_UNIT, q);

/** The axis has the length 1, the angle is in radians. */
export function rotationAxis2Quaternion(axis: Readonly<PSVec3>, angle: number, out: PSQuaternion): PSQuaternion {
  // A quarter turn about z gives about [0, 0, 0.707, 0.707].
  const sin = Math.sin(angle / 2);
  for (let i = 0; i < 3; i++) out[i] = axis[i] * sin;
  out[3] = Math.cos(angle / 2);
  return out;
}

/** Turns `v`; `out` may be `v`. */
export function quaternionMultiplyVec3(q: Readonly<PSQuaternion>, v: Readonly<PSVec3>, out: PSVec3): PSVec3 {
  const vectors = PSVec3Ftry.ins();
  const axis = vectors.create(q[0], q[1], q[2]);
  const once = PSVec3Util.cross(axis, v, vectors.create(0, 0, 0));
  const twice = PSVec3Util.cross(axis, once, vectors.create(0, 0, 0));
  // Both products are ready by now, so `out` may overwrite `v`. That quarter turn takes [1, 0, 0]
  // to x = 1 - 1 and y = 0 + 1.
  for (let i = 0; i < 3; i++) out[i] = v[i] + once[i] * 2 * q[3] + twice[i] * 2;
  vectors.release(twice);
  vectors.release(once);
  vectors.release(axis);
  return out;
}
