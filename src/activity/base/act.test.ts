/*
 * Checks the handle that act gives for one or more activity ids: which id it settles on, its plan
 * and day, and how claims and changes of the running list reach it. Each test drives the managers
 * through messages pushed by the fake server and then reads the handle again.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { NetTimer } from '../../app/NetTimer';
import { HOUR } from '../../common/timeUnits';
import * as Activity from '../../ids/activities';
import { act } from './act';
import { ActivityMgr } from './ActivityMgr';
import type { ActivityTime } from './ActivityTimes';

/**
 * Both times default to 0, and the given fields come last so that they win over the defaults.
 */
const makeTime = (activityId: number, more: Partial<ActivityTime> = {}): ActivityTime => ({
  activityId,
  planId: 1,
  startTime: 0,
  endTime: 0,
  ...more,
});
const other = (...infos: ActivityTime[]): void => server.push('ActivityTimeNty', { infos });

test('one handle answers for every family; of two ids the first that runs, else the last', () => {
  // Nothing runs yet, so the handle falls back to its last id, 4027, with plan 0. Once both run,
  // the first id, 5011, wins, although 4027 stands first in the push.
  const twin = act(Activity.Activity_FestivalConvert, Activity.Activity_WonderfulFestivalConvert);
  expect([twin.id, twin.isOpen(), twin.plan()]).toEqual([4027, false, 0]);
  other(makeTime(4027, { planId: 3 }), makeTime(5011, { planId: 7 }));
  expect([twin.id, twin.isOpen(), twin.plan()]).toEqual([5011, true, 7]);
  server.push('KaifuActivityTimeNty', { infos: [makeTime(1002, { planId: 2, endTime: 50 })] });
  expect([act(1002).plan(), act(1002).endTime()]).toEqual([2, 50]);
  expect(ActivityMgr.ins().getActivityPlanId(1002)).toBe(2);
});

test('the day changes at the midnight of the server', () => {
  const midnight = NetTimer.ins().getTotayZeroPointServerTime();
  // A start one hour before midnight makes today day 2; with the clock set back to just before
  // midnight the same start gives day 1.
  other(makeTime(5001, { startTime: midnight - HOUR }));
  expect(act(5001).day()).toBe(2);
  vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(midnight - 1);
  expect(act(5001).day()).toBe(1);
});
test('a new day holds as soon as the server tells of it, though the clock is a little slow', () => {
  const timer = NetTimer.ins();
  const midnight = timer.getTotayZeroPointServerTime();
  timer.setServerTime(midnight - 1.5);
  other(makeTime(5001, { startTime: midnight - HOUR }));
  // The clock stays 1.5 before midnight throughout. The first count of 3 and its repeat leave the
  // day at 1; only the step from 3 to 4 moves it to 2.
  const days = [3, 3, 4].map((openServerDays) => {
    server.push('KaifuTimeNty', { openServerDays });
    return act(5001).day();
  });
  expect(days).toEqual([1, 1, 2]);
});

test.each([
  [5004, 'ActivityGetReq'],
  [10000, 'ActivityGetReq'],
  [1002, 'KaifuActivityGetReq'],
  [3002, 'KaifuActivityGetReq'],
  [1059, 'XiantongActivityGetReq'],
  [1061, 'MinggeRankGetReq'],
  [1154, 'KaifuActivityGetReq'],
  [1177, 'ActivityGetReq'],
] as const)('a row of %i is claimed with %s, and taken when the server agrees', (activityId, message) => {
  server.push('KaifuActivityGiftNty', { kuanhuan: [{ activityId: 3002, gift: [] }] });
  // Claiming returns a function, and running that sends the request. The row counts as taken only
  // after the reply, which names the activity and the row.
  act(activityId).claim(4)();
  expect(act(activityId).isTaken(4)).toBe(false);
  server.last(message).reply({ activityId, cfgId: 4 });
  expect(act(activityId).isTaken(4)).toBe(true);
});

test('changes of the running activities apply one by one', () => {
  const change = (opType: number, ...infos: ActivityTime[]): void => server.push('ActivityTimeChangeNty', { opType, infos });
  other(makeTime(5001), makeTime(5002));
  // Adding 5001 again leaves its plan at 1 instead of 9, while the unknown 5003 joins the list.
  change(ActivityMgr.UPDATE_TYPE_ADD, makeTime(5001, { planId: 9 }), makeTime(5003));
  // An update changes the plan of 5002 but does not bring in 5009, which was not running.
  change(ActivityMgr.UPDATE_TYPE_UPDATE, makeTime(5002, { planId: 2 }), makeTime(5009));
  // Removing 5003 undoes the addition above, and removing the unknown 5010 has no effect.
  change(ActivityMgr.UPDATE_TYPE_DEL, makeTime(5003), makeTime(5010));
  expect(
    ActivityMgr.ins()
      .getFestivalActivityIds()
      .map((id) => [id, act(id).plan()]),
  ).toEqual([
    [5001, 1],
    [5002, 2],
  ]);
});
