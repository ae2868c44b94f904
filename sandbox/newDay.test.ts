/*
 * Lets a whole day pass on fake timers for one role, and compares push, day number and sign-in
 * before and after.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { serverDay } from '../sample/activity/server/calendar';
import { handlers } from '../sample/fuli/server';
import { DAY } from '../src/common/timeUnits';
import { sandboxPlayer } from '../testing/sandboxRole';
import { enterWorld } from './server/handlers';

afterEach(() => void vi.useRealTimers());

test('at midnight a role in the world hears of the new day, and can sign in again', () => {
  // Timers set before this call would stay on the real clock, and the advance below could not fire
  // them.
  vi.useFakeTimers();
  const told: string[] = [];
  const player = sandboxPlayer((name) => told.push(name));
  player.state.players.add(player);
  enterWorld(player);
  const day = serverDay(player);
  const signIn = (): unknown => handlers.WelfareSignInRwdReq!({ signInType: 1 }, player);
  signIn();
  expect(signIn).toThrow();
  expect(told).not.toContain('ZeroPointNty');
  vi.advanceTimersByTime(DAY * 1000);
  expect(told.filter((name) => name === 'ZeroPointNty')).toHaveLength(1);
  expect(serverDay(player)).toBe(day + 1);
  // Throws, and so fails the test, if the refusal from before midnight still holds.
  signIn();
});
