/*
 * Pins down the texts and small calculations that CommonUtil offers: durations, moments, Chinese
 * numbers, weekday names, rows of config tables, words for types and the server of a role. Most
 * tests are tables of input and expected text, so a new edge case is one more row. Those that
 * depend on the language, the server's time or the opening day replace that one source with a spy
 * or set it first.
 */
import { expect, test, vi } from 'vitest';
import { liveInZone, serverMoment } from '../../testing/times';
import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { NetTimer } from '../app/NetTimer';
import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import { ActivityCalendarCfg } from '../task/lilian/calendar/ActivityCalendarCfg';
import { ActivityCalendarMgr } from '../task/lilian/calendar/ActivityCalendarMgr';
import * as CommonUtil from './CommonUtil';

const HOUR = 3600;
const DAY = 24 * HOUR;

// Fractions are cut, so 59.9 is 59 seconds. Zero, negative values and NaN all count as over. Days
// are folded into the hours: 25 hours split into 1 day and 1 hour, shown as 1 * 24 + 1.
test.each([
  [[0], '00:00'],
  [[-5], '00:00'],
  [[NaN], '00:00'],
  [[59.9], '00:59'],
  [[61], '01:01'],
  [[HOUR], '1:00:00'],
  [[HOUR, true], '01:00:00'],
  [[25 * HOUR], '25:00:00'],
] as [[number, boolean?], string][])('a running clock of %o shows %s', (args, text) => {
  expect(CommonUtil.toCountDownTimeStr(...args)).toBe(text);
});

// Over and under a minute differ: 0 gives one digit, 59 seconds give two. The offline text changes
// its unit only above a limit, so exactly 60 seconds stay seconds and exactly one day stays 24
// hours, while the limit of 15 days already counts when it is reached. Half a second is cut to 0
// and reads as online.
test.each([
  [CommonUtil.toCountDownTimeStr_Long, 0, '0分'],
  [CommonUtil.toCountDownTimeStr_Long, NaN, '0分'],
  [CommonUtil.toCountDownTimeStr_Long, 59, '00分'],
  [CommonUtil.toCountDownTimeStr_Long, HOUR + 61, '01时01分'],
  [CommonUtil.toCountDownTimeStr_Long, DAY + HOUR + 61, '1天01时01分'],
  [CommonUtil.toCountDownTimeStr_Detail, HOUR + 61, '1时1分1秒'],
  [CommonUtil.toCountDownTimeStr_Detail, 61, '1分1秒'],
  [CommonUtil.toCountDownTimeStr_Detail, DAY + 6 * HOUR + 61, '1天06时01分'],
  [CommonUtil.toCountDownActivityIconTimeStr, 0, '00:00'],
  [CommonUtil.toCountDownActivityIconTimeStr, NaN, '0分'],
  [CommonUtil.toCountDownActivityIconTimeStr, HOUR + 61, '01:01'],
  [CommonUtil.toCountDownActivityIconTimeStr, 25 * HOUR, '1天01时'],
  [CommonUtil.toOfflineTimeStr, 0.5, '在线'],
  [CommonUtil.toOfflineTimeStr, 60, '60秒'],
  [CommonUtil.toOfflineTimeStr, HOUR, '60分钟'],
  [CommonUtil.toOfflineTimeStr, DAY, '24小时'],
  [CommonUtil.toOfflineTimeStr, 15 * DAY - 1, '14天'],
  [CommonUtil.toOfflineTimeStr, 15 * DAY, '离线15天以上'],
  [CommonUtil.toDayTimeStr, 0, ''],
] as const)('%o of %d seconds is %s', (format, seconds, text) => {
  expect(format(seconds)).toBe(text);
});

// 3661 seconds are 1 hour, 1 minute and 1 second; on day zero 24 is added to the hours, giving 25.
test('on the day before the first one a day more is left', () => {
  expect(CommonUtil.toCountDownTimeStr_Kaifu(HOUR)).toBe('1时0分0秒');
  vi.spyOn(KaifuActivityMgr.ins(), 'isZeroDay').mockReturnValue(true);
  expect(CommonUtil.toCountDownTimeStr_Kaifu(HOUR + 61)).toBe('25时1分1秒');
});

test('moments are shown by the device’s clock', () => {
  // Built from local parts, so the expected text holds in whatever zone the test runs. Months
  // count from 0, and the functions take seconds, hence the division.
  const moment = new Date(2024, 0, 9, 3, 4, 5).getTime() / 1000;
  expect(CommonUtil.flyUpFightTimestampStr(moment)).toBe('2024年01月09日 03:04:05');
  expect(CommonUtil.timestampStr(moment)).toBe('2024-01-09 03:04:05');
});

// One minute before the server's midnight it is still Monday, one minute after it is Tuesday. The
// answers must flip there and nowhere else, even when the device's own date differs.
test.each([0, 8, -8])('what days and hours decide goes by the server, also on a device at UTC%i', (zone) => {
  liveInZone(zone);
  const midnight = serverMoment(2026, 0, 6); // a Tuesday
  const told = (time: number): unknown[] => {
    NetTimer.ins().setServerTime(time);
    const { getDiffDays, isInHours, toCalcCurDayTime } = CommonUtil;
    return [getDiffDays(time, midnight - 1), toCalcCurDayTime(), isInHours(0, 1), ActivityCalendarMgr.ins().isInOpenDays(1)];
  };
  // Open on Tuesday only, as the days count from Monday as 1.
  vi.spyOn(ActivityCalendarCfg.ins(), 'getTimeActivityOpenDays').mockReturnValue([2]);
  // The reference is the last second of Monday: 23:59 lies on the same day and is 86340 seconds
  // into it, 00:01 is one day on and 60 seconds in.
  expect(told(midnight - 60)).toEqual([0, DAY - 60, false, false]);
  expect(told(midnight + 60)).toEqual([1, 60, true, true]);
});

// The leading one is dropped only from 10 to 19, so 110 keeps it before the ten. Skipped places
// give a single zero between digits, as in 105 and 1001, and none at the end.
test.each([
  [0, ''],
  [10, '十'],
  [11, '十一'],
  [20, '二十'],
  [100, '一百'],
  [105, '一百零五'],
  [110, '一百一十'],
  [1001, '一千零一'],
  [1010, '一千零一十'],
  [9999, '九千九百九十九'],
])('%i in Chinese digits is %s', (n, text) => {
  expect(CommonUtil.num2ChineseStr(n)).toBe(text);
});

/** The texts of a game in another language, with these names for the days from Monday on. */
const words = (names: string, others: Record<string, string>): Record<string, string> => ({
  ...Object.fromEntries(names.split(',').map((name, i) => [`weekday_${i + 1}`, name])),
  ...others,
});
// The first weekday is given in full, the later ones without the beginning that all the names
// share: "Day D" becomes "D", while Mon to Sun share nothing and stay whole. The last row turns
// n_one into a plain digit and gets plain digits for the numbers too.
test.each([
  [{}, ['周二', '四', '六'], '十五', '2T5C'],
  [words('Mon,Tue,Wed,Thu,Fri,Sat,Sun', { n_one: 'one', n_ten: 'Ten', n_five: 'five' }), ['Tue', 'Thu', 'Sat'], 'Tenfive', '2T5C'],
  [words('Day A,Day B,Day C,Day D,Day E,Day F,Day G', { n_one: '1' }), ['Day B', 'D', 'F'], '15', '25C'],
])('weekdays and numbers can be read with the texts %o', (texts: Record<string, string>, days, fifteen, level) => {
  // Taken before the spy is set; calling SN.GS inside the mock would call the mock again without
  // end.
  const ofSample = SN.GS;
  vi.spyOn(SN, 'GS').mockImplementation((key) => texts[key] ?? ofSample(key));
  expect(CommonUtil.weekdayNames([2, 4, 6])).toEqual(days);
  expect([CommonUtil.num2ChineseStr(15), CommonUtil.lvNumToBitString(25)]).toEqual([fifteen, level]);
});

// Each row lists its values in the order of tblkeys, under its id. The rows 1, 3 and 4 belong to
// plan 1, and only row 1 has no window.
test('a row with a window counts on its days and with its flag, one without always', () => {
  const table = {
    tblkeys: ['plan', 'open_day', 'isshow'],
    3: [1, [1, 3], 1],
    1: [1, null, 0],
    2: [2, null, 0],
    4: [1, [1, 3], 0],
  };
  const ids = (day: number, flag?: string, wanted?: boolean): number[] => CommonUtil.getCnfIdsByPlanAndServerDay(table, 1, day, flag, wanted);
  // Day 5 is outside the window 1 to 3, which leaves row 1. On day 2 the flag sorts out the rows
  // with a window: 3 when it is wanted, 4 when it is not, which is also the default. Row 1 passes
  // whatever its flag says.
  expect([ids(5), ids(2), ids(2, 'isshow', true), ids(2, 'isshow')]).toEqual([[1], [1, 3, 4], [1, 3], [1, 4]]);
  expect(CommonUtil.sortCnfsById(table)[2]).toEqual({ id: 3, plan: 1, open_day: [1, 3], isshow: 1 });
});

// A key is the last place of its band: the row under 3 also serves place 2, because the band
// before ends at 1. Place 4 is past the last band and gets nothing.
test('each place of a ranking has the row of its band', () => {
  const map: Record<number, { reward: string }> = {};
  CommonUtil.initSortCnf({ 0: { reward: 'all' }, 1: { reward: 'a' }, 3: { reward: 'b' } }, map);
  expect([0, 1, 2, 3, 4].map((place) => map[place]?.reward)).toEqual(['all', 'a', 'b', 'b', undefined]);
});

test('words of types, with what unknown ones give', () => {
  expect([10, 64, 5, 23].map(CommonUtil.firstType2BaseStr)).toEqual(['tianxian', 'tianxian', 'tongling', '']);
  expect([CommonUtil.RewardType2Str(13), CommonUtil.RewardType2DesStr(13), CommonUtil.RewardType2DesStr(99)]).toEqual([
    'tongguanjiangli',
    'jzwd_reward_tip',
    '',
  ]);
  // A name that every object inherits must not be taken for an entry of the lookup.
  expect([CommonUtil.str2AttrType('atk'), CommonUtil.attrType2Str(2), CommonUtil.str2AttrType('toString')]).toEqual([2, 'atk', undefined]);
});

test('a role is on the server that it was made on, until that is merged into another', () => {
  IntfcProxy.getCnfMgr().registerTables({ server_merge: { 3: { server_id: 1 } } });
  // The server stands above the lower 32 bits. Multiplying is needed, as a bit shift in JavaScript
  // works on 32 bits only. Server 3 has a row that leads to 1; server 2 has none and stays itself.
  const madeOn = (server: number): number => server * 2 ** 32 + 7;
  expect([2, 3].map((server) => CommonUtil.getMergeServerIdPart(madeOn(server)))).toEqual([2, 1]);
});
