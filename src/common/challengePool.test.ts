/*
 * Drives a pool by a server clock set by hand, one `update_1s` per reading, with a limit of 5 and
 * 10 minutes per challenge.
 */
import { expect, test, vi } from 'vitest';
import { NetTimer } from '../app/NetTimer';
import { ChallengePool } from './ChallengePool';
import { GlobalUtil } from './GlobalUtil';

test('a challenge comes back a second after its time, one a tick, and never above the most', () => {
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockImplementation((key) => ({ most: 5, minutes: 10 })[key] ?? 0);
  const regained = vi.fn();
  const pool = new ChallengePool({ max: 'most', minutes: 'minutes', regained });
  const at = (now: number): unknown[] => {
    NetTimer.ins().setServerTime(now);
    pool.update_1s(1);
    return [pool.getCurrentAvaiableCount(), pool.getRecoveryTick(), regained.mock.calls.length];
  };
  expect(at(1000)).toEqual([0, 0, 0]); // nothing is known yet
  pool.setChallengeInfo({ currentAvaiableCount: 3, challengeBuy: 0, count: 0, recoveryTick: 1000 });
  expect(at(1000)).toEqual([3, 1000, 0]);
  // The new time counts from the moment of regaining: 1001 + 600 = 1601.
  expect(at(1001)).toEqual([4, 1601, 1]);
  // Many periods of 600 seconds have passed since 1601, yet one update gives back one challenge.
  expect(at(9000)).toEqual([5, 9600, 2]);
  // At the limit of 5 neither the time nor the callback moves any more.
  expect(at(99_000)).toEqual([5, 9600, 2]);
});
