/*
 * Exercises the helpers that activities share: plan tables, progress bars and texts, the choice
 * between twin activities, shared progress lists, ranking rows, a chain of gifts and single
 * recharge rows. Config comes from `tables`, or `registerTables` on the config manager, and
 * `runActivities` starts activities from bare ids or [id, plan] pairs. Server state comes in
 * through `server.push`, after which the managers are asked for it. The order matters: tables,
 * running activities and mocks have to stand before the panel or list that reads them is built.
 */
import { expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../testing/client';
import { shown, tap, texts, watchPanels } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { sent, server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { FuncMgr } from '../../app/FuncMgr';
import type { ClaimEntry } from '../../common/claim/GoalLine';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Activity from '../../ids/activities';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../ids/functions';
import { Panel_FestivalActivityUI, Panel_RainbowGiftUI, Panel_WonderfulActivityUI } from '../../ids/panels';
import { bindList } from '../../platform/ui/bindList';
import { ArrayCollection, List } from '../../platform/ui/controls';
import { HefuConsumeRankItem_IR } from '../hefu/HefuConsumeRankItem_IR';
import type { RainbowGiftUI } from '../misc/gift/RainbowGiftUI';
import { HefuActivityMgr } from '../hefu/HefuActivityMgr';
import { ActivityListCfg } from './ActivityListCfg';
import { ActivityListUtil } from './ActivityListUtil';
import { ActivityMgr } from './ActivityMgr';
import { ActUtil } from './ActUtil';
import { FWActivityUtil } from './FWActivityUtil';
import { PlanTable } from './PlanTable';
import { progressText, segmentValue } from './progress';
import { act } from './act';
import { singleRecharge, type SingleRechargeLine } from './singleRecharge';
import { SingleRechargeRow_IR } from './SingleRechargeTab';

// A pair in `open_day` is a range, not a list of days: asked for plan 2 on day 3, row 2 with [2,
// 9] joins in, and so does row 5 with its single day 3. Row 4 has no day and fits both questions.
test('a table answers with the rows of the plan that runs, and of its day', () => {
  tables({
    gift: {
      1: { plan: 2, open_day: [1, 3] },
      2: { plan: 2, open_day: [2, 9], icon: 5 },
      3: { plan: 1 },
      4: { plan: 2 },
      5: { plan: 2, open_day: 3 },
    },
  });
  const gift = new PlanTable<{ icon: number }>('gift', [5004, 4042]);
  // Neither 5004 nor 4042 runs yet, so there is no plan to go by and no row.
  expect(gift.getAllIds()).toEqual([]);
  runActivities([4042, 2]);
  expect([gift.getAllIds(), gift.getAllIds(2, 3), gift.getAllIds(1)]).toEqual([[1, 4], [1, 2, 4, 5], [3]]);
  // The icon 5 is found in row 2, which today's list leaves out, so `first` does not go by the
  // day.
  expect([gift.first('icon'), gift.cell(9, 'icon')]).toEqual([5, undefined]);
  tables({ task: { 1: { plan: 1 }, 2: { plan: 2 }, 3: {} } });
  // With `anyPlan` a row that names no plan counts as well, so row 3 joins row 2 while plan 2
  // runs.
  expect(new PlanTable('task', [4042], { anyPlan: true }).getAllIds()).toEqual([2, 3]);
});

// Three marks split 90 into shares of 30. At 200 one mark is reached and half the way from 100 to
// 300 is done, so the bar stands at 30 × 1.5 = 45. 999 is past the last mark and gives the full
// 90.
test.each([
  [0, 0],
  [50, 15],
  [100, 30],
  [200, 45],
  [300, 60],
  [999, 90],
])('with marks at 100, 300 and 500 a bar of 90 stands for %i at %i', (value, at) => {
  expect(segmentValue(value, [100, 300, 500], 90)).toBe(at);
});
// The colour goes by the real amount and the cap changes only the number shown, so 5 of 3 reads
// 3/3.
test('progress is green when it is reached, and can be cut to what is needed', () => {
  expect([progressText(2, 3), progressText(5, 3, { cap: true })]).toEqual([
    '<font color="#db0101">(2/3)</font>',
    '<font color="#0b9f00">(3/3)</font>',
  ]);
});

// With nothing running, the first helper falls back to its first id, 1044, and the second to its
// last, 4027. When both twins run, the first argument wins in either helper.
test.each([
  [[], 1044, 4027, 1],
  [[1044, 6001, 5011, 4027], 1044, 5011, 2],
  [[6001, 4027], 6001, 4027, 2],
])('while %j run, twins go by %i and %i', (running, kaifu, festival, plan) => {
  runActivities(...running.map((id) => [id, 2] as const));
  expect(ActUtil.getOpenActivityId(1044, 6001)).toBe(kaifu);
  expect(FWActivityUtil.getActivityId(5011, 4027)).toBe(festival);
  expect(ActivityListUtil.getUpCritPlan()).toBe(1);
  // No plan is found while nothing runs, hence the `|| 1` for the first row.
  expect(ActUtil.getPlanId(1044, 6001) || 1).toBe(plan);
});

// Four tries in turn. Nothing runs, so there is a tip; both hubs are open, so the festival goes
// first; only the wonderful hub is open, so it takes over; only the festival hub is open but the
// festival twin is 0, so there is a tip again.
test('a twin opens the hub in which it runs', () => {
  enterTestScene();
  const opened = watchPanels();
  const open = vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  FWActivityUtil.openUI(5011, 4027);
  runActivities(5011, 4027);
  FWActivityUtil.openUI(5011, 4027);
  open.mockImplementation((func) => func === Func_WonderfulActivity);
  FWActivityUtil.openUI(5011, 4027);
  open.mockImplementation((func) => func === Func_FestivalActivity);
  FWActivityUtil.openUI(0, 4027);
  expect(opened.map(([id]) => id)).toEqual([Panel_FestivalActivityUI, Panel_WonderfulActivityUI]);
  expect(tips).toEqual(['活动未开启', '活动未开启']);
});

test('today one growth line strikes more often; the festival goes before the wonderful activities', () => {
  tables({ wonderful_upgrade_crit: { 1: { plan: 1, days: 1, src_type: 5 }, 2: { plan: 3, days: 1, src_type: 6 } } });
  // Row 1 is for type 5, but no activity runs yet.
  expect(ActivityMgr.ins().isUpCritOpen(5)).toBe(false);
  runActivities(Activity.Activity_WonderfulUpCrit, [Activity.Activity_FestivalUpCrit, 3]);
  // The festival's plan 3 picks row 2, so type 6 is on, and type 5 of plan 1 is off although both
  // activities run.
  expect([5, 6].map((auxType) => ActivityMgr.ins().isUpCritOpen(auxType))).toEqual([false, true]);
});

// Ids of 0 are dropped, which leaves row 3 without a function and sends 1 on to row 5. From 6 the
// next row is 9, and 20 lies past it.
test('the HUD lists the functions of the first row that has any, past the end those of the last', () => {
  tables({ maintown_activity_display: { 3: { func_id1: 0 }, 5: { func_id1: 0, func_id3: 74 }, 9: { func_id1: 99, func_id2: 166 } } });
  expect([1, 6, 20].map((n) => ActivityListCfg.ins().getMainTownFuncIdList(n))).toEqual([[74], [99, 166], [99, 166]]);
});

test('shared lists keep the progress of each activity apart', () => {
  const mgr = ActivityMgr.ins();
  server.push('SingleRechargeBaseNty', { activityId: 1153, infos: [{ id: 2, rechargeTime: 3, rewardTime: 1 }] });
  server.push('ActivityTaskBaseNty', { activityId: 1154, progress: [{ ck: 7, cv: 4 }], gift: [1] });
  server.push('GenerateLotteryNty', { activityId: 1175, drawIds: [4, 9] });
  // Entry 2 was pushed for 1153 alone, so the same entry under 1154 gives 0.
  expect([mgr.getCommonRechargeTimes(1153, 2), mgr.getCommonRewardTimes(1153, 2), mgr.getCommonRechargeTimes(1154, 2)]).toEqual([3, 1, 0]);
  // The draw count is the number of ids pushed, 2 for [4, 9].
  expect([mgr.getValInCommonList(1154, 7), mgr.isReceivedInCommonList(1154, 1), mgr.getCommonDrawTimes(1175)]).toEqual([4, true, 2]);
  server.push('HolidaySingleRechargeNty', { activityId: 5009, infos: [{ id: 1, rechargeTime: 2, rewardTime: 0 }] });
  // This one takes the entry before the activity, the other way round from
  // `getCommonRechargeTimes`; swapped arguments find nothing and give 0.
  expect([mgr.getRechargeTime(1, 5009), mgr.getRechargeTime(5009, 1)]).toEqual([2, 0]);
});

test('rows of a ranking name who holds the second and third place', () => {
  wearSampleSkins();
  const reward = { plan: 1, cond: 500, display_reward: [[1001, 1]] };
  tables({
    hefu_consume_rankreward: {
      1: { ...reward, ranking: [1, 1], desc: '一' },
      2: { ...reward, ranking: [2, 2], desc: '二' },
      3: { ...reward, ranking: [3, 3], desc: '三' },
      4: { ...reward, ranking: [4, 10], desc: '四到十', display_reward: Array.from({ length: 7 }, () => [1001, 1]) },
    },
  });
  // Only place 3 is held, so place 2 has to fall back to its placeholder.
  vi.spyOn(HefuActivityMgr.ins(), 'getRankList').mockReturnValue([{ rank: 3, name: '青衣', fc: 800, serverId: 1, score: 0, param1: 0, roleId: 5 }]);
  const list = enterTestScene().addChild(new List<{ id: number; activityId: number }>());
  const dp = new ArrayCollection([1, 2, 3, 4].map((id) => ({ id, activityId: 7007 })));
  bindList(list, { dp, ir: HefuConsumeRankItem_IR, irsn: 'rankBandSkin' });
  const rows = rowsOf(list, HefuConsumeRankItem_IR);
  // The first row names nobody, not even by the placeholder. The band from 4 to 10 has neither
  // number nor name, as `fourthLabel` takes over there.
  expect(rows.map(({ rankNumLabel, nameLabel }) => texts(rankNumLabel, nameLabel))).toEqual([
    ['一', ''],
    ['二', '虚位以待'],
    ['三', '青衣'],
    ['', ''],
  ]);
  expect(rows.map(({ fourthLabel }) => fourthLabel.visible)).toEqual([false, false, false, true]);
  // One reward leaves the second cell hidden; seven reach the fifth.
  expect(shown(rows[0].rewardCompList[1], rows[3].rewardCompList[4])).toEqual([false, true]);
});

test('of a chain of gifts the great one waits for all seven others, and each of them for its day', () => {
  enterTestScene();
  wearSampleSkins();
  const row = (open_days: number): object => ({ plan: 1, reward: [[1001, 1]], open_days });
  // Gifts 1 to 6 and the great one, 8, open on day 1, gift 7 only on day 2.
  IntfcProxy.getCnfMgr().registerTables({ rainbow_gift: Object.fromEntries([1, 1, 1, 1, 1, 1, 2, 1].map((day, i) => [i + 1, row(day)])) });
  runActivities(Activity.Activity_KaifuRainbowGift);
  const panel = openPanel<RainbowGiftUI>(Panel_RainbowGiftUI);
  const states = [0, 6].map((index) => {
    panel.selGift(index);
    return panel.btnStatusVtk.selectedIndex;
  });
  expect(states).toEqual([0, 1]); // on sale, and not yet
  // Reports the gifts already taken, turns to the great one at index 7 and taps; the result tells
  // whether a request went out.
  const claims = (...giftIds: number[]): number => {
    server.push('KaifuRainbowGiftNty', { giftIds });
    panel.selGift(7);
    tap(panel.getRewardBtn);
    return sent('KaifuActivityGetReq');
  };
  // Six gifts are not enough for a request, the seventh lets it through.
  expect([claims(1, 2, 3, 4, 5, 6), claims(1, 2, 3, 4, 5, 6, 7)]).toEqual([0, 1]);
});

test('an amount without a limit counts the payments that wait for their reward', () => {
  wearSampleSkins();
  const amounts = { ids: () => [1], rmb: () => 6, times: () => 0, reward: () => [], paid: () => 3, rewarded: () => 1 };
  const list = enterTestScene().addChild(new List<ClaimEntry<SingleRechargeLine>>());
  const dp = new ArrayCollection([{ line: singleRecharge(act(Activity.Activity_FestivalBoss), amounts), id: 1 }]);
  bindList(list, { dp, ir: SingleRechargeRow_IR, irsn: 'qixi_singlerecharge_item' });
  // A `times` of 0 means no limit. With 3 paid and 1 rewarded, 2 are waiting; `\D` makes sure the
  // number is 2 and not, say, 12.
  expect(rowsOf(list, SingleRechargeRow_IR)[0]!.canRewardLabel?.text).toMatch(/\D2$/);
});
