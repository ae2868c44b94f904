/*
 * Checks the rules of expeditions and the page that shows them, against a simulated server.
 * `offer` pushes a set of tasks with the counts of expeditions and refreshes used, after which a
 * test reads the helpers in `tasks`, the badge or the controls of the opened page. The scene is
 * set up anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../../testing/client';
import { playFuzhou } from '../../../../../sample/fuzhou/panels';
import { setMoney, tap } from '../../../../../testing/overlays';
import { sent, server } from '../../../../../testing/server';
import { DotMgr } from '../../../../app/dot/DotMgr';
import { NetTimer } from '../../../../app/NetTimer';
import { Badge } from '../../../../ids/badges';
import * as Panel from '../../../../ids/panels';
import { Tab_Chuzheng } from '../tabs';
import { XiuchanMgr } from '../XiuchanMgr';
import type { XiuchanUI } from '../XiuchanUI';
import type { SubXcChuzhengUI } from './SubXcChuzhengUI';
import * as tasks from './tasks';

/**
 * Opens the whole cultivation panel on the expedition tab and takes the page from its layers, so
 * the page is wired as in play.
 */
const open = (): SubXcChuzhengUI =>
  openPanel<XiuchanUI>(Panel.Panel_XiuchanUI, { tabType: Tab_Chuzheng })._subLayers.get(Tab_Chuzheng) as SubXcChuzhengUI;
const now = (): number => NetTimer.ins().getServerTime();
type Task = { id: number; status?: number; finishTime?: number; unitIds?: number[]; rewarded?: boolean };
/**
 * Both counts say what has been used, so the default 0 leaves the free ones untouched.
 */
const offer = (list: Task[], finishTimes = 0, refreshTimes = 0): void =>
  server.push('XiuchanChuzhengNty', { tasks: list, finishTimes, refreshTimes });

beforeEach(() => {
  enterTestScene();
  playFuzhou();
  server.push('RoleInfoNty', { id: 7, lv: 31 });
});

// Task 3 leads 6 although 6 stands later in the list, so difficulty outweighs the place. The
// running 5 and the finished 4 follow, whatever their difficulty.
test('tasks that wait come before running ones, the hard before the easy', () => {
  offer([{ id: 1 }, { id: 3 }, { id: 5, status: 1, finishTime: now() + 9 }, { id: 6 }, { id: 4, status: 2 }]);
  expect(tasks.sortedTasks()).toEqual([3, 6, 1, 5, 4]);
});

// Beast 1 belongs to a running task and is out; beast 2 belongs to a finished one and is home,
// even though its reward has not been taken.
test('a beast is away until its task is finished', () => {
  offer([
    { id: 1, status: 1, finishTime: now() + 9, unitIds: [1] },
    { id: 3, status: 2, unitIds: [2] },
  ]);
  expect([1, 2].map((id) => XiuchanMgr.ins().isOutingByUnitId(id))).toEqual([true, false]);
});

// The pattern accepts 890 to 899 seconds, which leaves room for time that passes while the panel
// opens.
test('the bar of a running expedition says how long it still takes', () => {
  offer([{ id: 3, status: 1, finishTime: now() + 900, unitIds: [1] }]);
  expect(open().expBar.labelDisplay?.text).toMatch(/^完成剩余时间：00:14:5\d$/);
});

// Five expeditions and three refreshes use up what is free; the results stop at 0, and the next
// refresh costs 20.
test('free expeditions and the price of a refresh', () => {
  offer([], 5, 3);
  expect([tasks.freeExpeditions(), tasks.freeRefreshes(), tasks.refreshPrice()]).toEqual([0, 0, 20]);
});

// Neither the reply nor the push with the new count makes the quick further taps count: three taps
// send one request.
test('the second tap of a double one renews no tasks that nobody has seen, for more than the first has paid', () => {
  setMoney(1000);
  offer([{ id: 1 }], 0, 3);
  const page = open();
  tap(page.refreshBtn);
  server.last('XiuchanChuzhengRefreshReq').reply();
  tap(page.refreshBtn); // the tasks are told later
  offer([{ id: 3 }], 0, 4);
  tap(page.refreshBtn);
  expect(sent('XiuchanChuzhengRefreshReq')).toBe(1);
});

// The number is that of expeditions used: 3 leaves none free, 0 leaves some. The finish time of
// 4e9 lies far enough ahead to keep beast 1 out.
test.each([
  ['a reward waits, even without free expeditions', [{ id: 1, status: 2 }], 3, true],
  ['a reward was taken', [{ id: 1, status: 2, rewarded: true }], 0, false],
  ['a beast can go', [{ id: 1 }], 0, true],
  ['there are no free expeditions', [{ id: 1 }], 3, false],
  ['the only beast is out', [{ id: 1 }, { id: 2, status: 1, finishTime: 4e9, unitIds: [1] }], 0, false],
  ['more beasts are needed', [{ id: 3 }], 0, false],
])('badge: %s', (_when, list, finishTimes, lit) => {
  DotMgr.ins().initDotTree();
  offer(list, finishTimes);
  expect(DotMgr.ins().isDotActive(Badge.ChuZhengDraw)).toBe(lit);
});

// With 90 seconds left, finishing costs 4. Once the time is over the price is 0, yet the task
// still counts as running until the manager's tick; the page's tick has to come after it to notice
// the new state.
test('the beasts go once, and their reward is there as soon as the time is over', () => {
  offer([{ id: 1 }]);
  const page = open();
  tap(page.chuzhengBtn);
  tap(page.chuzhengBtn);
  expect([sent('XiuchanChuzhengStartReq'), server.last('XiuchanChuzhengStartReq').message]).toMatchObject([1, { taskId: 1, unitIds: [1] }]);
  offer([{ id: 1, status: 1, finishTime: now() + 90, unitIds: [1] }], 1);
  expect([page.doingGrp.visible, page.finishBtn.label]).toEqual([true, '4']);
  offer([{ id: 1, status: 1, finishTime: now() - 1, unitIds: [1] }], 1);
  expect(page.finishBtn.label).toBe('0');
  XiuchanMgr.ins().update_1s(1);
  page.update_1s(1);
  expect([page.doingGrp.visible, page.getRewardBtn.visible]).toEqual([false, true]);
});
