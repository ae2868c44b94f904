import { expect, test, vi } from 'vitest';
import { tap } from '../../testing/overlays';
import { Clock } from '../platform/Clock';
import { Ev_Tap } from '../platform/events';
import { RectShape } from '../platform/display/RectShape';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
import { DOUBLE_TAP, SEEN, Touches } from '../platform/Touches';
import { withProps } from '../platform/withProps';
import { answerTo, tapMeans } from './tapMeans';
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

test.each([
  ['the push comes before the answer', ['push', 'answer'], 0, 2],
  ['the push comes after it', ['answer', 'push'], 0, 2],
  ['no push has come yet', ['answer'], 0, 1],
  ['no push comes at all', ['answer'], DOUBLE_TAP, 2],
  ['nothing was answered', [], 0, 2],
])('the second tap of a double one waits for what the first has changed: %s', (_case, happens, wait, heard) => {
  const { buy, bought } = setUp();
  let reply = (): void => {};
  const draw = (): void => tapMeans(buy, 'rose', 10);
  buy.on(Ev_Tap, () => (reply = answerTo(draw) as () => void));
  tap(buy);
  for (const event of happens) (event === 'push' ? draw : reply)();
  Clock.ins().advance(wait);
  tap(buy);
  expect(bought()).toBe(heard);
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
