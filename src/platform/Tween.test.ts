/*
 * Moves the shared clock by hand, in frames of a chosen length, and compares what the tweens wrote
 * to plain objects with the values worked out from the time. All tweens hang on the one
 * `Clock.ins()`, so two tests also check that its load is back at 0 at the end.
 */
import { expect, test } from 'vitest';
import { Clock } from './Clock';
import { backOut, linear, quadOut, sineIn, sineInOut, sineOut, Tween } from './Tween';

test('a chain lasts exactly as long as its steps, whatever the frames', () => {
  const node = { x: 0, alpha: 1 };
  const log: number[] = [];
  Tween.get(node)
    .to({ x: 100 }, 100)
    .call(() => log.push(Clock.ins().now))
    .wait(50)
    .to({ x: 0, alpha: 0 }, 100);
  Clock.ins().advance(70, 35);
  expect(node.x).toBeCloseTo(70);
  Clock.ins().advance(105, 35);
  // Of 175 ms, 100 went to the first step and 50 to the wait, so the last step stands at 25 of
  // 100.
  expect(node).toEqual({ x: expect.closeTo(75), alpha: expect.closeTo(0.75) });
  Clock.ins().advance(105, 35);
  expect(node).toEqual({ x: 0, alpha: 0 });
  expect([log, Tween.isTweening(node), Clock.ins().load]).toEqual([[106], false, 0]);
});

test('a loop goes on until all tweens of its target are removed', () => {
  const node = { x: 0, y: 0 };
  Tween.get(node, { loop: true }).to({ x: 10 }, 50).to({ x: 0 }, 50);
  Tween.get(node).to({ y: 10 }, 5000);
  Clock.ins().advance(1030, 10);
  // Ten loops of 100 ms, then 30 of the 50 ms on the way to 10: 10 * 30 / 50 = 6.
  expect(node.x).toBeCloseTo(6);
  Tween.removeTweens(node);
  Clock.ins().advance(50);
  expect(node.x).toBeCloseTo(6);
  expect(Clock.ins().load).toBe(0);
});

test('properties are set in the order in which they are given', () => {
  const log: string[] = [];
  const node = {
    set factor(value: number) {
      log.push(`factor ${value}`);
    },
    get factor(): number {
      return 0;
    },
    set y(value: number) {
      log.push(`y ${value}`);
    },
    get y(): number {
      return 0;
    },
  };
  Tween.get(node).to({ factor: 1, y: 2 }, 10);
  // One frame covers the whole step, so each setter is called just once, with its exact goal.
  Clock.ins().step(10);
  expect(log).toEqual(['factor 1', 'y 2']);
});

test.each(Object.entries({ linear, sineIn, sineOut, sineInOut, quadOut, backOut }))('%s starts at 0 and ends at 1', (_, ease) => {
  expect([ease(0), ease(1)]).toEqual([expect.closeTo(0), expect.closeTo(1)]);
});
