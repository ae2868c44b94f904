/*
 * Checks the daily schedule from the helpers for a single event up to the rows of the hall:
 * weekdays, server days, finals, sessions, entering and order. Before each test a small event
 * table is registered, all functions are unlocked and the server is 50 days old. A test then moves
 * the clock and replaces only what it is about, either by a spy or by an entry of its own in
 * `playActivities`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { serverMoment } from '../../../testing/times';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { SERVER_ZONE } from '../../app/values';
import { HOUR } from '../../common/timeUnits';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Activity from '../../ids/activities';
import { Func_GuildElite, Func_TTBZ } from '../../ids/functions';
import { Ev_Tap } from '../../platform/events';
import { kuafuActivities } from './hallRows';
import { KuafuActivityItem_IR } from './HallItem_IR';
import { PlayActivityUtil } from './PlayActivityUtil';
import { playActivities } from './playActivities';

/** Midnight of a Monday by the server's clock. */
const MONDAY = Date.UTC(2026, 0, 5) / 1000 - SERVER_ZONE;
/**
 * Unless `more` says otherwise, an event runs from 20:00 to 20:30; its columns win because they
 * are spread last.
 */
const row = (week: number[], more: object = {}): object => ({ start_time: '20:00', close_time: '20:30', week, ...more });
/**
 * Weekday 1 adds no days to the Monday, 7 adds six. The hour may be a fraction: 20.25 is 20:15.
 */
const at = (weekday: number, hour: number): void => NetTimer.ins().setServerTime(MONDAY + (weekday - 1) * 24 * HOUR + hour * HOUR);
const age = (days: number): void => void vi.spyOn(KaifuActivityMgr.ins(), 'getOpenServerDays').mockReturnValue(days);

beforeEach(() => {
  const playactlist = {
    40001: row([1]),
    40002: row([1, 3], { finals_week: 3 }),
    40007: row([2], { finals_week: 7 }),
    40010: row([1, 2, 3, 4, 5, 6, 7]),
    40013: row([2], { finals_week: 7 }),
    40019: row([2], { finals_week: 7 }),
    30001: row([1], { start_time: '11:00', close_time: '13:00' }),
    30002: row([1], { close_time: '22:00' }),
  };
  IntfcProxy.getCnfMgr().registerTables({ playactlist });
  // Unlocked by default, so that a closed state comes from the schedule unless a test locks the
  // functions itself.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  age(50);
});

// The columns are weekday, server day, and whether the event is open today and tomorrow. The last
// case has Wednesday both in its week and as the day of its finals; without finals it stays
// closed.
test.each([
  ['on its weekday', Activity.Activity_KuafuCQZD, 1, 50, true, false],
  ['the evening before, on a Sunday', Activity.Activity_KuafuCQZD, 7, 50, false, true],
  ['on the second day of the server, whatever the weekday', Activity.Activity_KuafuCQZD, 4, 2, true, false],
  ['on the first day of the server', Activity.Activity_KuafuCQZD, 4, 1, false, true],
  ['on a day of finals that nobody holds', Activity.Activity_KuafuBoss, 3, 50, false, false],
])('an event is open today or tomorrow: %s', (_when, id, weekday, days, today, tomorrow) => {
  at(weekday, 12);
  age(days);
  expect([PlayActivityUtil.isActivityOpenToday(id), PlayActivityUtil.isActivityOpenTomorrow(id)]).toEqual([today, tomorrow]);
});

test('finals are held when the event says so, and not in the week in which the function opens', () => {
  playActivities()[Activity.Activity_KuafuXLSL] = { isOpen: () => false, hasFinals: () => true };
  // The server is 50 days old, so for both functions the opening day is tomorrow. Only the first
  // of the two rules for tomorrow's finals rejects that.
  vi.spyOn(FuncCfg.ins(), 'getOpenDay').mockImplementation((func) => ({ [Func_TTBZ]: 51, [Func_GuildElite]: 51 })[func] ?? 0);
  at(7, 12);
  expect(PlayActivityUtil.isActivityOpenToday(Activity.Activity_KuafuXLSL)).toBe(true);
  // A Saturday, so that tomorrow is the Sunday of the finals.
  at(6, 12);
  // The method can be handed to `map` without its class because it does not use `this`.
  expect([Activity.Activity_KuafuTTBZ, Activity.Activity_GuildElite].map(PlayActivityUtil.isActivityOpenTomorrow)).toEqual([false, true]);
});

test('an event waits, runs, has closed or comes tomorrow', () => {
  let isOpen = false;
  playActivities()[Activity.Activity_KuafuCQZD] = { isOpen: () => isOpen };
  for (const id of [Activity.Activity_KuafuTTBZ, Activity.Activity_GuildElite]) playActivities()[id] = { isOpen: () => false }; // no finals on the Sunday
  const state = (weekday: number, hour: number): number => {
    at(weekday, hour);
    return PlayActivityUtil.getActivityState(Activity.Activity_KuafuCQZD);
  };
  // The numbers are states: 1 waits, 3 is closed, 4 comes tomorrow, and 2 below is running. Monday
  // at 20:00 gives 3 here, since the start is no longer ahead and the entry does not yet say that
  // it runs.
  expect([state(1, 12), state(1, 20), state(7, 12)]).toEqual([1, 3, 4]);
  isOpen = true;
  expect(state(1, 20)).toBe(2);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(false);
  // The entry still says that the event runs, but the lock is asked first.
  expect(state(1, 20)).toBe(3);
});

test('an event with two sessions a day waits for the second one after the first', () => {
  const hall = [10, 12, 14, 21, 23].map((hour) => {
    at(1, hour);
    const id = Activity.Activity_PlayYabiao;
    return `${PlayActivityUtil.getHoursStr(id)} ${PlayActivityUtil.getActivityState(id)}`;
  });
  // At 14:00 the second session counts already, so the state goes back to 1. At 23:00 the last
  // hours stay and the state is 3.
  expect(hall).toEqual(['11:00~13:00 1', '11:00~13:00 2', '20:00~22:00 1', '20:00~22:00 2', '20:00~22:00 3']);
});

test('the bosses of the spirit world run from the first second up to the last one', () => {
  const runs = [20, 20.25, 20.5].map((hour) => {
    at(1, hour);
    return PlayActivityUtil.checkActivityOpen(Activity.Activity_KuafuLingjieBoss);
  });
  // The start at 20:00 belongs to the session, the close at 20:30 does not.
  expect(runs).toEqual([true, true, false]);
});

test.each([
  [true, true, 1],
  [true, false, 0],
  [false, true, 0],
])('an event across servers, unlocked: %s, running: %s, is entered %i times', (isUnlocked, isOpen, times) => {
  const enter = vi.fn();
  vi.spyOn(FuncUtil, 'checkFuncOpen').mockReturnValue(isUnlocked);
  playActivities()[Activity.Activity_KuafuCQZD] = { isOpen: () => isOpen, enter };
  const row = new KuafuActivityItem_IR();
  row.data = { id: Activity.Activity_KuafuCQZD };
  // No list shows this row, so the test builds the skin itself before it taps a part of it.
  row.buildSkin();
  row.enterGrp.emit(Ev_Tap);
  expect(enter).toHaveBeenCalledTimes(times);
});

test.each([
  [1, [Activity.Activity_KuafuCQZD, Activity.Activity_KuafuXLSL]],
  [2, [Activity.Activity_KuafuXLSL, Activity.Activity_KuafuCQZD]],
])('on weekday %i the hall shows its events first', (weekday, order) => {
  vi.spyOn(FuncCfg.ins(), 'isVisible').mockReturnValue(true);
  NetTimer.ins().setServerTime(serverMoment(2026, 0, 4 + weekday, 12)); // a Monday, or the day after it
  // On Monday the keys are 100100 and 200100. On Tuesday the second event has 100100, and the
  // first, whose weekday has passed, 300100.
  expect(kuafuActivities().filter((id) => order.includes(id))).toEqual(order);
});
