/*
 * Checks who hears an event, in which order and how often, when listeners are added twice, removed
 * during an emit, or throw. Taps stand for the types with a shorthand, plain strings for the
 * others.
 */
import { expect, test, vi } from 'vitest';
import { EventDispatcher } from './EventDispatcher';
import { type DisplayEvent, Ev_Tap } from './events';

test('listeners hear by priority, each pair of listener and receiver once', () => {
  const button = new EventDispatcher();
  const heard: string[] = [];
  // A `function` and not an arrow, because the receiver arrives as `this`.
  const say = function (this: unknown): void {
    heard.push(String(this));
  };
  button.aett(say, 'a');
  button.aett(say, 'b');
  button.aett(say, 'a');
  button.aett(say, 'first', false, 5);
  button.aett(say, 'last', false, -1);
  // Equal priorities keep the order of adding, so `c` lands behind `a` but before `last` with its
  // -1.
  button.aett(say, 'c');
  button.off(Ev_Tap, say, 'b');
  button.emit(Ev_Tap);
  expect(heard).toEqual(['first', 'a', 'c', 'last']);
});

test('a listener that is taken out by another one of the same event is not called any more', () => {
  const button = new EventDispatcher();
  const late = vi.fn();
  // The emit still walks the old list, where `late` is now marked as gone and skipped.
  button.once('close', () => button.clearEventListener());
  button.on('close', late);
  // Capturing listeners have a list of their own, so this is no duplicate.
  button.on('close', late, null, true);
  button.emit('close');
  expect(late).toHaveBeenCalledTimes(1); // the capturing one came first
  expect(button.hasListener('close')).toBe(false);
  button.once('close', late);
  for (let i = 0; i < 2; i++) button.emit('close');
  expect(late).toHaveBeenCalledTimes(2);
});

test('one that throws does not silence the others, and the event tells who sent it', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const button = new EventDispatcher();
  const heard: DisplayEvent[] = [];
  button.on('x', () => {
    throw new Error('broken');
  });
  button.on('x', (event) => heard.push(event));
  button.emit('x', { id: 7 });
  expect(heard[0]).toMatchObject({ type: 'x', target: button, data: { id: 7 } });
});

test('too many listeners of one type are reported after the first preload', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const button = new EventDispatcher();
  const add = (count: number): void => {
    // Each round makes a new function, otherwise the repeats would be dropped.
    for (let i = 0; i < count; i++) button.aett(() => {});
  };
  add(50);
  EventDispatcher.INSERT_WARNING = true;
  expect(warn).not.toHaveBeenCalled();
  // The limit is 50, so the 51st is the first to warn.
  add(1);
  expect(warn.mock.calls).toEqual([['EventDispatcher.$insertEventBin list is too large', Ev_Tap, 51]]);
});
