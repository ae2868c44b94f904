/*
 * Checks the claim lists of the opening activities from the server's messages through to rows and
 * badges. A test fills the config tables, starts activities, pushes or answers messages, and then
 * reads the opened page through its row renderers. The setup before each test gives a fresh scene,
 * skins, two small reward tables and the badge tree; tests that need other tables add their own
 * before they start the activity. The last cases call config and navigation code directly, without
 * a page.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../testing/client';
import { shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import * as Activity from '../../ids/activities';
import * as Panel from '../../ids/panels';
import { GroupRechargeCfg } from './GroupRechargeCfg';
import type { KaifuActivityUI } from './KaifuActivityUI';
import { KaifuActivityUtil } from './KaifuActivityUtil';
import { Tab_GroupRecharge, Tab_TotalRecharge } from './kaifuTabs';
import { StreakRow_IR } from './StreakRow_IR';
import type { MContinuousConsumeUI } from './SubContinuousConsumeUI';
import type { SubGroupRechargeUI } from './SubGroupRechargeUI';
import type { SubTotalRechargeUI } from './SubTotalRechargeUI';
import type { SubTotalConsumeUI, TotalConsumeUI } from './TotalConsumeUI';

/**
 * Keeps the order of the given types, so one expectation can compare several badges.
 */
const lit = (...types: number[]): boolean[] => types.map((type) => DotMgr.ins().isDotActive(type));
/**
 * Gold defaults to ten per yuan: `recharge(6)` reports 6 yuan and 60 gold.
 */
const recharge = (dailyRmb: number, dailyGold = dailyRmb * 10): void => server.push('RechargeRmbNty', { rechargeInfo: { dailyRmb, dailyGold } });
const idsOf = (page: SubTotalRechargeUI | SubTotalConsumeUI): number[] => rowsOf(page.rewardScroller, ClaimRow_IR).map(({ data }) => data.id);
/**
 * Pages sit in the hub's map under their tab number. The cast is unchecked, so the type argument
 * has to fit the tab.
 */
const openTab = <Page>(tabType: number): Page => openPanel<KaifuActivityUI>(Panel.Panel_KaifuActivityUI, { tabType })._subLayers.get(tabType) as Page;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Goals are ten times the id: rows 1 and 2 of plan 1 ask for 10 and 20, row 3 of plan 9 asks for
  // 30.
  const rows = (column: string): object =>
    Object.fromEntries([1, 2, 3].map((id) => [id, { plan: id === 3 ? 9 : 1, [column]: id * 10, reward: [[1001, 1]] }]));
  tables({ kaifu_totalrecharge: rows('money'), kaifu_total_consume: rows('gold') });
  DotMgr.ins().initDotTree();
});

test('a claimed reward for recharging goes down with the reply, one for spending with the push that lists it', () => {
  runActivities(Activity.Activity_KaifuTotalRecharge, Activity.Activity_KaifuTotalConsume);
  server.push('TotalRechargeNty', { rmb: 10 });
  server.push('TotalConsumeNty', { gold: 20 });
  const recharged = openTab<SubTotalRechargeUI>(Tab_TotalRecharge);
  const hub = openPanel<TotalConsumeUI>(Panel.Panel_TotalConsumeUI);
  const spent = hub._subLayers.get(hub.tabType) as SubTotalConsumeUI;
  // 10 yuan reach only the goal of row 1, while 20 gold reach both goals. One row ready to claim
  // is enough to light a badge.
  expect([idsOf(recharged), idsOf(spent), lit(472, 473)]).toEqual([
    [1, 2],
    [1, 2],
    [true, true],
  ]);
  // Both pages claim their first row through the same request, so the different outcomes below
  // come from the pages and not from the message.
  for (const page of [recharged, spent]) {
    tap(rowsOf(page.rewardScroller, ClaimRow_IR)[0].drawBtn);
    const claim = server.last('KaifuActivityGetReq');
    claim.reply(claim.message);
  }
  // Row 1 has moved behind row 2 in the recharge list, and its badge is out because row 2 still
  // lacks 10 yuan. The spending list has not moved yet.
  expect([idsOf(recharged), idsOf(spent), lit(472)]).toEqual([[2, 1], [1, 2], [false]]);
  // The amount stays the same; only the list of claimed gifts is new, so that list alone moves the
  // row.
  server.push('TotalConsumeNty', { gold: 20, gift: [1] });
  expect(idsOf(spent)).toEqual([2, 1]);
});

test('in town the ninth plan counts what was recharged today, and later plans of the streaks call there', () => {
  tables({ kaifu_continuous_recharge: { 1: { plan: 2, days: 2 } }, kaifu_continuous_consume: { 1: { plan: 2, days: 2 } } });
  runActivities(
    [Activity.Activity_KaifuTotalRecharge, 9],
    [Activity.Activity_KaifuContinuousRecharge, 2],
    [Activity.Activity_KaifuContinuousConsume, 2],
  );
  // One short of the 30 that the only row of plan 9 asks for.
  server.push('TotalRechargeNty', { rmb: 29 });
  server.push('KaifuActivityGiftNty', { topContinuousDay: 2 });
  server.push('KaifuContinConsumeNty', { topContinuousDay: 2 });
  expect(lit(512, 511, 510, 488)).toEqual([false, true, true, false]);
  // No new `TotalRechargeNty` comes with this, so the badge can only light because of today's
  // amount.
  recharge(30);
  expect(lit(512)).toEqual([true]);
});

test('the best streak counts, the one that goes on is shown', () => {
  tables({ kaifu_continuous_consume: { 1: { plan: 1, days: 4, gold: 100 }, 2: { plan: 1, days: 6, gold: 100 } } });
  runActivities(Activity.Activity_KaifuContinuousConsume);
  // The best streak of 5 days reaches the row of 4 but not that of 6. Both labels still count the
  // running streak of 2.
  server.push('KaifuContinConsumeNty', { topContinuousDay: 5, curContinuousDay: 2 });
  const page = openPanel<MContinuousConsumeUI>(Panel.Panel_MContinuousConsumeUI);
  const rows = rowsOf(page.rewardScroller, StreakRow_IR);
  expect(rows.map(({ drawBtn, notDrawBtn }) => shown(drawBtn, notDrawBtn))).toEqual([
    [true, false],
    [false, true],
  ]);
  expect(rows.map(({ descLabel }) => descLabel!.text)).toEqual(['连续4天每日消费100元宝（2/4）', '连续6天每日消费100元宝（2/6）']);
});

// Columns: label, gold asked of the player, yuan recharged, number of players, outcome. At ten
// gold per yuan, 6 yuan meet a demand of 60 and 5 yuan give only 50. A demand of 1 reads as any
// amount, and 0 drops the personal condition from the label. In the second case 100 yuan don't
// make up for the missing tenth player.
test.each([
  ['今日全服充值人数达到10人', 0, 0, 10, 'ready'],
  ['今日全服充值人数达到10人', 0, 100, 9, 'locked'],
  ['今日全服充值人数达到10人，且个人充值任意金额', 1, 1, 10, 'ready'],
  ['今日全服充值人数达到10人，且个人充值任意金额', 1, 0, 10, 'locked'],
  ['今日全服充值人数达到10人，且个人充值满60元宝', 60, 6, 10, 'ready'],
  ['今日全服充值人数达到10人，且个人充值满60元宝', 60, 5, 10, 'locked'],
])('"%s" (%i): %i yuan of one’s own and %i players make it %s', (text, money, rmb, count, state) => {
  // Row 2 belongs to day 4. The server reports day 3 below, so the page must list row 1 alone.
  tables({
    kaifu_grouprecharge: { 1: { days: 3, count: 10, money, reward: [[1001, 1]] }, 2: { days: 4, count: 10, money: 0, reward: [[1001, 1]] } },
  });
  DotMgr.ins().initDotTree();
  server.push('KaifuTimeNty', { openServerDays: 3 });
  recharge(rmb);
  runActivities(Activity.Activity_KaifuGroupRecharge);
  // The number of players arrives only as the reply to this request, so the activity has to be
  // started first.
  server.last('KaifuGroupRechargeReq').reply({ count });
  expect(lit(479)).toEqual([state === 'ready']);
  const page = openTab<SubGroupRechargeUI>(Tab_GroupRecharge);
  const [row, ...others] = rowsOf(page.rewardScroller, ClaimRow_IR);
  expect([others.length, row.descLabel!.text, ...shown(row.drawBtn, row.goBtn!)]).toEqual([0, text, state === 'ready', state === 'locked']);
});

test('only growing numbers of players get a tab', () => {
  // 30 is dropped because it comes after 50 and isn't larger; 100 exceeds 50 and stays.
  tables({ kaifu_grouprecharge: { 1: { count: 10 }, 2: { count: 50 }, 3: { count: 30 }, 4: { count: 100 } } });
  expect(GroupRechargeCfg.ins().getAllCount()).toEqual([10, 50, 100]);
});

test.each([
  [Activity.Activity_KaifuAllUpWing, Panel.Panel_RoleUI, { tabType: 5 }],
  [Activity.Activity_KaifuUpRankShouhun, Panel.Panel_PetUI, { tabType: 23 }],
  [Activity.Activity_HappyFahuanUp, Panel.Panel_PartnerUI, { tabType: 18 }],
  [Activity.Activity_KaifuPersonUpJingling, Panel.Panel_GodUI],
])('activity %i leads to where its growth line is raised, once that is open', (activityId, ...target) => {
  // Both calls are replaced, so the test decides whether the function is open and no panel is
  // really loaded.
  const open = vi.spyOn(FuncUtil, 'checkFuncOpen');
  const load = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  open.mockReturnValue(false);
  KaifuActivityUtil.PersonUpGoToUILayer(activityId);
  expect(load).not.toHaveBeenCalled();
  open.mockReturnValue(true);
  KaifuActivityUtil.PersonUpGoToUILayer(activityId);
  // Holds one call in all, made after the function was opened. The last case names no tab, so its
  // target is the panel alone.
  expect(load.mock.calls).toEqual([target]);
});
