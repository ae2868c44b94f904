import { expect, test, vi } from 'vitest';
import { tap } from '../../testing/overlays';
import { Clock } from '../platform/Clock';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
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
  const tapAt = (price: number): number => {
    tapMeans(buy, 'rose', price);
    tap(buy);
    return bought();
  };
  expect([10, 10, 10, 20, 20].map(tapAt)).toEqual([1, 2, 3, 3, 3]);
  Clock.ins().step(299);
  expect(tapAt(20)).toBe(3);
  Clock.ins().step(1);
  expect(tapAt(20)).toBe(4);
  tap(other); // has chosen something else
  expect(tapAt(30)).toBe(5);
});
