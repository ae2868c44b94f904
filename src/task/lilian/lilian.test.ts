/*
 * Tests the rules and panels of the daily routines from the outside: tables are registered, server
 * messages pushed, panels opened and tapped, and then the shown text or the sent messages
 * compared. Each test starts in a new scene with functions open, level 30 and the server's clock
 * at noon on a Tuesday. Expected values that depend on time are reckoned from that noon.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { sentNames, setMoney, tap } from '../../../testing/overlays';
import { playLilian } from '../../../sample/lilian/panels';
import { sent, server } from '../../../testing/server';
import { serverMoment } from '../../../testing/times';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { HOUR } from '../../common/timeUnits';
import * as dots from '../../dot/rules/lilian';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { Panel_LilianGuanzhiRewardUI, Panel_LilianRetrievePreviewUI, Panel_LilianUI, Panel_RetrieveTimesUI } from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { ActivityCalendarMgr } from './calendar/ActivityCalendarMgr';
import { dayActivities, timeActivities, weeklyRewards } from './calendar/calendarLists';
import type { SubActivityCalendarUI } from './calendar/SubActivityCalendarUI';
import { LilianGuajiCfg } from './LilianGuajiCfg';
import type { LilianGuanzhiRewardUI } from './LilianGuanzhiRewardUI';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';
import { guajiRewards, isExtraRewardReady, isHuntWorthwhile, isSalaryReady, isTeamRewardReady } from './lilianReady';
import { Tab_Calendar, Tab_Zhuogui } from './lilianTabs';
import type { LilianUI } from './LilianUI';
import { LilianZhuoguiMgr } from './LilianZhuoguiMgr';
import type { LilianRetrievePreviewUI } from './retrieve/LilianRetrievePreviewUI';
import { LilianRetrieveCfg } from './retrieve/LilianRetrieveCfg';
import { LilianRetrieveMgr } from './retrieve/LilianRetrieveMgr';
import { retrievePractice } from './retrieve/practicePurchase';
import { missedPoints } from './retrieve/retrieveLists';
import type { RetrieveTimesUI } from './retrieve/RetrieveTimesUI';
import type { SubLilianZhuoguiUI } from './SubLilianZhuoguiUI';

/**
 * The start of the day, so hours can be added to it. The weekday matters: it is day 2 in the
 * tables' open days.
 */
const TUESDAY = serverMoment(2026, 0, 6);
/**
 * Keys of an object are strings and are turned back into numbers, because the manager finds an
 * activity by strict equality. { 2: 1 } becomes one entry with ck 2 and cv 1.
 */
const counts = (record: Record<number, number>): { ck: number; cv: number }[] => Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv }));
/**
 * Picks the rule classes by the start of their exported names, so a new rule with such a name is
 * tested without being listed here.
 */
const badges = Object.entries(dots).filter(([name]) => name.startsWith('Dot_')) as [string, new () => { check?(): boolean; isActive(): boolean }][];

beforeEach(() => {
  enterTestScene();
  // With the check for unlocked functions answered by true, the results depend on the data of each
  // test and not on unlock conditions.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  RoleMgr.ins().setLv(30);
  NetTimer.ins().setServerTime(TUESDAY + 12 * HOUR);
});

test('a level of 120 reads the second three rewards, with the experience of the level', () => {
  IntfcProxy.getCnfMgr().registerTables({
    lilianguaji: { 1: { ring: 20 }, 4: { ring: 60 } },
    lilianguajiexp: { 119: { exp1: 7 }, 120: { exp1: 8 } },
  });
  const cfg = LilianGuajiCfg.ins();
  // Level 119 reads row 1 for the first reward and level 120 reads row 4, three further on. The
  // experience comes from the level's own row instead, hence 7 and 8.
  expect([119, 120].map((lv) => [cfg.getRingByLv(1, lv), cfg.getExpByLv(1, lv)])).toEqual([
    [20, 7],
    [60, 8],
  ]);
});

// The last case shows that 0 means every day only when it stands alone; next to 6 it is just
// Sunday.
test.each([
  [[0], true],
  [[2, 4], true],
  [[6, 0], false],
])('an activity of the days %j is open on a Tuesday: %s', (open_days, open) => {
  IntfcProxy.getCnfMgr().registerTables({ activitycalendar_time: { 1: { open_days, start_time: '11:00', end_time: '12:00' } } });
  const calendar = ActivityCalendarMgr.ins();
  expect([calendar.isInOpenDays(1), calendar.isTimeActivityOpen(1)]).toEqual([open, open]); // the last second counts
  // Just past the end the activity is closed and missed in all three cases, since
  // isTimeActivityMiss looks at the hour and not at the weekday.
  NetTimer.ins().setServerTime(TUESDAY + 12 * HOUR + 1);
  expect([calendar.isTimeActivityOpen(1), calendar.isTimeActivityMiss(1)]).toEqual([false, true]);
});

test('timed activities: now, later, missed, missed but done, another day; what is done stands last in the day list', () => {
  const row = (start_time: string, end_time: string, open_days = [0]): object => ({ start_time, end_time, open_days, active_times: 1, order: 1 });
  const day = { active_times: 2, order: 1 };
  IntfcProxy.getCnfMgr().registerTables({
    activitycalendar_time: {
      1: row('12:00', '13:00', [3]),
      2: row('8:00', '9:00'),
      3: row('8:00', '9:00'),
      4: row('20:00', '21:00'),
      5: row('11:00', '13:00'),
    },
    activitycalendar_day: { 21: day, 22: { ...day, order: 2 }, 23: { ...day, order: 3, find_type: [1] } },
  });
  // Activity 2 reaches its limit of 1, and activity 21 with 3 of 2 counts as done too.
  server.push('ActivityCalendarInfoNty', { activityTimes: counts({ 2: 1, 21: 3 }) });
  // With an order of 1 each, the weights decide: 5 runs (100000), 4 comes at 20:00 (50000), 3 was
  // missed (10000), 2 was missed but done (5000) and 1 belongs to another day (0). In the day list
  // 21 rises from 1 to 10001 and falls behind 2 and 3. Kind 1 finds only 23, and kind 9 finds
  // nothing.
  expect([timeActivities(0), dayActivities(0), dayActivities(1), dayActivities(9)]).toEqual([[5, 4, 3, 2, 1], [22, 23, 21], [23], []]);
});

test('a chance to catch a ghost comes back with time, up to the most that can be kept', () => {
  vi.spyOn(LilianZhuoguiMgr.ins(), 'getMaxTimes').mockReturnValue(5);
  LilianZhuoguiMgr.ins().update_1s(1); // nothing is known yet
  // One chance below the most, with a time of recovery that passed twelve hours ago.
  server.push('LilianZhuoguiInfoNty', { leftTimes: 4, updateTime: TUESDAY });
  // Both rounds start from the overdue time. The first raises 4 to 5, and the second must stay at
  // 5 because no more can be kept.
  const left = [1, 2].map(() => {
    LilianZhuoguiMgr.ins().setUpdateTime(TUESDAY);
    LilianZhuoguiMgr.ins().update_1s(1);
    return LilianZhuoguiMgr.ins().getLeftTimes();
  });
  expect(left).toEqual([5, 5]);
  // The time of the next chance has to move past the present, or every tick would grant another
  // one.
  expect(LilianZhuoguiMgr.ins().getUpdateTime()).toBeGreaterThan(TUESDAY + 12 * HOUR);
});

test('the pay of the day is drawn by itself, once', () => {
  const panel = openPanel(Panel_LilianGuanzhiRewardUI) as LilianGuanzhiRewardUI;
  // Five ticks must pass without a request; the sixth sends it and closes the panel.
  for (let i = 0; i < 5; i++) panel.update_1s(1);
  expect(server.sent).toHaveLength(0);
  panel.update_1s(1);
  expect([server.last('GuanzhiRewardDrawReq').message, panel.closed]).toEqual([{}, true]);
});

test('practice that was missed shows before its list has been asked for; a box is claimed once', () => {
  // Only the flag is pushed, not the list of what was missed, and the dot must light from the flag
  // alone.
  server.push('LilianGuanzhiInfoNty', { findBackFlag: true });
  expect(new dots.Dot_lilianRetrieveUI_practice().isActive()).toBe(true);
  server.push('ActivityCalendarInfoNty', { activeVal: 1000 });
  const { boxCompList } = (openPanel(Panel_LilianUI, { tabType: Tab_Calendar }) as LilianUI)._subLayers.get(Tab_Calendar) as SubActivityCalendarUI;
  // The first tap sends the claim. The second follows without a new info message from the test, so
  // the box still looks ready by its points, yet nothing more may be sent.
  for (const _ of [1, 2]) tap(boxCompList[0].rewardComp.iconImg);
  expect(sent('ActivityCalendarRwdReq')).toBe(1);
});

test('only what was shown and priced is bought back', () => {
  IntfcProxy.getCnfMgr().registerTables({
    findback_price: { 1: { gold_price: 10 }, 2: { gold_price: 20 }, 3: { gold_price: 30 } },
    findback_reward: { 1: { gold_exp: 'lv*2', gold_item: [[1001, 1]] }, 2: {}, 3: { gold_item: [[1001, 2]] }, 4: { gold_item: [[1001, 9]] } },
  });
  // Each activity but the first lacks something: 2 has no reward to show, 3 has a count of 0 and 4
  // has no price.
  const datas = [1, 2, 3, 4].map((id) => ({ id, count: id === 3 ? 0 : 2 }));
  const panel = openPanel(Panel_LilianRetrievePreviewUI, { costType: AttrType_Gold, datas }) as LilianRetrievePreviewUI;
  // Twice the price of 10 for activity 1. Had activity 2 been counted as well, the sum would be
  // 60.
  expect(panel.tipLabel.text).toContain('20');
  tap(panel.okBtn);
  expect(server.last('RetrievePreviewConfirmReq').message).toMatchObject({ activityIds: [1] });
});

// 25 gold pays for 2 at a price of 10. 5 gold pays for none, but the chooser still begins at 1. A
// price of 0 sets no limit, so it begins at all 4 that were missed.
test.each([
  [25, 10, 2],
  [5, 10, 1],
  [0, 0, 4],
])('with %i gold and a price of %i the chooser begins at %i', (gold, gold_price, count) => {
  IntfcProxy.getCnfMgr().registerTables({ findback_price: { 1: { gold_price } }, findback_reward: { 1: { gold_item: [[1001, 1]] } } });
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(gold);
  server.push('FindBackSystemNty', { findBackData: counts({ 1: 4 }) });
  const panel = openPanel(Panel_RetrieveTimesUI, { id: 1, costType: AttrType_Gold }) as RetrieveTimesUI;
  tap(panel.okBtn);
  // Only the case of 5 gold falls short of its price, and there the tap on the button must send
  // nothing.
  if (gold < gold_price * count) expect(server.sent).toHaveLength(0);
  else expect(server.last('FindBackSystemRwdReq').message).toMatchObject({ activityId: 1, times: count });
});

test('missed practice is bought once, by who has the gold', () => {
  playLilian();
  LilianRetrieveMgr.ins().setIsPopFlag(true); // no question before it
  setMoney(0);
  // Without gold the purchase must stop before any message goes out.
  retrievePractice([4, 5]);
  expect(sentNames()).toEqual([]);
  setMoney(1e6);
  // The second call repeats the same purchase at once and must not send it again, although the
  // gold would suffice.
  for (let i = 0; i < 2; i++) retrievePractice([4, 5]);
  expect(server.sent.map(({ message }) => message)).toMatchObject([{ activityId: [4, 5] }]);
});

test('before the server has told anything no badge is lit', () => {
  // Compares the names of the lit rules with an empty list, so a failure tells which rule lit too
  // early.
  expect(badges.filter(([, Rule]) => new Rule().isActive()).map(([name]) => name)).toEqual([]);
});

test('the rewards of the idle routine are drawn one after the other', () => {
  // The index tells how many rewards were drawn. The wave stays at 300, so the change from locked
  // to ready comes from the index alone: a reward opens once the one before it is taken.
  const states = [0, 1, 3].map((rwdIdx) => {
    server.push('LilianGuajiInfoNty', { wave: 300, rwdIdx });
    return [1, 2, 3].map(guajiRewards.state);
  });
  expect(states).toEqual([
    ['ready', 'locked', 'locked'],
    ['taken', 'ready', 'locked'],
    ['taken', 'taken', 'taken'],
  ]);
});

// Three catches earn the extra reward here. Below that a hunt is worthwhile, and at three the
// reward can be drawn until the index says it was. After that only a full store of 5 chances makes
// a hunt worthwhile, which sets the last row apart from the one with 4.
test.each([
  { leftTimes: 1, curTimes: 2, rwdIdx: 0, hunts: true, draws: false },
  { leftTimes: 1, curTimes: 3, rwdIdx: 0, hunts: false, draws: true },
  { leftTimes: 4, curTimes: 3, rwdIdx: 1, hunts: false, draws: false },
  { leftTimes: 5, curTimes: 3, rwdIdx: 1, hunts: true, draws: false }, // no more chances can be kept
])('with $leftTimes chances and $curTimes ghosts caught, extra reward drawn: $rwdIdx', ({ hunts, draws, ...info }) => {
  vi.spyOn(LilianZhuoguiMgr.ins(), 'getMaxTimes').mockReturnValue(5);
  server.push('LilianZhuoguiInfoNty', info);
  expect([isHuntWorthwhile(), isExtraRewardReady()]).toEqual([hunts, draws]);
});

test('the rewards of the team routine, of an office and of the week are offered once', () => {
  // Pushes the three states afresh and asks each rule once, so the answers stand in the order
  // team, office, week.
  const isOffered = (rwdIdx: number, level: number, weekRewardIds: number[]): boolean[] => {
    server.push('LilianTeamInfoNty', { wave: 10, rwdIdx });
    server.push('LilianGuanzhiInfoNty', { level, guanzhiRwdFlag: true });
    server.push('ActivityCalendarInfoNty', { weekActiveVal: 100, weekRewardIds });
    return [isTeamRewardReady(), isSalaryReady(), weeklyRewards.state(1) === 'ready'];
  };
  expect(isOffered(0, 1, [])).toEqual([true, true, true]);
  // The flag for the pay stays true in this call too, so the office level of 0 alone must withhold
  // it.
  expect(isOffered(1, 0, [1])).toEqual([false, false, false]); // without an office there is no pay
});

test('a ghost of five stars brings twice what one of a single star does', () => {
  playLilian();
  // The same ghost is pushed with one star and then with five, and the panel is opened after each
  // push so that the label is drawn from the new star.
  const rewards = [1, 5].map((star) => {
    server.push('LilianZhuoguiInfoNty', { id: 102, star });
    const hub = openPanel<LilianUI>(Panel_LilianUI, { tabType: Tab_Zhuogui });
    return Number((hub._subLayers.get(Tab_Zhuogui) as SubLilianZhuoguiUI).expLabel.text);
  });
  // Two amounts of zero would also satisfy the comparison below, so the first must be more than
  // that.
  expect(rewards[0]).toBeGreaterThan(0);
  expect(rewards[1]).toBe(2 * rewards[0]);
});

test('only what was missed is bought back, each money at its own price', () => {
  // The numbers are times done, not times missed, which is why the higher count leaves fewer
  // points to buy back.
  LilianGuanzhiMgr.ins().initFindBackData(counts({ 4: 1, 5: 5 }));
  expect([4, 5].map(missedPoints)).toEqual([20, 0]); // twice 10; all five
  expect([AttrType_Gold, AttrType_GoldBind].map((money) => LilianRetrieveCfg.ins().getPrice(1, money))).toEqual([10, 20]);
});

test('who buys back for bound gold chooses up to what was missed', () => {
  IntfcProxy.getCnfMgr().registerTables({ findback_price: { 1: { bind_gold_price: 10 } }, findback_reward: { 1: { bind_gold_item: [[1001, 1]] } } });
  // No gold but 40 bound gold, which covers 4 times at a price of 10, so the purchase must draw on
  // the bound money.
  setMoney(0, 40);
  server.push('FindBackSystemNty', { findBackData: counts({ 1: 4 }) });
  const panel = openPanel<RetrieveTimesUI>(Panel_RetrieveTimesUI, { id: 1, costType: AttrType_GoldBind });
  // More taps than there are missed times; the count must not rise above 4.
  for (let taps = 0; taps < 5; taps++) tap(panel.addBtn);
  tap(panel.okBtn);
  expect(server.last('FindBackSystemRwdReq').message).toMatchObject({ activityId: 1, times: 4 });
});
