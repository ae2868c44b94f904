/*
 * Checks two sources of system lines: hints that come by interval and level, and reminders of the
 * escort's double time. Both are driven by calling their update methods by hand, and the results
 * are read from channel 6 of the chat store. The config tables are registered before each test,
 * with one time window at noon and one that crosses midnight.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { serverMoment } from '../../../testing/times';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { MINUTE } from '../../common/timeUnits';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { RoleMgr } from '../../role/RoleMgr';
import { YabiaoMgr } from '../../pvp/arena/escort/YabiaoMgr';
import { ChatMsgMgr } from './ChatMsgMgr';
import { LocalMsgTrigger } from './LocalMsgTrigger';
import { YabiaoMsgTrigger } from './YabiaoMsgTrigger';

const lines = (): string[] =>
  ChatMsgMgr.ins()
    .getMsgsByType(6)
    .map(({ talkMsg }) => talkMsg.chatContent!.content);
beforeEach(() => {
  const playactlist = { 30001: { start_time: '12:00', close_time: '12:30' }, 30002: { start_time: '23:50', close_time: '00:20' } };
  const localsysmsg = { 1: { msg: 'a', min_lv: 10, max_lv: 20 }, 2: { msg: 'b', min_lv: 90, max_lv: 99, type: 1 } };
  IntfcProxy.getCnfMgr().registerTables({ playactlist, localsysmsg, personsysmsg: { 5: { msg: '午间' }, 6: { msg: '夜间' } } });
});

test('hints come for the level of the role, the greeting for everybody', () => {
  const trigger = LocalMsgTrigger.ins();
  trigger.setTime(120);
  trigger.push1stMsg();
  // 121 ticks outlast the interval of 120 at each level. Only level 10 lies within 10 to 20, so
  // "a" comes once, while "b" is greeted with despite its levels 90 to 99.
  for (const lv of [9, 10, 21]) {
    RoleMgr.ins().setLv(lv);
    for (let i = 0; i < 121; i++) trigger.update_1s(1);
  }
  expect(lines()).toEqual(['b', 'a']);
});

/** The minutes at which the role is reminded, and those of double time, when a tick comes at the seventh second of each minute. */
function escortDay(from: number, to: number): { reminded: [number, string][]; double: number[] } {
  const reminded: [number, string][] = [];
  const double: number[] = [];
  const midnight = serverMoment(2026, 0, 5);
  for (let minute = from; minute < to; minute++) {
    // Minutes above 1439 run into the next day: 1445 is 00:05. The seven seconds show that a
    // reminder must not depend on a tick at the full minute.
    NetTimer.ins().setServerTime(midnight + minute * MINUTE + 7);
    // A longer list is the sign of a reminder. This holds only while the channel is below its
    // limit of 50 lines, and one line per tick is recorded.
    const before = lines().length;
    YabiaoMsgTrigger.ins().update_1min(60);
    if (lines().length > before) reminded.push([minute, lines().at(-1)!.slice(0, 2)]);
    if (YabiaoMgr.ins().getIsDoubleTime()) double.push(minute);
  }
  return { reminded, double };
}
// Noon is minute 720 and the window closes at 750, which no longer counts, so 749 is the last. At
// night 23:50 is 1430 and 00:20 is 1460.
test.each([
  ['at noon', 719, 790, [720, 735], '午间', 720, 749],
  ['over midnight', 1420, 1480, [1430, 1445], '夜间', 1430, 1459],
])('double time for escorts %s is told every quarter of an hour, once each', (_when, from, to, at, text, first, last) => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  const { reminded, double } = escortDay(from, to);
  expect(reminded).toEqual(at.map((minute) => [minute, text]));
  // First, last and length together prove that no minute between them is left out.
  expect([double[0], double.at(-1), double.length]).toEqual([first, last, last - first + 1]);
  expect(lines()[0]).toContain('<a href="event:10">');
});
