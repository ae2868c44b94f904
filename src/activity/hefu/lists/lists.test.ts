/*
 * Drives the merge pages from outside: activities are started, table rows replaced and server
 * messages pushed, and then the tests read what the rows show and which requests were sent. Most
 * cases follow one path, from a notice through a redraw and a tap to a request and its answer. The
 * order counts, since the day of an activity follows from the clock at its start, and requests
 * sent by opening a page mix with those under test unless they are cleared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { StrUtil } from '../../../boot/StrUtil';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { DAY, HOUR } from '../../../common/timeUnits';
import { Dot_hefuActivityUI_subHefuSingleRechargeUI_draw, Dot_mainTownUI_hefuGrowthFundUI_draw } from '../../../dot/rules/hefuLists';
import * as Act from '../../../ids/activities';
import { Panel_HefuActivityUI, Panel_HefuGrowthFundUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Group } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { GrowthFundItem_IR } from '../../../shop/firstRecharge/GrowthFundItem_IR';
import type { ClaimTab } from '../../base/ClaimTab';
import type { HefuActivityUI } from '../HefuActivityUI';
import * as Tab from '../hefuTabs';
import type { HefuGrowthFundUI } from './HefuGrowthFundUI';
import { hefuContinuousRecharge, hefuFightSprint, hefuRechargeHaoli } from './hefuLines';
import { RewardCarnivalUtil } from './RewardCarnivalUtil';
import type { SubHefuTotalLoginUI } from './SubHefuTotalLoginUI';

/** A Monday. */
const MIDNIGHT = 4 * DAY - 8 * HOUR;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // One in the morning. The epoch fell on a Thursday, so four days later is a Monday, and the 8
  // hours taken off make it midnight in a zone eight hours ahead of UTC.
  NetTimer.ins().setServerTime(MIDNIGHT + HOUR);
  // Reports each function as open, so that no level or other condition keeps a tab or a featured
  // function away.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * The cast is not checked at run time: the caller has to name the page class that belongs to the
 * tab type.
 */
function openTab<Page extends ClaimTab>(tabType: number): Page {
  return openPanel<HefuActivityUI>(Panel_HefuActivityUI, { tabType })._subLayers.get(tabType) as Page;
}
/** Row ids, each with the control that it shows. */
const look = (page: ClaimTab): [number, string][] =>
  rowsOf(page.rewardScroller, ClaimRow_IR).map((row) => {
    const controls = { draw: row.drawBtn, taken: row.hasDrawImg, notYet: row['notYet'] };
    const seen = Object.entries(controls).filter(([, part]) => part?.visible);
    // Joins the names of all visible controls, so a row that shows two at once gives "draw,taken"
    // and one that shows none gives an empty string; either fails the comparison.
    return [row.data.id, seen.map(([name]) => name).join()];
  });

test('each payment of an amount is rewarded, as often as its row allows', () => {
  runActivities(Act.Activity_HefuSingleRecharge);
  const row = (rmb: number, times: number) => ({ plan: 1, rmb, times, display_reward: [[1001, 1]] });
  tables({ hefu_single_recharge: { 1: row(6, 0), 2: row(30, 2), 3: row(98, 3), 4: row(7, 0) } });
  const told = (...infos: [id: number, rechargeTime: number, rewardTime: number][]): void =>
    server.push('HefuSingleRechargeNty', { infos: infos.map(([id, rechargeTime, rewardTime]) => ({ id, rechargeTime, rewardTime })) });
  // Builds a new dot rule for each question, so the answer rests on the current state and not on
  // an earlier check.
  const isLit = (): boolean => new Dot_hefuActivityUI_subHefuSingleRechargeUI_draw().checkActive();
  // Row 1 is paid and rewarded 3 times without a limit and waits for the next payment. Row 2 has
  // given its 2 rewards. Row 3 has 2 payments but 1 reward, so one is left to draw.
  told([1, 3, 3], [2, 3, 2], [3, 2, 1]);
  const page = openTab(Tab.Tab_HefuSingleRecharge);
  expect([look(page), isLit()]).toEqual([
    [
      [3, 'draw'],
      [1, 'notYet'],
      [2, 'taken'], // paid once more than it rewards
    ],
    true,
  ]);
  tap(rowsOf(page.rewardScroller, ClaimRow_IR)[0]!.drawBtn);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: 7012, cfgId: 3 });
  // The request alone changes nothing; this notice does. Row 3 now has 2 of 2 payments rewarded
  // and waits, as it allows 3, so row 1 leads the list again and the dot goes out.
  told([1, 3, 3], [2, 3, 2], [3, 2, 2]);
  expect([look(page)[0], isLit()]).toEqual([[1, 'notYet'], false]);
});

test('tasks have other numbers and rewards each day; an open one leads to where it is done, a claimed one keeps its button', () => {
  // The activity starts at midnight and the clock then moves on by two days, which makes it day 3
  // for the needs and rewards below.
  NetTimer.ins().setServerTime(MIDNIGHT);
  runActivities(Act.Activity_HefuActiveTask_7003);
  NetTimer.ins().setServerTime(MIDNIGHT + 2 * DAY);
  // The keys count from 1: task type 1 stands at 3, type 2 at 2 and type 3 at 5.
  server.push('HefuActivityTaskNty', { infos: [3, 2, 5].map((cv, i) => ({ ck: i + 1, cv })) });
  server.push('HolidayGiftNty', { infos: [{ activityId: 7003, gift: [1] }] });
  const row = (taskType: number, ...needs: number[]) => ({
    plan: 1,
    taskType,
    name: '',
    desc: 'NUM',
    skip_id: 21500,
    condition: needs.map((need, i) => [i + 1, need]),
    display_reward1: [[1001, 1]],
    display_reward3: [[1005, 9]],
  });
  // Each number after the task type is the need of one day, from day 1 on. On day 3, row 1 has 3
  // of 3 but is claimed, row 2 has 2 of 3, row 3 has 5 of 5 and is ready, and row 4 asks for
  // nothing and is left out.
  tables({ hefu_activity_task: { 1: row(1, 1, 2, 3), 2: row(2, 1, 2, 3), 3: row(3, 9, 9, 5), 4: row(3, 1) } });
  const page = openTab(Tab.Tab_HefuActiveTask);
  expect(look(page)).toEqual([
    [3, 'draw'],
    [2, 'notYet'],
    [1, 'draw'],
  ]);
  const [, open, claimed] = rowsOf(page.rewardScroller, ClaimRow_IR);
  expect([open!['rewardDatas'], open!.descLabel!.text, claimed!.drawBtn.touchEnabled]).toEqual([[[1005, 9]], '3 (2/3)', false]);
  // Stands in for the real jump, so the test sees where it would lead without opening another
  // panel.
  const skips = vi.spyOn(SysFuncSkipUtil, 'sysFuncSkipToUILayer').mockImplementation(() => {});
  tap(open!['notYet']!);
  expect(skips).toHaveBeenCalledWith(28, undefined);
});

// Each case gives the tab, then whether the description shows and how high the scroller is, then
// the requests that a claim sends.
test.each([
  [Tab.Tab_HefuTotalLogin, [true, 432], ['ActivityGetReq', 'ViewHefuRankReq']],
  [Tab.Tab_HefuDailyLogin, [false, 458], ['ActivityGetReq']],
])('page %i of the two log-in activities counts its own days; only the first one raises the score', (tab, place, asked) => {
  runActivities(Act.Activity_HefuTotalLogin, Act.Activity_HefuDailyLogin);
  const page = openTab<SubHefuTotalLoginUI>(tab);
  server.push('HefuTotalLoginNty', { loginDay: 1 });
  server.push('HefuFandorDailyLoginNty', { loginDay: 1 });
  expect([page.descGrp.visible, page.rewardScroller.height]).toEqual(place);
  expect(look(page).slice(0, 2)).toEqual([
    [1, 'draw'],
    [2, 'notYet'],
  ]);
  // Opening the first page has already asked for the rank. Answering that request and clearing the
  // list keeps it apart from the one that the claim causes. The daily page sends none, hence the
  // optional call.
  server.sent.find(({ name }) => name === 'ViewHefuRankReq')?.reply(); // of the opening
  server.sent.length = 0;
  tap(rowsOf(page.rewardScroller, ClaimRow_IR)[0]!.drawBtn);
  server.last('ActivityGetReq').reply();
  // The answer to the claim is enough to mark row 1 as taken and move it to the end; no further
  // notice is pushed.
  expect([sentNames(), look(page).at(-1)]).toEqual([asked, [1, 'taken']]);
});

test('the carnival features at most four functions of its day that take place today, and marks the ways to them', () => {
  // The result holds row ids, not function ids: function 62 is row 4.
  const row = (open_day: number, func_id: number) => ({ plan: 1, open_day, func_id, skip_id: 0, icon: '' });
  tables({
    hefu_reward_carnival: { 1: row(1, 40), 2: row(2, 41), 3: row(1, 45), 4: row(1, 62), 5: row(1, 151), 6: row(1, 231), 7: row(1, 232) },
    activitycalendar_time: { 1: { func_id: 45, open_days: [2] }, 2: { func_id: 62, open_days: [0] } },
  });
  const button = new Group();
  // Marks the same button again at each call, so the test also sees that a mark set before
  // disappears once function 62 is no longer featured.
  const mark = (): boolean => {
    RewardCarnivalUtil.addFanbeiImg([button], [62]);
    return !!button.children[0]?.visible;
  };
  expect([RewardCarnivalUtil.getFeatured(), mark()]).toEqual([[], false]);
  runActivities(Act.Activity_HefuRewardCarnival);
  // On this Monday, row 2 belongs to day 2 and row 3 takes place on weekday 2 only. Row 4 stays,
  // so an open day of 0 does not shut out a Monday. Rows 1, 4, 5 and 6 fill the four places, and
  // row 7 is cut off.
  expect([RewardCarnivalUtil.getFeatured(), mark()]).toEqual([[1, 4, 5, 6], true]);
  NetTimer.ins().setServerTime(MIDNIGHT + DAY);
  expect([RewardCarnivalUtil.getFeatured(), mark()]).toEqual([[2], false]);
});

test('rewards of the guild war wait for what the player has earned', () => {
  runActivities(Act.Activity_HefuGuildFight);
  const page = openTab(Tab.Tab_HefuGuildFight);
  // Looks the rows up anew at each tap, since a redraw may have changed them. Position 1 is the
  // row with id 2, the reward for the members of the winning guild.
  const draw = (at: number): void => tap(rowsOf(page.rewardScroller, ClaimRow_IR)[at]!.drawBtn);
  // Drops what the opening of the page sent, so that the empty list below speaks for the tap
  // alone.
  server.sent.length = 0;
  draw(1);
  expect([sentNames(), tips]).toEqual([[], [StrUtil.ins().getString('target_is_no_reach')]]);
  server.push('HefuGuildWarNty', { canRecTopGuild: true });
  Clock.ins().advance(300);
  draw(1);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: 7020, cfgId: 2 });
  server.last('ActivityGetReq').reply();
  expect(look(page)[1]).toEqual([2, 'taken']);
});

test('the growth fund is bought once and then pays at the levels that the role has reached', () => {
  runActivities(Act.Activity_HefuGrowthFund);
  vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(20);
  const isLit = (): boolean => new Dot_mainTownUI_hefuGrowthFundUI_draw().checkActive();
  setMoney(500);
  const panel = openPanel<HefuGrowthFundUI>(Panel_HefuGrowthFundUI);
  const first = (): GrowthFundItem_IR => rowsOf(panel.itemScroller, GrowthFundItem_IR)[0]!;
  // Before the purchase a tap gives only a hint, although the role's level of 20 would do for the
  // first row.
  tap(first().drawBtn);
  expect([tips, isLit()]).toEqual([[StrUtil.ins().getString('not_invest')], false]);
  // Goes through purchase and confirmation twice with no answer in between; still, only one
  // request may go out.
  for (const _tap of [1, 2]) {
    tap(panel.buyBtn);
    tap(question().confirmBtn);
  }
  expect(sentNames()).toEqual(['BuyHefuGrowthFundReq']);
  // The fund counts as bought through this notice and not through the tap, and only then do the
  // button, its dot and the town dot show.
  server.push('HefuGrowthFundNty', { invested: true, planId: 1 });
  expect([shown(first().drawBtn, first().dotImg), isLit()]).toEqual([[true, true], true]);
  tap(first().drawBtn);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: 7011, cfgId: 1 });
});

test('days in a row with a recharge, gold that is spent and capacity that is gained have rewards of their own', () => {
  const lines = [hefuContinuousRecharge, hefuRechargeHaoli, hefuFightSprint];
  runActivities(Act.Activity_HefuContinuousRecharge, Act.Activity_HefuRechargeHaoli, Act.Activity_HefuFightSprint);
  // Row 1 needs 10 and row 2 needs 11, so a value of 10 reaches the first exactly and 11 reaches
  // both.
  const rows = (column: string): object => ({ 1: { plan: 1, [column]: 10 }, 2: { plan: 1, [column]: 11 } });
  tables({
    hefu_continuous_rechargereward: rows('day'),
    hefu_consume_gift: rows('consume'),
    hefu_fighting_sprint: rows('ascension_fc'),
  } as never);
  const ready = (): number[][] => lines.map((line) => line.ids().filter((id) => line.state(id) === 'ready'));
  // Feeds one line at a time: the other two have to stay empty, which shows that no line reads the
  // number of another.
  server.push('HefuContinuousRechargeNty', { maxContinuousDay: 10 });
  expect(ready()).toEqual([[1], [], []]);
  server.push('HefuConsumeGiftNty', { gold: 10 });
  server.push('HefuFightingSprintNty', { upFc: 11 });
  expect(ready()).toEqual([[1], [1], [1, 2]]);
});
