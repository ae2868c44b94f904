/*
 * Drives the shared clock by hand, so that no test waits for real time. Each test notes the calls
 * in a log or a mock, steps the clock and compares, which pins down the order within a frame and
 * what survives it.
 */
import { expect, test, vi } from 'vitest';
import { Clock } from './Clock';

test('a frame runs what was put off, timers, listeners and then what comes before drawing', () => {
  const clock = Clock.ins();
  const log: string[] = [];
  clock.callLater(() => {
    log.push('later');
    clock.callLater(() => log.push('later still'));
  });
  clock.onFrame((dt) => log.push(`frame ${dt}`));
  clock.after(20, () => log.push('timer'));
  clock.nextFrame(() => log.push('next'));
  clock.step(20);
  expect(log).toEqual(['next', 'timer', 'frame 0.02', 'later', 'later still']);
});

test('timers run in the order in which they are due, never inside the call that starts them', () => {
  const clock = Clock.ins();
  const log: string[] = [];
  clock.after(30, () => log.push('30'));
  clock.after(10, () => {
    log.push('10');
    // Due at once, but the list of due timers was drawn up before this call, so it waits for the
    // next step.
    clock.after(0, () => log.push('0'));
  });
  clock.step(100);
  expect(log).toEqual(['10', '30']);
  clock.step(1);
  expect(log).toEqual(['10', '30', '0']);
});

test('a repeating timer keeps its pace, ends after its count, and runs once after a long sleep', () => {
  const clock = Clock.ins();
  const tick = vi.fn();
  const counted = vi.fn();
  const timer = clock.every(50, tick);
  clock.every(50, counted, 3);
  // Frames of 30 miss the multiples of 50, yet 1000 / 50 gives 20 calls, since each due time
  // builds on the last one and not on the late frame.
  clock.advance(1000, 30);
  expect(tick.mock.calls.length).toBe(20);
  expect(counted).toHaveBeenCalledTimes(3);
  clock.step(60_000);
  clock.advance(40);
  expect(tick).toHaveBeenCalledTimes(21);
  timer.stop();
  clock.advance(200);
  expect(tick).toHaveBeenCalledTimes(21);
  expect(clock.load).toBe(0);
});

test('frame listeners may end and start others, and one that throws harms none', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const clock = Clock.ins();
  const log: string[] = [];
  clock.onFrame(() => {
    throw new Error('broken');
  });
  const endA = clock.onFrame(() => {
    log.push('a');
    // `b` has not had its turn in this frame yet and so never runs.
    endB();
    endA();
    clock.onFrame(() => log.push('c'));
  });
  const endB = clock.onFrame(() => log.push('b'));
  clock.step(20);
  clock.step(20);
  expect(log).toEqual(['a', 'c']);
  // The broken listener and `c` remain.
  expect(clock.load).toBe(2);
});
