/*
 * Tests the draw rules against sample data. Activities are started, items or server pushes are put
 * in place, and then a dot is either built directly and asked, or the whole tree is set up and a
 * badge is read. The second way also covers the refresh of the tree, so those tests have to call
 * an update between the change and the reading.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { playRole } from '../../../sample/role/panels';
import { hold, server } from '../../../testing/server';
import { TreasureMgr } from '../../activity/base/treasure/TreasureMgr';
import type { Dot_Base } from '../../app/dot/Dot_Base';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { Activity_TreasureXunbaoTreasure } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange } from '../../ids/dotEvents';
import * as dots from './draw';

// With every function reported as open, the results depend on activities, items and time alone.
beforeEach(() => {
  playRole();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * These have to equal the ticket and item ids that the rules get from the configuration.
 */
const XIYOU_TICKET = 20502;
const FAXIANG_ITEM = 20503;
const TREASURE_TICKET = 20501;

// A row holds the case, a maker of the dot, the activity to run, the preparation and the expected
// answer. The maker is a function, so the dot is built after activity and items are in place. The
// two rows with 5039 differ in the dot's activity id: 6012 isn't running and gives false, while 0
// names no activity and gives true.
test.each<[string, () => Dot_Base, number, () => void, boolean]>([
  ['a ticket', () => new dots.Dot_xiyouTreasureUI_ticket(Badge.WonderfulXiyouTreasure, 6012), 6012, () => hold(XIYOU_TICKET, 1), true],
  [
    'a ticket of an activity that is over',
    () => new dots.Dot_xiyouTreasureUI_ticket(Badge.WonderfulXiyouTreasure, 6012),
    5039,
    () => hold(XIYOU_TICKET, 1),
    false,
  ],
  [
    'a ticket wherever it is taken',
    () => new dots.Dot_xiyouTreasureUI_ticket(Badge.WonderfulXiyouTreasure, 0),
    5039,
    () => hold(XIYOU_TICKET, 1),
    true,
  ],
  ['items for ten draws', () => new dots.Dot_FaxiangTreasure_draw(), 2010, () => hold(FAXIANG_ITEM, 10), true],
  ['a free draw', () => new dots.Dot_FaxiangTreasure_draw(), 2010, () => server.push('XunbaoNty', { activityId: 2010, remainFree: 1 }), true],
  ['only gold', () => new dots.Dot_FaxiangTreasure_draw(), 2010, () => hold(FAXIANG_ITEM, 0), false],
  ['a turn for a recharge', () => new dots.Dot_turnTreasureUI_treasure(), 1114, () => server.push('ZhuanyizhuanNty', { rmb: 30, count: 1 }), true],
  ['all turns used', () => new dots.Dot_turnTreasureUI_treasure(), 1114, () => server.push('ZhuanyizhuanNty', { rmb: 30, count: 2 }), false],
])('who has %s', (_what, make, running, prepare, lit) => {
  runActivities(running);
  prepare();
  expect(make().isActive()).toBe(lit);
});

// The rule compares strictly: a next time of now + 1 is still ahead, now - 1 has passed, and now
// itself would not be due yet.
test('the free draw of the wonderful treasure is due a second after its time', () => {
  runActivities(4007);
  const now = NetTimer.ins().getServerTime();
  const isLit = (next?: number): boolean => {
    if (next) vi.spyOn(TreasureMgr.ins(), 'getTreasureNextTime').mockReturnValue(next);
    return new dots.Dot_treasureUI_subTreasureUI_treasureBtn().isActive();
  };
  // Order matters here: the call without an argument has to run before a mock replaces the
  // manager's own next time.
  expect([isLit(), isLit(now + 1), isLit(now - 1)]).toEqual([false, false, true]);
});

// No new tree is built between the two readings, so the badge must go from dark to lit by the push
// and the update alone.
test('the free call of a tianxian lights its badge when it comes back', () => {
  runActivities(Activity_TreasureXunbaoTreasure);
  DotMgr.ins().initDotTree();
  const isLit = (remainFree: number): boolean => {
    server.push('XunbaoNty', { activityId: Activity_TreasureXunbaoTreasure, remainFree });
    DotMgr.ins().update(1);
    return DotMgr.ins().isDotActive(Badge.TianxianTreasure);
  };
  // Array elements are evaluated from left to right, so the push with 0 free calls comes before
  // the one with 1.
  expect([isLit(0), isLit(1)]).toEqual([false, true]);
});

test('other items in the bag don’t concern a ticket', () => {
  const dot = new dots.Dot_treasureUI_subTreasureUI_treasureBtn2();
  // 1001 is an item other than the ticket, and the dot must not be registered for its changes.
  expect([TREASURE_TICKET, 1001].map((itemId) => dot.hasEventReg(DotEvent_BagItemChange, itemId))).toEqual([true, false]);
});

// Nothing is pushed here, time just passes. The draw is due at now + 30, so it is dark at now and
// lit at now + 60, once the minute update has run.
test('the free draw of the treasure lights its badge within a minute after its time', () => {
  runActivities(4007);
  const now = NetTimer.ins().getServerTime();
  vi.spyOn(TreasureMgr.ins(), 'getTreasureNextTime').mockReturnValue(now + 30);
  DotMgr.ins().initDotTree();
  const before = DotMgr.ins().isDotActive(Badge.TreasureFree);
  NetTimer.ins().setServerTime(now + 60);
  DotMgr.ins().update_1min(60);
  // The first reading was stored before the clock moved; reading the badge twice here would give
  // the later answer both times.
  expect([before, DotMgr.ins().isDotActive(Badge.TreasureFree)]).toEqual([false, true]);
});
