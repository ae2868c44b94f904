/*
 * Runs the pages and tables of the race activities against a fake client and server. Each test
 * fills the tables it needs, starts an activity with runActivities, then opens a panel or asks a
 * table directly. Where a ranking matters, the test replies to the latest request of its kind and
 * reads the labels straight afterwards. Fixtures therefore have to stand before the activity runs,
 * and a reply can come only after the step that sends its request.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { sentNames, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { FuncMgr } from '../../../app/FuncMgr';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { McCompGrp } from '../../../common/McCompGrp';
import { MinggeDetailedItem_IR } from '../../../common/rank/MinggeDetailedItem_IR';
import * as Act from '../../../ids/activities';
import { Panel_FestivalActivityUI, Panel_TreasureRankDetailUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import type { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { HefuActivityUtil } from '../../hefu/HefuActivityUtil';
import { StrongestFaxiangRankCfg } from '../../wonderful/goals/StrongestFaxiangRankCfg';
import type { SubWonderfulFaxiangRankUI } from '../../wonderful/rank/SubWonderfulFaxiangRankUI';
import { Tab_CelebrationRank, Tab_WishRank } from '../festivalTabs';
import { FestivalRechargeRankCfg } from './FestivalRechargeRankCfg';
import type { TreasureRankDetailUI } from './raceDetails';
import type { SubCelebrationRankUI } from './racePages';
import { CelebrateRankCfg } from './raceTables';

/**
 * Without a tab type the panel is opened with no data at all, not with an undefined tab type.
 */
const hubOf = (panel: number, tabType?: number): CommonActivityHubUI => openPanel(panel, tabType ? { tabType } : undefined);
/**
 * Columns that the fixtures share. Each row spreads them first and then adds its own places and
 * conditions.
 */
const row = { plan: 1, open_day: [1, 7], reward: [[1001, 1]] };
/**
 * The name carries the rank, so an expectation on a name also tells which place was drawn.
 */
const racers = (...places: number[]): object[] => places.map((rank) => ({ rank, name: `甲${rank}`, serverId: 3, fc: 100, score: 50 }));
// Every function counts as open, so no test hangs on conditions for opening one.
beforeEach(() => {
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});

test('a race shows its first twenty, also when its whole ranking has asked for them', () => {
  const places = { ranking: [1, 1], desc1: '首', cond1: 500, desc2: '', cond2: 0 };
  tables({ fireworks_celebration_rank_reward: { 1: { ...row, ...places }, 2: { ...row, ...places, ranking: [2, 30], cond1: 300 } } });
  // The value 4 lies above the day of the run, so getRankPlan gives 1 and the page shows desc1,
  // '首', instead of the empty desc2.
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockReturnValue(4);
  runActivities(Act.Activity_FestivalCelebrationRank);
  const hub = hubOf(Panel_FestivalActivityUI);
  const page = hub._subLayers.get(Tab_CelebrationRank) as SubCelebrationRankUI;
  // The tap comes before the reply, because server.last answers the latest request.
  tap(page.viewRankLabel);
  // These are 24 racers, places 1 to 25 without 2. The gap shows that rows go by rank: the second
  // row stays vacant and is not filled by the third racer.
  const all = Array.from({ length: 25 }, (_, i) => i + 1).filter((place) => place !== 2);
  server.last('ViewCelebrationRankReq').reply({ ranks: racers(...all), myRank: 25, myScore: 40 });
  expect(texts(page.firstNameLabel, page.firstTipLabel, page.selfRankLabel)).toEqual(['甲1', '首', '第25名']);
  const list = rowsOf(openPanel<TreasureRankDetailUI>(410, { rankType: 0, activityId: 5032 }).rankScroller, MinggeDetailedItem_IR);
  expect(list).toHaveLength(20);
  expect(list.slice(0, 2).map((one) => one.nameLabel.text)).toEqual(['甲1.S3', '虚位以待']);
});

test('a race without a first place shows no figure', () => {
  const drawn = vi.spyOn(McCompGrp.prototype, 'refresh');
  runActivities(Act.Activity_FestivalCelebrationRank);
  hubOf(Panel_FestivalActivityUI);
  // The count adds up over both replies, since the spy is not reset. Place 2 comes first and
  // leaves it at 0, then place 1 raises it to 1, so the order of the calls matters.
  const after = (place: number): number => {
    server.last('ViewCelebrationRankReq').reply({ ranks: racers(place), userInfo1st: place === 1 ? { id: 9, career: 1 } : null });
    return drawn.mock.calls.length;
  };
  expect([after(2), after(1)]).toEqual([0, 1]);
});

test('a race is asked for each minute, but not behind another page', () => {
  runActivities(Act.Activity_FestivalCelebrationRank, Act.Activity_FestivalWishRank);
  const hub = hubOf(Panel_FestivalActivityUI, Tab_CelebrationRank);
  hub.selTab(Tab_WishRank);
  // Drops the requests sent while the hub opened and changed its tab, so that only those of the
  // minute are left to compare.
  server.sent.length = 0;
  hub.update_1s(60);
  expect(sentNames().filter((name) => name.startsWith('View'))).toEqual(['ViewWishTreeRankReq']);
});

// The comparison is strict: on day 1, 2 > 1 gives plan 1, but 1 > 1 fails and gives plan 2.
test.each([
  [2, 1],
  [1, 2],
])('while the places ask for more from day %i on, the first day goes by texts %i', (from, plan) => {
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockReturnValue(from);
  runActivities(Act.Activity_FestivalCelebrationRank);
  expect(CelebrateRankCfg.ins().getRankPlan(Act.Activity_FestivalCelebrationRank)).toBe(plan);
});

test('the treasure hunt lists twenty places and what each asks for', () => {
  tables({
    wonderful_treasure_rank_reward: { 1: { ...row, ranking: [1, 1], cond: 90 }, 2: { ...row, ranking: [2, 4], cond: 30 } },
    rank_better: { 50: { name: '寻宝', unit: '次' } },
  });
  runActivities(Act.Activity_FestivalTreasureRank);
  const list = rowsOf(openPanel<TreasureRankDetailUI>(Panel_TreasureRankDetailUI, { rankType: 50 }).rankScroller, MinggeDetailedItem_IR);
  expect(list).toHaveLength(20);
  // Index 3 is place 4, the last that the row [2, 4] covers. Index 4 is place 5, which has no row,
  // so its need is 0 and its text is empty.
  expect([0, 3, 4].map((at) => list[at]!.cntLabel.text)).toEqual(['需寻宝达到90次', '需寻宝达到30次', '']);
});

// A last row that ends at 0 does not make the ranking end there: the answer is then 100, while
// [11, 20] ends at its own 20.
test.each([
  [[11, 20], 20],
  [[11, 0], 100],
])('the recharge ranking whose last row has the places %j ends at %i', (ranking, last) => {
  tables({ holiday_recharge_rank_reward: { 1: { ...row, ranking: [1, 10] }, 2: { ...row, ranking } } });
  runActivities(Act.Activity_FestivalRechargeRank);
  expect(FestivalRechargeRankCfg.ins().getLastRank(1)).toBe(last);
});

test.each([
  [55, '需充值达到60元'],
  [56, '需充值达到60个'],
  [46, '需充值达到60'],
])('in a race between servers for type %i a vacant place says %s', (rank_type, need) => {
  // The fixture gives a name but no unit, so the endings 元 and 个 have to come from the type
  // itself; type 46 gets none.
  tables({
    new_wonderful_strongest_faxiang_rank: { 1: { ...row, ranking: [1, 3], cond: 60, rank_type } },
    rank_better: { [rank_type]: { name: '充值' } },
  });
  runActivities(Act.Activity_WonderfulStrongestFaxiangRank);
  const needOf = (place: number): string => HefuActivityUtil.getRankTop3CondStr(Act.Activity_WonderfulStrongestFaxiangRank, place);
  // Place 3 is the last of the row [1, 3] and still has a text, while place 4 falls outside and
  // gives an empty one.
  expect([needOf(3), needOf(4)]).toEqual([need, '']);
});

test('a race between servers names its places down to the fiftieth, and shows the leader', () => {
  tables({
    new_wonderful_strongest_faxiang_rank: { 1: { ...row, ranking: [1, 1], cond: 60, rank_type: 55, desc: '第1名' } },
    rank_better: { 55: { name: '充值' } },
  });
  runActivities(Act.Activity_WonderfulStrongestFaxiangRank);
  const hub = hubOf(Panel_WonderfulActivityUI);
  const page = hub._subLayers.get(hub.tabType) as SubWonderfulFaxiangRankUI;
  const answer = (myRank: number): string => {
    server.last('CommonCrossRankReq').reply({ activityId: 4065, myRank, myScore: 7, ranks: [{ rank: 1, name: '乙', roleId: 9, fc: 5 }] });
    return page.selfRankLabel.text;
  };
  // Both sides of the limit: 50 is still named, 51 counts as unranked.
  expect([answer(50), answer(51)]).toEqual(['第50名', '未上榜']);
  expect(texts(page.firstNameLabel, page.curLvLabel)).toEqual(['乙', '充值: ']);
  // The leader's roleId from the reply, 9, is what the page asks the user info for.
  expect(server.last('UserInfoReq').message).toMatchObject({ id: 9 });
  expect(StrongestFaxiangRankCfg.ins().getTypeByPlan(1)).toBe(55);
});
