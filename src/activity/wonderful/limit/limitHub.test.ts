/*
 * Checks the hub as a whole: which activities it lists and in what order, how it answers when one
 * is added, updated or removed, and when its badges light. The server's messages are pushed as in
 * play, and the results are read from the manager, the open panel and the badge tree. Scene, skins
 * and role are set up anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { playRole } from '../../../../sample/role/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { UPDATE_TYPE_ADD, UPDATE_TYPE_DEL, UPDATE_TYPE_UPDATE } from '../../base/ActivityTimes';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';
import type { LimitActivityUI } from './LimitActivityUI';
import { LimitActivityUtil } from './LimitActivityUtil';

const {
  Activity_LimitDailyRecharge: DAILY,
  Activity_LimitActivity_11001: RECHARGE,
  Activity_LimitGift: GIFT,
  Activity_LimitZcjbActivity: ELSEWHERE,
} = Activity;
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  playRole();
});

test('the largest order comes first, and an activity without a tab opens no hub', () => {
  // The gift activity has the larger order, 7 against 3, and so comes first although it was
  // started last.
  IntfcProxy.getCnfMgr().registerTables({ activitylist: { [RECHARGE]: { order: 3 }, [GIFT]: { order: 7 } } } as never);
  runActivities(RECHARGE, ELSEWHERE, GIFT);
  expect(LimitActivityUtil.getOpenActivityIds()).toEqual([GIFT, RECHARGE]);
  // An activity is running, but it has no tab, so the list is empty and the hub counts as closed.
  runActivities(ELSEWHERE);
  expect(LimitActivityUtil.checkOpen()).toBe(false);
});

test('an update moves the end of an activity and keeps its rows and page; with its last activity the hub closes', () => {
  runActivities(RECHARGE);
  const hub = openPanel<LimitActivityUI>(Panel_LimitActivityUI);
  const page = hub._subLayers.get(294);
  const rows = LimitActivityMgr.ins().getConfigIds(RECHARGE);
  // The message carries an end of 99 but no rows, so rows found after it must be those from
  // before.
  const change = (opType: number): void =>
    server.push('ActivityLimitTimeChangeNty', { opType, info: [{ activityId: RECHARGE, planId: 1, startTime: 0, endTime: 99 }] });
  change(UPDATE_TYPE_UPDATE);
  // Compares the page object itself: a page built anew would fail even if it looked the same.
  expect([hub._subLayers.get(294) === page, LimitActivityMgr.ins().getActivityEndTime(RECHARGE)]).toEqual([true, 99]);
  expect([rows.length > 0, LimitActivityMgr.ins().getConfigIds(RECHARGE)]).toEqual([true, rows]);
  change(UPDATE_TYPE_DEL);
  // The hub is looked for only after the clock has moved on, not straight after the push.
  Clock.ins().step(100);
  expect(UILayerMgr.ins().hasUILayer(Panel_LimitActivityUI)).toBe(false);
});

test('icons call for a first visit, and then for each reward that is reached', () => {
  // The badge tree has to stand before the activity starts, since the checks read from it.
  DotMgr.ins().initDotTree();
  runActivities(DAILY);
  // The activity's own badge and that of the whole hub; with one activity running they must agree.
  const lit = (): boolean[] => [DotUtil.isActivityDotActive(DAILY), DotMgr.ins().isDotActive(Badge.LimitActivity)];
  const tell = (rmb: number, getList: number[]): void => server.push('ActivityLimitEveryDayTotalRechargeNty', { rmb, getList });
  expect(lit()).toEqual([true, true]);
  // Opening the hub shows the daily page, which counts as the visit and puts both badges out.
  openPanel(Panel_LimitActivityUI);
  expect(lit()).toEqual([false, false]);
  // A sum large enough to reach a reward, with none taken yet, lights the badges again.
  tell(1e6, []);
  expect(lit()).toEqual([true, true]);
  // The same sum with all rows taken leaves nothing to collect.
  tell(1e6, LimitActivityMgr.ins().getConfigIds(DAILY));
  expect(lit()).toEqual([false, false]);
});

test('when another activity begins, the hub turns to its first page', () => {
  IntfcProxy.getCnfMgr().registerTables({ activitylist: { [RECHARGE]: { order: 3 }, [GIFT]: { order: 7 } } } as never);
  runActivities(RECHARGE, GIFT);
  // Opens on tab 294, which is not the first: the gift activity with order 7 leads, and its tab is
  // 296.
  const hub = openPanel<LimitActivityUI>(Panel_LimitActivityUI, { tabType: 294 });
  const change = (opType: number, activityId: number): number => {
    server.push('ActivityLimitTimeChangeNty', { opType, info: [{ activityId, planId: 1, startTime: 0, endTime: 99 }] });
    return hub.tabType;
  };
  // The calls run from left to right on the same hub. The update leaves it on 294; the added
  // activity sends it to 296, the first page, and not to the new activity's own 295.
  expect([change(UPDATE_TYPE_UPDATE, GIFT), change(UPDATE_TYPE_ADD, Activity.Activity_LimitDailyRecharge)]).toEqual([294, 296]);
});
