import { expect, test, vi } from 'vitest';
import { tap } from '../../testing/overlays';
import { Clock } from '../platform/Clock';
import { RectShape } from '../platform/display/RectShape';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
import { DOUBLE_TAP, SEEN, Touches } from '../platform/Touches';
import { withProps } from '../platform/withProps';
import { tapMeans } from './tapMeans';
import { bindTap } from './touch';

/** Two buttons in a row of their own. */
function setUp(): { buy: SceneNode; other: SceneNode; bought: () => number } {
  const row = Stage.ins().addChild(new SceneNode());
  const buy = row.addChild(new SceneNode());
  const other = row.addChild(new SceneNode());
  const fn = vi.fn();
  bindTap(buy, fn, false);
  bindTap(other, () => {}, false);
  tapMeans(buy, 'rose', 10);
  return { buy, other, bought: () => fn.mock.calls.length };
}

test('the next tap on a button waits until the player has read what it takes now, and no other tap waits', () => {
  const { buy, other, bought } = setUp();
  const tapAfter = (ms: number, price: number): number => {
    Clock.ins().advance(ms);
    tapMeans(buy, 'rose', price);
    tap(buy);
    return bought();
  };
  expect([0, 0, 0].map((ms) => tapAfter(ms, 10))).toEqual([1, 2, 3]);
  expect([0, 300].map((ms) => tapAfter(ms, 20))).toEqual([3, 4]); // a pause is long enough
  expect([0, 200, 200, 199, 1].map((ms) => tapAfter(ms, 30))).toEqual([4, 4, 4, 4, 5]); // who taps on and on needs more
  tap(other); // has chosen something else
  expect(tapAfter(0, 40)).toBe(6);
});

test('who puts the finger down before he has read it has not meant it, however late he lifts it', () => {
  const { buy, bought } = setUp();
  buy.addChild(withProps(new RectShape(), { width: 50, height: 50 }));
  const tapFor = (ms: number): number => {
    Touches.ins().begin(1, 5, 5);
    Clock.ins().advance(ms);
    Touches.ins().end(1, 5, 5);
    return bought();
  };
  expect(tapFor(100)).toBe(1);
  tapMeans(buy, 'rose', 20);
  Clock.ins().advance(DOUBLE_TAP - 20);
  expect(tapFor(100)).toBe(1);
  Clock.ins().advance(SEEN);
  expect(tapFor(100)).toBe(2);
});
