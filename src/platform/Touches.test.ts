import { expect, test } from 'vitest';
import { RectShape } from './display/RectShape';
import { Ev_ReleaseOutside, Ev_Tap, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd, Ev_TouchMove } from './events';
import { Stage } from './Stage';
import { Touches } from './Touches';
import { withProps } from './withProps';

const types = { begin: Ev_TouchBegin, move: Ev_TouchMove, end: Ev_TouchEnd, cancel: Ev_TouchCancel, outside: Ev_ReleaseOutside, tap: Ev_Tap };

/** Two buttons, at x 0 and 100; `log` has what the stage hears of them. */
function setUp(): { log: string[]; left: RectShape; touches: Touches } {
  const log: string[] = [];
  for (const [word, type] of Object.entries(types))
    Stage.ins().on(type, ({ target, stageX }) => log.push(`${word} ${(target as RectShape).name} ${stageX}`));
  const [left] = ['left', 'right'].map((name, i) => Stage.ins().addChild(withProps(new RectShape(), { name, x: i * 100, width: 50, height: 50 })));
  return { log, left, touches: Touches.ins() };
}

test('down and up on the same node is a tap', () => {
  const { log, touches } = setUp();
  touches.begin(1, 5, 5);
  touches.move(1, 9, 5);
  touches.end(1, 8, 5);
  touches.move(1, 9, 5); // a mouse that only hovers
  expect(log).toEqual(['begin left 5', 'move left 9', 'end left 8', 'tap left 8']);
});

test('releasing elsewhere is no tap, and the node gets a release-outside event', () => {
  const { log, touches } = setUp();
  touches.begin(1, 5, 5);
  touches.begin(2, 110, 5);
  touches.end(1, 120, 5);
  touches.cancel(2);
  touches.end(2, 110, 5);
  expect(log).toEqual(['begin left 5', 'begin right 110', 'end right 120', 'outside left 120', 'cancel right 0']);
});

test('a node that is gone takes no tap, and stage listeners still get the release', () => {
  const { log, left, touches } = setUp();
  touches.begin(1, 5, 5);
  left.removeSelf();
  touches.move(1, 6, 5);
  touches.end(1, 6, 5);
  expect(log).toEqual(['begin left 5', 'move stage 6', 'end stage 6']);
});

test('a slightly moved touch taps its first target, even one that shrank when pressed', () => {
  const node = Stage.ins().addChild(withProps(new RectShape(), { width: 100, height: 100 }));
  let taps = 0;
  node.on(Ev_TouchBegin, () => (node.width = 90));
  node.on(Ev_Tap, () => taps++);
  Touches.ins().begin(1, 97, 50);
  Touches.ins().end(1, 99, 52);
  expect(taps).toBe(1);
});
