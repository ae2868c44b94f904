import { beforeEach, describe, expect, test } from 'vitest';
import { Clock } from './Clock';
import { RectShape } from './display/RectShape';
import { Ev_ReleaseOutside, Ev_Tap, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd, Ev_TouchMove } from './events';
import { SceneNode } from './SceneNode';
import { Stage } from './Stage';
import { DOUBLE_TAP, Touches } from './Touches';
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

test.each<[what: string, press: (node: RectShape) => unknown]>([
  ['shrank', (node) => (node.width = 90)],
  ['lit up', (node) => node.parent!.addChild(withProps(new RectShape(), { width: 100, height: 100 }))],
])('a slightly moved touch taps its first target, even one that %s when pressed', (_what, press) => {
  const control = Stage.ins().addChild(new SceneNode());
  const node = control.addChild(withProps(new RectShape(), { width: 100, height: 100 }));
  let taps = 0;
  node.on(Ev_TouchBegin, () => press(node));
  control.on(Ev_Tap, () => taps++);
  Touches.ins().begin(1, 97, 50);
  Touches.ins().end(1, 99, 52);
  expect(taps).toBe(1);
});

describe('quick taps in one place are for the control that the first one hit', () => {
  let heard: string[];
  beforeEach(() => void (heard = []));
  function put(name: string, x = 0, act = (): void => {}): RectShape {
    const control = Stage.ins().addChild(withProps(new RectShape(), { x, width: 100, height: 100 }));
    control.on(Ev_Tap, () => {
      heard.push(name);
      act();
    });
    return control;
  }
  function tap(x: number): void {
    Touches.ins().begin(0, x, 50);
    Touches.ins().end(0, x, 50);
  }
  const wait = (ms: number): void => Clock.ins().advance(ms);

  test.each<[what: string, act: (first: RectShape) => void]>([
    ['has opened over it', () => put('other')],
    ['has taken its place', (first) => (put('other'), (first.visible = false))],
    ['lay below it', (first) => first.removeSelf()],
  ])('so what %s hears none of them', (_what, act) => {
    put('other');
    const first = put('first', 0, () => act(first));
    tap(50);
    wait(DOUBLE_TAP - 20);
    tap(60);
    expect(heard).toEqual(['first']);
    wait(DOUBLE_TAP);
    tap(60);
    expect(heard).toEqual(['first', 'other']);
  });

  test('and that hears them all, also when it moves, as does what stood beside it', () => {
    const first = put('first', 0, () => (first.x += 5));
    put('beside', 130);
    for (const x of [5, 10, 15, 99, 131]) tap(x);
    expect(heard).toEqual(['first', 'first', 'first', 'first', 'beside']);
  });

  test('unless the finger goes on for so long that the player must have seen what is new', () => {
    put('first', 0, () => put('new'));
    for (const at of [0, 200, 400, 600]) {
      expect(heard).toEqual(at ? ['first'] : []);
      tap(50);
      wait(200);
    }
    expect(heard).toEqual(['first', 'new']);
  });

  test('and what comes with a late answer is not tapped before it can be seen', () => {
    put('first');
    tap(50);
    wait(2000);
    put('new');
    for (const heardNow of [['first'], ['first', 'new']]) {
      wait(200);
      tap(50);
      expect(heard).toEqual(heardNow);
    }
  });

  test('nor what lay below, when a late answer closes the window', () => {
    put('below');
    const window = Stage.ins().addChild(new SceneNode());
    window.addChild(put('first'));
    tap(50);
    wait(2000);
    window.removeSelf();
    for (const heardNow of [['first'], ['first', 'below']]) {
      wait(200);
      tap(50);
      expect(heard).toEqual(heardNow);
    }
  });

  test('also on a slow device, which shows what is new only at the end of a long frame', () => {
    put('first', 0, () => put('new'));
    tap(50);
    Clock.ins().step(700);
    tap(50);
    expect(heard).toEqual(['first']);
  });

  test('also when something opens while the finger is down', () => {
    put('first');
    Touches.ins().begin(0, 50, 50);
    put('new');
    Touches.ins().end(0, 50, 50);
    wait(100);
    tap(50);
    expect(heard).toEqual([]);
  });
});
