/*
 * Tests the hub of gifts against a pretend server: first growth gifts, by day and by use, then the
 * gifts of the seven stars. Small tables are registered and a test scene is entered before each
 * test. The tests then push messages or tap buttons and read back rows, tabs, requests and lit
 * dots.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, lit, openPanel, tips } from '../../../../testing/client';
import { shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playRole } from '../../../../sample/role/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { DAY } from '../../../common/timeUnits';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_BgSevenStarGift, Activity_KaifuGrowUpGift, Activity_KaifuSevenStarGift } from '../../../ids/activities';
import { Panel_GrowUpUI } from '../../../ids/panels';
import { SevenStarGiftCfg } from '../happy/SevenStarGiftCfg';
import type { SubSevenStarGiftUI } from '../happy/SubSevenStarGiftUI';
import type { GrowUpUI } from './GrowUpUI';
import { GrowUpUtil } from './GrowUpUtil';
import { GrowUpItem_IR, type SubGrowUpUI } from './SubGrowUpUI';

const reward = [[1001, 1]];
const hub = (data?: object): GrowUpUI => openPanel<GrowUpUI>(Panel_GrowUpUI, data);
/**
 * Tells the client of one bought gift. The push replaces the whole list, so after each call only
 * this gift is known. With days at 1 the purchase lies one day back and getToday gives 2.
 */
const bought = (id: number, days: number, giftIds: number[]): void => {
  const buyTime = NetTimer.ins().getServerTime() - days * DAY;
  server.push('GrowthGiftNty', { infos: [{ id, isBought: true, buyTime, giftIds }] });
};

beforeEach(() => {
  // Used for three days of gift 1 and one of gift 2. gift_id and plan are the same, as a gift's id
  // is its plan.
  const day = (gift_id: number, gain_day: number): object => ({ gift_id, plan: gift_id, gain_day, reward });
  // Only the third gift opens on day 2; the others open on day 1.
  const star = (n: number): object => ({ plan: 1, reward, gift_name: `${n}`, open_days: n === 3 ? 2 : 1, recharge_id: n });
  IntfcProxy.getCnfMgr().registerTables({
    growth_gift_reward: { 1: day(1, 1), 2: day(1, 2), 3: day(1, 3), 4: day(2, 1) },
    qixing_gift: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((n) => [n, star(n)])),
  } as never);
  enterTestScene();
  wearSampleSkins();
  playRole();
  DotMgr.ins().initDotTree();
});

test('a growth gift pays from the day of its purchase on; the offer goes as soon as the server tells of the gift', () => {
  runActivities(Activity_KaifuGrowUpGift);
  const page = hub()._subLayers.get(489) as SubGrowUpUI;
  const look = (): unknown[] =>
    rowsOf(page.rewardScroller, GrowUpItem_IR).map(({ data, drawBtn, hasDrawImg }) => [data.id, drawBtn.touchEnabled, hasDrawImg!.visible]);
  // Before the purchase no row may be claimable or taken. The ids are numbers, so a true in the
  // flat list could only come from one of the two flags.
  expect([shown(page.buyGrp, page.hasBuyBtn), lit(1190), look().flat().includes(true)]).toEqual([[true, false], false, false]);
  bought(1, 1, [1]);
  expect([shown(page.buyGrp, page.hasBuyBtn), lit(1190)]).toEqual([[false, true], true]);
  // Today is day 2: reward 2 can be claimed, 3 must wait for its day, and 1 is taken and stands
  // last.
  expect(look()).toEqual([
    [2, true, false],
    [3, false, false],
    [1, false, true],
  ]);
});

test('a gift that is bought stays until it is used up, though the activity is over', () => {
  runActivities(Activity_KaifuGrowUpGift);
  expect(GrowUpUtil.getOpenTabs().map(({ tab }) => tab)).toEqual([489]);
  // The sale moves on to plan 2. Gift 1 keeps its tab only because its reward 3 is still to be
  // taken.
  runActivities([Activity_KaifuGrowUpGift, 2]);
  bought(1, 5, [1, 2]);
  expect(GrowUpUtil.getOpenTabs().map(({ tab }) => tab)).toEqual([489, 490]);
  const first = hub({ tabType: 489 })._subLayers.get(489) as SubGrowUpUI;
  expect(rowsOf(first.rewardScroller, GrowUpItem_IR).map(({ data }) => data.id)).toEqual([3, 1, 2]);
  runActivities();
  expect([GrowUpUtil.checkOpen(), lit(78)]).toEqual([true, true]);
  // With the last reward taken, nothing is on sale or left over, so the hub closes.
  bought(1, 5, [1, 2, 3]);
  expect([GrowUpUtil.checkOpen(), lit(78)]).toEqual([false, false]);
});

test.each([
  [Activity_KaifuSevenStarGift, 'KaifuQixingGiftNty', 'KaifuActivityGetReq'],
  [Activity_BgSevenStarGift, 'BGQixingGiftNty', 'ActivityGetReq'],
] as const)('activity %i: the big gift comes once, with just the seven others', (activityId, push, request) => {
  runActivities(activityId);
  const page = hub()._subLayers.get(488) as SubSevenStarGiftUI;
  const own = (count: number): void => server.push(push, { giftIds: [1, 2, 3, 4, 5, 6, 7, 8].slice(0, count) });
  const claims = (): unknown[] => server.sent.filter(({ name }) => name === request).map(({ message }) => message);
  // Counted from 0, so this selects gift 8, the big one.
  page.selGift(7);
  own(6);
  tap(page.getRewardBtn);
  expect([claims(), tips.length, lit(1200)]).toEqual([[], 1, false]);
  own(7);
  expect([page.btnStatusVtk.selectedIndex, lit(1200)]).toEqual([3, true]);
  tap(page.getRewardBtn);
  // The second tap must send nothing: a single claim is expected below, though the server has not
  // answered yet.
  tap(page.getRewardBtn);
  expect(claims()).toEqual([{ activityId, cfgId: 8 }]);
  own(8);
  expect([page.btnStatusVtk.selectedIndex, lit(1200)]).toEqual([2, false]);
});

test('a gift is sold from its day on, and a price that is no number is 0', () => {
  runActivities(Activity_KaifuSevenStarGift);
  const page = hub()._subLayers.get(488) as SubSevenStarGiftUI;
  page.selGift(2);
  // Index 2 is gift 3, which opens on day 2; that is one day off.
  expect([page.btnStatusVtk.selectedIndex, page.tipBuyLabel.text]).toEqual([1, '1天后开放购买']);
  page.selGift(1);
  expect(page.btnStatusVtk.selectedIndex).toBe(0);
  const money = (gift_name: string): number => {
    IntfcProxy.getCnfMgr().registerTables({ qixing_gift: { 1: { plan: 1, gift_name } } } as never);
    return SevenStarGiftCfg.ins().getGiftMoney(1);
  };
  // A negative number gives 0 too, just like text that holds no number.
  expect(['68', '-3', '礼'].map(money)).toEqual([68, 0, 0]);
});
