/*
 * Tests the hub of the opening activities: which tabs and groups it shows, how pages come and go
 * with their activities, when it closes, and how badges and daily data follow the server. Most
 * tests set the running activities with runActivities, where a new call replaces the former set,
 * and then look at the open hub. A stand-alone page class takes the place of the real pages and
 * records the data of each one built. Closing is delayed, so those tests advance the clock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { DAY } from '../../common/timeUnits';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_MysteryShop } from '../../ids/functions';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_MINGGEACTIVITY_MinggeActivityGet } from '../../ids/netMessages';
import { Panel_KaifuActivityUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { activityTabs, type TabData } from '../base/activityTabs';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { ContinuousRechargeItem_IR } from './ContinuousRechargeItem_IR';
import type { KaifuActivityUI } from './KaifuActivityUI';
import { kaifuTab, Tab_AllUpgrade, Tab_ContinuousRecharge, Tab_DiscountShop, Tab_EightDayTarget, Tab_PersonUp, Tab_UpRank } from './kaifuTabs';
import { SubContinuousRechargeUI } from './SubContinuousRechargeUI';

const mgr = (): KaifuActivityMgr => KaifuActivityMgr.ins();
/**
 * The data of each page built by page(), in order; the tests read from it how many pages were made
 * and for which activity.
 */
const made: TabData[] = [];
class TestPage extends PanelUILayer<TabData> {
  readonly pskinName = 'testPageSkin';
}
const page = (data: TabData): TestPage => {
  made.push(data);
  return new TestPage(data);
};
const { Activity_KaifuDiscountShop, Activity_KaifuPersonUpMount, Activity_KaifuPersonUpWing, Activity_KaifuAllUpgrade } = Activity;
/**
 * The only tabs registered before each test; a test that needs another pushes it itself.
 */
const tabs = [Tab_DiscountShop, Tab_PersonUp, Tab_UpRank, Tab_AllUpgrade, Tab_EightDayTarget];

beforeEach(() => {
  made.length = 0;
  // activityTabs() hands out the shared list, so its content is replaced in place. Tabs that a
  // test has pushed vanish here before the next one.
  activityTabs().splice(0, Infinity, ...tabs.map((tab) => kaifuTab(tab, page)));
  enterTestScene();
});
const open = (data?: object): KaifuActivityUI => openPanel<KaifuActivityUI>(Panel_KaifuActivityUI, data);

test('the icons stand by the order of their activities, and a tap changes the page', () => {
  // 1010 gets a lower order than 1001 and so stands first, against the order of the ids.
  IntfcProxy.getCnfMgr().registerTables({ activitylist: { 1001: { order: 2 }, 1010: { order: 1 } } });
  // The group recharge runs too, but none of the registered tabs belongs to it, so it must not
  // appear.
  runActivities(Activity_KaifuDiscountShop, Activity_KaifuPersonUpMount, Activity.Activity_KaifuGroupRecharge);
  const hub = open({ param1: 4, tabType: Tab_PersonUp });
  expect([hub.tabIds, hub.tabType]).toEqual([[Tab_PersonUp, Tab_DiscountShop], Tab_PersonUp]);
  hub.selTab(Tab_DiscountShop);
  hub.selTab(Tab_PersonUp);
  // Two pages for three selections: going back reuses the first page. The extra param1 reaches
  // only the page that the hub was opened for.
  expect(made).toEqual([{ activityId: 1010, param1: 4 }, { activityId: 1001 }]);
});

// Without data the hub picks the race in group 208, although the discount shop runs as well. A
// tabType alone also decides the group. Where baseType is given with the tab of the eight-day
// target, group 209 opens on its all-upgrade tab. An unknown tab ends at the discount shop.
test.each([
  [{}, 208, Tab_UpRank],
  [{ tabType: Tab_AllUpgrade }, 209, Tab_AllUpgrade],
  [{ baseType: 209, tabType: Tab_EightDayTarget }, 209, Tab_AllUpgrade],
  [{ tabType: 999 }, 208, Tab_DiscountShop],
])('opened with %j it shows group %i and tab %i', (data, group, tab) => {
  runActivities(1001, 1034, Activity_KaifuAllUpgrade, Activity.Activity_KaifuEightDayTargetTask);
  const hub = open(data);
  expect([hub.baseType, hub.tabType]).toEqual([group, tab]);
  // In either group the tap goes to the button of the other one.
  tap(group === 208 ? hub.targetBtn : hub.activityBtn);
  expect(hub.baseType).toBe(group === 208 ? 209 : 208);
});

test('where nothing may be sold only free activities stay', () => {
  // Hides the activities that sell something; of the two that run, 1001 is dropped and 1010 stays.
  vi.spyOn(PlatformUtil, 'canShowRecharge').mockReturnValue(false);
  runActivities(1001, 1010);
  const hub = open();
  expect(hub.tabIds).toEqual([Tab_PersonUp]);
  // Group 208 has nothing left to show, so the open hub has to change to 209 by itself.
  runActivities(1001, Activity_KaifuAllUpgrade);
  expect([hub.baseType, hub.tabIds]).toEqual([209, [Tab_AllUpgrade]]);
  // The only activity still running may not be shown, which counts as none: the hub closes after
  // its delay.
  runActivities(1001);
  Clock.ins().advance(100);
  expect(hub.closed).toBe(true);
});

test('an activity that ends takes its page along; the next of its kind and the next plan get new ones, and without any the hub closes', () => {
  runActivities(1001, 1010);
  const hub = open({ tabType: Tab_PersonUp });
  // Only one of the two groups has activities, so there is nothing to switch between and both
  // buttons are hidden.
  expect(shown(hub.activityBtn, hub.targetBtn)).toEqual([false, false]);
  runActivities(1001, Activity_KaifuPersonUpWing);
  // A pair gives the activity and its plan. The activity stays the same here, but the new plan
  // still needs a new page.
  runActivities(1001, [Activity_KaifuPersonUpWing, 2]);
  // One page for 1010, one for 1013 and a second one for 1013 under plan 2; none was built for the
  // tab of 1001, which has not been shown yet.
  expect(made.map(({ activityId }) => activityId)).toEqual([1010, 1013, 1013]);
  runActivities(1001);
  // The page that was shown has lost its activity, so its tab falls back to the one that remains
  // and the page itself is gone.
  expect([hub.tabType, hub.hasSubLayer(Tab_PersonUp)]).toEqual([Tab_DiscountShop, false]);
  runActivities();
  // The set is empty only for a moment; an activity that returns before the delay is over must
  // keep the hub open.
  runActivities(1001); // at once
  Clock.ins().advance(100);
  expect(hub.closed).toBe(false);
  runActivities();
  Clock.ins().advance(100);
  // The tip appears once, although the activities ran out twice: the first time the hub did not
  // close.
  expect([UILayerMgr.ins().hasUILayer(Panel_KaifuActivityUI), tips]).toEqual([false, ['活动未开启']]);
});

test('a new day brings its rows', () => {
  const row = { plan: 1, days: 1, reward: [] };
  // Two rows that differ only in their opening day, so the id that is listed tells which day the
  // page has used.
  IntfcProxy.getCnfMgr().registerTables({ kaifu_continuous_recharge: { 1: { ...row, open_day: 1 }, 2: { ...row, open_day: 2 } } });
  runActivities(Activity.Activity_KaifuContinuousRecharge);
  const shownPage = new SubContinuousRechargeUI({ activityId: Activity.Activity_KaifuContinuousRecharge });
  activityTabs().push(kaifuTab(Tab_ContinuousRecharge, () => shownPage));
  open();
  const ids = (): number[] => rowsOf(shownPage.rewardScroller, ContinuousRechargeItem_IR).map(({ data }) => data.id);
  expect(ids()).toEqual([1]);
  const now = NetTimer.ins().getServerTime();
  // The server clock moves on by a day together with the pushed day number, so that both sources
  // agree on the new day.
  vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(now + DAY);
  server.push('KaifuTimeNty', { openServerDays: 2 });
  expect(ids()).toEqual([2]);
});

// A badge rule reads what the page's handler has recorded. If the badges were asked first, they
// would still see the reward as open.
test('badges are asked again when the page of a claim has recorded it', () => {
  enterTestScene();
  const order: string[] = [];
  // The replacement only notes the moment of the call; no real badge is worked out.
  const spy = vi.spyOn(DotMgr.ins(), 'triggerDotEvent').mockImplementation(() => void order.push('badges'));
  for (const id of [NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_MINGGEACTIVITY_MinggeActivityGet]) {
    // The handler is added late, after the scene is set up, and still has to run before the
    // badges, for both kinds of claim message.
    SN.GNMH().addMsgHdlr(id, () => order.push('page'));
    SN.GNMH().requestMsg(id, { activityId: 1072, cfgId: 1 });
  }
  server.last('KaifuActivityGetReq').reply({ activityId: 1072, cfgId: 1 });
  server.last('MinggeRankGetReq').reply({ activityId: 1072, cfgId: 1 });
  spy.mockRestore();
  expect(order).toEqual(['page', 'badges', 'page', 'badges']);
});

test('a new log-in forgets what was taken and counted, but not the age of the server', () => {
  server.push('KaifuTimeNty', { openServerDays: 9 });
  server.push('KaifuActivityGiftNty', { totalGift: [5], invested: false, rmbNotGift: 30 });
  expect([mgr().isInTotalGift(5), mgr().getIsInvested(), mgr().getContinuousRmb()]).toEqual([true, false, 30]);
  mgr().clear();
  // Invested goes back to true, its value before the server has said otherwise, while the taken
  // gifts and the counted sum are emptied.
  expect([mgr().isInTotalGift(5), mgr().getIsInvested(), mgr().getContinuousRmb()]).toEqual([false, true, 0]);
  expect(mgr().getOpenServerDays()).toBe(9);
});

// The limit is mocked as 7 days. Day 7 still belongs to the first span, with badges 47 and 48;
// from day 8 on it is 49 instead.
test.each([
  [7, [47, 48], [49]],
  [8, [49], [47, 48]],
])('on day %i the dial badges %j can light, %j not', (openServerDays, on, off) => {
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockReturnValue(7);
  const lights = vi.spyOn(DotMgr.ins(), 'cancelCloseDotForever');
  const closes = vi.spyOn(DotMgr.ins(), 'closeDotForever');
  server.push('KaifuTimeNty', { openServerDays });
  // The log-in badge of the mystery shop is let light on both days, after the dial badges.
  expect(lights.mock.calls.flat()).toEqual([...on, DotUtil.genLoginDotType(Func_MysteryShop)]);
  expect(closes.mock.calls.flat()).toEqual(off);
});

test('the badge for recharging in a row goes out with the last reward, that for a visit with the first one', () => {
  activityTabs().push(kaifuTab(Tab_ContinuousRecharge, page));
  DotMgr.ins().initDotTree();
  runActivities(Activity.Activity_KaifuContinuousRecharge, Activity.Activity_KaifuContinuousConsume);
  server.push('KaifuActivityGiftNty', { curContinuousDay: 1, topContinuousDay: 2 });
  // The order of the three values in the expectations below: 501, 502, 488.
  const lit = (): boolean[] => [501, 502, 488].map((type) => DotMgr.ins().isDotActive(type));
  expect(lit()).toEqual([true, true, true]);
  open({ tabType: Tab_ContinuousRecharge });
  // Opening the tab puts out 502 alone; the other two wait for the reward.
  expect(lit()).toEqual([true, false, true]);
  // Records the one reward as taken, after which none of the three has a reason to stay lit.
  server.push('KaifuActivityGiftNty', { topContinuousDay: 2, continuousGift: [1] });
  expect(lit()).toEqual([false, false, false]);
});

// Of the activities tried here only 1034 lights the race badge; that something runs is not enough.
test.each([
  [[1034], true],
  [[1038], false],
  [[1003, 1046], false],
])('with the activities %j the HUD calls to a race: %s', (running, called) => {
  DotMgr.ins().initDotTree();
  runActivities(...running);
  expect(DotMgr.ins().isDotActive(Badge.KaifuRank)).toBe(called);
});
