/*
 * Checks the hub of the wonderful activities and its pages: order of tabs, badges, goal lists,
 * recharge gifts and the choice of daily rewards. A test usually fills the config tables, starts
 * activities, opens a page and then pushes progress, so the open page has to follow the message.
 * Claims are tapped twice to show that one waiting request holds back another.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../testing/client';
import { sentNames, shown, tap, watchPanels } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import type { AnyPanel } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { DAY } from '../../common/timeUnits';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { LocalMsg_WONDERFUL_SwitchTab } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { NetMsg_WONDERFULACTIVITY_LuckDiceReward } from '../../ids/netMessages';
import { Panel_DailyRechargeSelectRewardUI, Panel_RoleUI, Panel_TreasureGetRewardUI, Panel_WonderfulActivityUI } from '../../ids/panels';
import type { Scroller } from '../../platform/ui/controls';
import { Tab_Mount } from '../../role/roleTabs';
import { limitTarget } from './goals/goalLines';
import type { SubLimitTargetUI } from './goals/SubLimitTargetUI';
import type { DailyRechargeSelectRewardUI } from './recharge/DailyRechargeSelectRewardUI';
import type { SubColorStoneUI } from './recharge/SubColorStoneUI';
import type { SubDailyRechargeUI } from './recharge/SubDailyRechargeUI';
import type { SubWonderfulGrowUpGiftUI } from './recharge/SubWonderfulGrowUpGiftUI';
import { WonderfulActivityUtil } from './WonderfulActivityUtil';
import type { WonderfulActivityUI } from './WonderfulActivityUI';
import { places } from './wonderfulTabs';

beforeEach(() => {
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * Called without its class below, so the function must not depend on `this`.
 */
const tabOf = WonderfulActivityUtil.getWonderfulActivitySubLayerIds;
/**
 * Without an activity id the panel gets no data and has to choose its first tab itself.
 */
const open = (activityId = 0): WonderfulActivityUI =>
  openPanel<WonderfulActivityUI>(Panel_WonderfulActivityUI, activityId ? { tabType: tabOf(activityId) } : undefined);
/**
 * Opens the hub as a side effect and takes the page of the activity from its layers. The activity
 * must be running by then. The page type is the caller's word and is not checked.
 */
const page = <Page extends AnyPanel>(activityId: number): Page => open(activityId)._subLayers.get(tabOf(activityId)) as Page;

test('each activity with a place in the hub has a page there, so that a visit can put its badge out', () => {
  // Collects the places whose tab differs from the util's answer, so a failure prints the entries
  // at fault and not just a count.
  expect(Object.entries(places).filter(([activityId, { tab }]) => tabOf(Number(activityId)) !== tab)).toEqual([]);
});

test('the hub begins with the first of its icons, goes to the tab that a message names, and has guests of another family', () => {
  // The table gives two activities the order 1 and one the order 2. Five activities run, but four
  // tabs are expected, and the hub starts on the first of them.
  tables({ activitylist: { 4005: { order: 2 }, 4011: { order: 1 }, 4014: { order: 1 } } });
  runActivities(Act.Activity_WonderfulAccumulateCharge, Act.Activity_WonderfulContinueRecharge, Act.Activity_WonderfulLoginReward, 6012, 4067);
  const hub = open();
  expect([hub.tabType, hub.tabIds]).toEqual([243, [243, 241, 246, 235]]);
  // The message names a tab that is already in the list, so the hub moves there without being
  // opened again.
  SN.DLM(LocalMsg_WONDERFUL_SwitchTab, { tabType: 241 });
  expect(hub.tabType).toBe(241);
});

test('the icon of better advancements calls for a visit, until there was one', () => {
  runActivities(Act.Activity_WonderfulLoginReward, Act.Activity_WonderfulUpCrit);
  DotMgr.ins().initDotTree();
  // The hub opens on another page, so the badge is still lit: opening the hub alone is not a
  // visit.
  open(Act.Activity_WonderfulLoginReward);
  expect(DotMgr.ins().isDotActive(Badge.UpCrit)).toBe(true);
  // Tab 239 belongs to the better advancements, and going there is the visit that puts the badge
  // out.
  SN.DLM(LocalMsg_WONDERFUL_SwitchTab, { tabType: 239 });
  expect(DotMgr.ins().isDotActive(Badge.UpCrit)).toBe(false);
});

const reward = [[1001, 1]];
/**
 * The three rows want 5, 6 and 1, under a column name that differs from table to table. With a
 * progress of 5, row 1 is just reached, row 2 is one short and row 3 is long reached.
 */
const at = (column: string): object => ({
  1: { plan: 1, reward, [column]: 5 },
  2: { plan: 1, reward, [column]: 6 },
  3: { plan: 1, reward, [column]: 1 },
});
interface Goals {
  activityId: number;
  table: string;
  column: string;
  /** Five of what the rows want, and the third row taken. */
  push: () => void;
  claim: string;
  params: object;
  dot: number;
}
/**
 * Returns a function instead of pushing at once: the table of cases is built while the tests are
 * collected, before `beforeEach` has entered the scene. The type parameter ties the data to the
 * message name.
 */
const push =
  <Name extends keyof Messages>(name: Name, data: Parameters<typeof server.push<Name>>[1]) =>
  (): void =>
    server.push(name, data);
/**
 * Row 3 is reported as taken in each of the cases below.
 */
const gifts = [3];
test.each<Goals>([
  {
    activityId: 4005,
    table: 'wonderful_accumulaterecharge',
    column: 'money',
    push: push('AccuRechargeNty', { rmb: 5, gifts }),
    claim: 'AccuRechargeRwdReq',
    params: { cfgId: 1 },
    dot: Badge.AccumulateCharge,
  },
  {
    activityId: 4002,
    table: 'wonderful_festivalrebate',
    column: 'gold',
    push: push('FestivalRebateNty', { gold: 5, gifts }),
    claim: 'WonderfulFestivalRebateReq',
    params: { cfgId: 1 },
    dot: Badge.FestivalRebate,
  },
  {
    activityId: 4014,
    table: 'wonderful_continuous_recharge',
    column: 'day',
    push: push('WonderfulContinuousRechargeNty', { info: { maxDay: 5, gifts } }),
    claim: 'ActivityGetReq',
    params: { activityId: 4014, cfgId: 1 },
    dot: Badge.ContinueRecharge,
  },
  {
    activityId: 4018,
    table: 'wonderful_xiliankuanghuan_reward',
    column: 'times',
    push: push('WonderfulXilianKuanghuanNty', { info: { times: 5, gifts } }),
    claim: 'ActivityGetReq',
    params: { activityId: 4018, cfgId: 1 },
    dot: Badge.XilianCarnival,
  },
  {
    activityId: 4057,
    table: 'wonderful_mingge_power',
    column: 'improve_fight',
    push: push('MinggePowerNty', { minggeFighting: 5, receivedRewards: gifts }),
    claim: 'RankActivityGetReq',
    params: { activityId: 4057, cfgId: 1 },
    dot: Badge.PowerOfFate,
  },
  {
    activityId: 4064,
    table: 'new_wonderful_strongest_faxiang',
    column: 'condition',
    push: push('WonderfulStrongestFaxiangNty', { condition: 5, gifts }),
    claim: 'ActivityGetReq',
    params: { activityId: 4064, cfgId: 1 },
    dot: Badge.StrongestFaXiang,
  },
])('activity $activityId rewards a goal that is just reached, once, and its icon says so', ({ activityId, table, column, ...goals }) => {
  tables({ [table]: at(column) });
  // The tables are filled first, so the activity finds its rows when it starts and the page opens.
  runActivities(activityId);
  DotMgr.ins().initDotTree();
  const { rewardScroller } = page<AnyPanel & { rewardScroller: Scroller }>(activityId);
  // The page is already open, so the rows read next show that it takes over new progress by
  // itself.
  goals.push();
  const rows = rowsOf(rewardScroller, ClaimRow_IR);
  // The rows keep the order of their ids, and the taken third one carries the mark.
  expect(rows.map(({ data, hasDrawImg }) => [data.id, hasDrawImg!.visible])).toEqual([
    [1, false],
    [2, false],
    [3, true],
  ]);
  // Row 1 is what lights the badge: row 2 wants 6, and row 3 is taken.
  expect(DotMgr.ins().isDotActive(goals.dot)).toBe(true);
  tap(rows[0]!.drawBtn);
  // The first claim is still unanswered, so this tap must not add a request to the list checked
  // below.
  tap(rows[0]!.drawBtn);
  expect(sentNames()).toEqual([goals.claim]);
  // The cast serves the types alone, since `claim` is a plain string in the table of cases.
  expect(server.last(goals.claim as 'ActivityGetReq').message).toMatchObject(goals.params);
});

test('who has not reached a level is led to the growth system', () => {
  // The level wanted is 9 in growth system 2, which the role has not reached; its page is the
  // mount tab of the role panel.
  tables({ wonderful_limit_goal: { 1: { plan: 1, src_type: 2, condition: 9 } } });
  runActivities(Act.Activity_WonderfulLimitTarget);
  const { rewardScroller } = page<SubLimitTargetUI>(Act.Activity_WonderfulLimitTarget);
  // Watching begins after the hub has opened, so the list holds just the panel that the tap opens.
  const opened = watchPanels();
  tap(rowsOf(rewardScroller, ClaimRow_IR)[0]!.goBtn!);
  expect(opened).toEqual([[Panel_RoleUI, { tabType: Tab_Mount }]]);
});

test('a level in a growth system that nobody knows is 0', () => {
  tables({ wonderful_limit_goal: { 1: { plan: 1, src_type: 999, condition: 1 } } });
  runActivities(Act.Activity_WonderfulLimitTarget);
  // An unknown system must yield 0 rather than no number: 0 is below the wanted 1, so the goal is
  // locked. The goal line is asked directly, without a page.
  expect(limitTarget(Act.Activity_WonderfulLimitTarget).state(1)).toBe('locked');
});

test('a stone is claimed once, and stays on show when it is taken', () => {
  tables({ wonderful_total_recharge: at('money') });
  runActivities(Act.Activity_WonderfulTotalRecharge);
  // Paying 5 reaches the stone for 5; the one for 1 is taken and the one for 6 is out of reach.
  server.push('WonderfulTotalRechargeNty', { info: { rmb: 5, gifts } });
  const stones = page<SubColorStoneUI>(Act.Activity_WonderfulTotalRecharge);
  tap(stones.drawBtn);
  tap(stones.drawBtn);
  expect(sentNames()).toEqual(['ActivityGetReq']);
  // Now 1 and 3 are taken and stone 2 still wants 6. The page keeps the taken mark on show instead
  // of moving on to the button for recharging.
  server.push('WonderfulTotalRechargeNty', { info: { rmb: 5, gifts: [1, 3] } });
  expect(shown(stones.drawBtn, stones.hasDrawImg, stones.goRechargeBtn)).toEqual([false, true, false]);
});

test('the grow-up gift leaves the shop when it arrives, even after the payment, and pays for each day that has come', () => {
  const gift = (gain_day: number): object => ({ gift_id: 1, gain_day, reward });
  // The days are 0, 2 and 3, so each side of the present day is covered.
  tables({ wonderful_growth_gift_reward: { 1: gift(0), 2: gift(2), 3: gift(3) } });
  runActivities(Act.Activity_WonderfulGrowUpGift);
  // One day after the start is the second day: the rewards for days 0 and 2 are due, the one for
  // day 3 is not.
  NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + DAY);
  const { buyGrp, hasBuyBtn, rewardScroller } = page<SubWonderfulGrowUpGiftUI>(Act.Activity_WonderfulGrowUpGift);
  const lit = (): boolean[] => rowsOf(rewardScroller, ClaimRow_IR).map(({ dotImg }) => dotImg!.visible);
  // The payment is reported before the gift. It must not count as the purchase, so the shop stays
  // and no row is lit.
  server.push('RechargeRmbNty', { rechargeInfo: { totalRmb: 68 } });
  expect([shown(buyGrp, hasBuyBtn), lit()]).toEqual([
    [true, false],
    [false, false, false],
  ]);
  // The gift itself arrives with nothing taken, which swaps the shop for the bought mark and
  // lights the two rows that are due.
  server.push('WonderfulGrowthGiftNty', { giftArr: [{ id: 1, giftIds: [], isBought: true }] });
  expect([shown(buyGrp, hasBuyBtn), lit()]).toEqual([
    [false, true],
    [true, true, false],
  ]);
});

test('the daily choice of the server opening stands among the wonderful activities while theirs does not run', () => {
  runActivities(Act.Activity_KaifuDailyRechargeSelectReward);
  // Alone, the activity of the server opening gets a tab in this hub.
  expect(open().tabIds).toEqual([294]);
  // Once both run, the hub's own activity takes the place, so the choice is not listed twice.
  runActivities(Act.Activity_KaifuDailyRechargeSelectReward, Act.Activity_WonderfulDailyRechargeSelectReward);
  expect(WonderfulActivityUtil.getActivityIds()).toEqual([Act.Activity_WonderfulDailyRechargeSelectReward]);
});

test('one line of rewards is chosen for the recharges of the day, among those that are offered by now', () => {
  const line = (reward_type: number, from: number): object => ({ plan: 1, reward_type, desc: `${reward_type}`, open_day: [from, 7] });
  const target = (reward_type: number): object => ({ plan: 1, reward_type, money: 6, reward });
  tables({
    wonderful_freedom_recharge_type: { 1: line(1, 1), 2: line(2, 1), 3: line(3, 2) },
    wonderful_freedom_recharge: { 1: target(1), 2: target(2), 3: target(2) },
  });
  runActivities(Act.Activity_WonderfulDailyRechargeSelectReward);
  const daily = page<SubDailyRechargeUI>(Act.Activity_WonderfulDailyRechargeSelectReward);
  const choice = openPanel<DailyRechargeSelectRewardUI>(Panel_DailyRechargeSelectRewardUI);
  const [first, second] = choice.checkBoxList;
  tap(first);
  // The boxes exclude each other: selecting the second clears the first.
  tap(second);
  expect([shown(...choice.checkBoxList.slice(0, 3)), first.selected, second.selected]).toEqual([[true, true, false], false, true]);
  tap(choice.confirmBtn);
  expect(server.last('ConfireRewardTypeReq').message).toMatchObject({ rewardType: 2 });
  // The push brings the confirmed type before the reply comes. The daily page then shows its
  // rewards instead of the choice.
  server.push('WonderfulFreedomAccuRechargeNty', { confire: true, rewardType: 2, canDraw: [3] });
  server.last('ConfireRewardTypeReq').reply();
  expect([choice.closed, shown(daily.selectGrp, daily.rewardScroller)]).toEqual([true, [false, true]]);
  // Row 3 can be drawn and therefore stands before row 2.
  expect(rowsOf(daily.rewardScroller, ClaimRow_IR).map(({ data }) => data.id)).toEqual([3, 2]);
});

test('prizes of the lucky dice are shown before their tab hears of them', () => {
  const opened = watchPanels();
  const itemList = [{ itemId: 1001, count: 2 }];
  let before = 0;
  // Notes how many panels had opened when the caller's callback ran. A count of 1 proves that the
  // prize panel came first.
  NetMsgHdlr.ins().requestMsg(NetMsg_WONDERFULACTIVITY_LuckDiceReward, undefined, () => (before = opened.length));
  server.last('LuckDiceRewardReq').reply({ itemList });
  expect([before, opened[0]]).toMatchObject([1, [Panel_TreasureGetRewardUI, { activityId: 0, gainTipsNty: itemList }]]);
});
