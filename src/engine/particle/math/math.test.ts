/*
 * Checks the number helpers, pools, curves and the spline with small values that can be worked out
 * by hand. Pools and clock are reached through `ins`, so a test can see what a helper has borrowed
 * and let a frame pass.
 */
import { expect, test, vi } from 'vitest';
import { drawNext } from '../../../../testing/particles';
import { Clock } from '../../../platform/Clock';
import { createDynAttr } from '../PSDynAttr';
import { PSSimpleSpline } from '../PSSimpleSpline';
import * as PSMatrix4Util from './PSMatrix4Util';
import * as PSQuaternionUtil from './PSQuaternionUtil';
import * as PSVec3Util from './PSVec3Util';
import { randInRange } from './random';
import { PSMatrix4Ftry, PSVec3Ftry } from './valueFactories';
import type { PSVec3 } from './values';

const near = (...numbers: number[]): unknown[] => numbers.map((number) => expect.closeTo(number, 9));

// The first vector has neither y nor z and is crossed with the y axis; the second is crossed with
// the x axis, giving [0, 0, -2] before it gets length 1.
test.each<[PSVec3, PSVec3]>([
  [
    [1, 0, 0],
    [0, 0, 1],
  ],
  [
    [0, 2, 0],
    [0, 0, -1],
  ],
])('at a right angle to %o lies %o, also when written over it', (v, expected) => {
  expect(PSVec3Util.perpendicular(v, v)).toEqual(near(...expected));
});

test('vectors turn in the picture, or about any axis', () => {
  expect(PSVec3Util.rotate([1, 0, 5], [9, 9, 9], 90)).toEqual(near(0, 1, 9));
  const turn = PSQuaternionUtil.rotationAxis2Quaternion([0, 0, 1], Math.PI / 2, [0, 0, 0, 1]);
  const v: PSVec3 = [1, 0, 0];
  expect(PSQuaternionUtil.quaternionMultiplyVec3(turn, v, v)).toEqual(near(0, 1, 0));
  expect(PSVec3Ftry.ins().getRetainCount()).toBe(0);
});

test('a matrix takes rows, and its copy is its own', () => {
  // The shift stands in the last row, so w = 1 adds 5, 6 and 7.
  const move = PSMatrix4Util.copy([1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 5, 6, 7, 1]);
  expect(PSMatrix4Util.transformVec4(move, [1, 2, 3, 1], [0, 0, 0, 0])).toEqual([6, 8, 10, 1]);
});

test('inner whole numbers come twice as often as the ends', () => {
  const share = (u: number): number => {
    drawNext(u);
    return randInRange(0, 3);
  };
  // 0.16 * 3 still rounds to 0 and 0.17 * 3 to 1, so an end gets a sixth of the draws and an inner
  // number a third.
  expect([0, 0.16, 0.17, 0.49, 0.5, 0.83, 0.84, 0.99].map(share)).toEqual([0, 0, 1, 1, 2, 2, 3, 3]);
});

test('temporaries that are never released cause a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const vectors = PSVec3Ftry.ins();
  const lent = Array.from({ length: 12 }, () => vectors.create(1, 2, 3));
  // This frame finds all 12 still lent; the second one comes after the release and stays silent.
  Clock.ins().step(16);
  for (const vector of lent) vectors.release(vector);
  Clock.ins().step(16);
  // The last list released is the first lent again. Taking it leaves 11 free, above the limit of
  // 10, hence the second warning.
  expect(vectors.create(0, 0, 0)).toBe(lent.at(-1));
  expect(warn.mock.calls).toEqual([
    ['PSVec3Ftry retainCount != 0, forget to release?', 12],
    ['PSVec3Ftry.create pool is to large, forget to release?', 11],
  ]);
});

test('a matrix that was used before is the identity again', () => {
  const matrices = PSMatrix4Ftry.ins();
  const used = matrices.create();
  used.fill(7);
  matrices.release(used);
  expect(matrices.create()).toEqual([1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1]);
});

test.each([
  ['rises', [0, 0, 1, 10], [5, 10, 10, -5, 5]],
  ['is given out of order', [1, 10, 0, 0], [5, 10, 10, -5, 5]],
  ['has one point', [0.3, 7], [7, 7, 7, 7, 7]],
  ['has no point', [], [0, 0, 0, 0, 0]],
  ['jumps at its start', [0.9, 1, 0.9, 2], [1, 2, 2, 1, 1]],
])('a curve that %s', (_, points, expected) => {
  const curve = createDynAttr('curved', points)!;
  // Time 1.2 keeps the last value, while -0.5 goes on along the first slope to -5. Asking for 0.5
  // again at the end shows that time may run back.
  expect([0.5, 1, 1.2, -0.5, 0.5].map((time) => curve.getValue(time))).toEqual(expected);
});

test('a spline is smooth, and its ends are its first and last point', () => {
  const spline = new PSSimpleSpline();
  const at = (t: number): PSVec3 => {
    const out: PSVec3 = [-1, -1, -1];
    spline.interpolate(t, out);
    return out;
  };
  expect(at(0.5)).toEqual([-1, -1, -1]);
  for (const x of [0, 10, 20]) spline.addPoint([x, 0, 0]);
  // 0.25 lies halfway to the second point, where a straight line would give 5.
  expect([0, 0.25, 0.5, 1].map((t) => at(t)[0])).toEqual([0, 4.375, 10, 20]);
});
