/*
 * Checks the gift features from the outside: tests push server messages, open panels and tap
 * buttons, then compare what is visible, which requests went out or which gifts are ready. The
 * scene is entered anew before each test, and each one pushes the server's day, recharges or
 * purchases that it depends on, mostly through `day`, `recharged` and `bought`. A request stays
 * open until the test calls `reply` or `refuse`, which leaves room to look at a panel in between.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel } from '../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { anyReady } from '../../common/claim/GoalLine';
import { GlobalUtil } from '../../common/GlobalUtil';
import { DAY, HOUR } from '../../common/timeUnits';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import type { CreateRoleGiftUI } from './CreateRoleGiftUI';
import { Tab_DailyBuy, Tab_OneGoldGift } from './dailyBuyTabs';
import type { DailyBuyUI } from './DailyBuyUI';
import type { DayGiftUI } from './DayGiftUI';
import { dailyRecharge } from './dailyRecharge';
import { directUpgrade, everydayBigGift } from './dayGifts';
import { OneGoldGiftCfg } from './OneGoldGiftCfg';
import { OneYuanGiftItem_IR, type OneYuanGiftUI } from './OneYuanGiftUI';
import { OneYuanMgr } from './OneYuanMgr';
import { RechargeDirectlyMgr } from './RechargeDirectlyMgr';
import type { RechargeDirectlyUI } from './RechargeDirectlyUI';
import type { SubDailyBuyUI } from './SubDailyBuyUI';
import type { SubOneGoldGiftUI } from './SubOneGoldGiftUI';
import type { ZeroYuanGiftUI } from './ZeroYuanGiftUI';

/**
 * 1,036,800 is 12 * 86,400, a whole number of days in seconds; taking off eight hours gives
 * midnight at UTC+8.
 */
const MIDNIGHT = 1_036_800 - 8 * HOUR;
const day = (openServerDays: number): void => server.push('KaifuTimeNty', { openServerDays });
/**
 * `more` is spread last, so a test can override a default such as `fiveTimes: true`. The total is
 * set to the day's amount as well.
 */
const recharged = (dailyRmb: number, more: object = {}): void =>
  server.push('RechargeRmbNty', { rechargeInfo: { totalRmb: dailyRmb, dailyRmb, fiveTimes: true, ...more } });
const bought = (activityId: number, ...gift: number[]): void => server.push('ActivityGiftNty', { activityId, gift });

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // An hour past midnight keeps the start clear of the day's boundary, while one `DAY` less still
  // falls on yesterday.
  NetTimer.ins().setServerTime(MIDNIGHT + HOUR);
});

test('the gift for a new role is taken once, though the tap reaches the picture too', () => {
  const panel = openPanel<CreateRoleGiftUI>(Panel.Panel_CreateRoleGiftUI);
  tap(panel.enterBtn);
  tap(panel.bgImg);
  // The full list is compared, so a second request from the picture would fail the test.
  expect(sentNames()).toEqual(['CreateRoleGiftReq']);
});

describe('the daily purchases', () => {
  const openDay = (): SubDailyBuyUI => openPanel<DailyBuyUI>(Panel.Panel_DailyBuyUI)._subLayers.get(Tab_DailyBuy) as SubDailyBuyUI;
  // Five visibilities, then whether the bundle's button takes taps; the booleans in the table
  // below follow this order.
  const look = (page: SubDailyBuyUI): unknown[] => [
    ...shown(page.buyBtn, page.hasBuyImg, page.oneKeyBtn, page.oneKeyHasBuyImg, page.recommendImg),
    page.oneKeyBtn.touchEnabled,
  ];
  beforeEach(() => {
    runActivities(Activity.Activity_KaifuDailyBuy, Activity.Activity_KaifuOneGoldGift);
    // With `fiveTimes` true a tap on the buy button leads to the payment, not to the question
    // about the first recharge.
    recharged(6);
  });

  // Gifts 1 to 3 are sold singly and 4 is the bundle. One single gift leaves the bundle's button
  // visible but dead; the whole set, bought either way, replaces it with the bought mark.
  test.each([
    ['nothing', [], [true, false, true, false, true, true]],
    ['the first gift', [1], [false, true, true, false, false, false]],
    ['another gift', [2], [true, false, true, false, false, false]],
    ['the bundle', [4], [false, true, false, true, false, true]],
    ['each gift', [1, 2, 3], [false, true, false, true, false, false]],
  ])('after buying %s the buttons fit', (_what, ids, buttons) => {
    bought(Activity.Activity_KaifuDailyBuy, ...ids);
    expect(look(openDay())).toEqual(buttons);
  });
  test('whoever waits for recharges hears once that everything is bought', () => {
    bought(Activity.Activity_KaifuDailyBuy, 4);
    const page = openDay();
    // The cast lets the spy reach a method that the page's type does not offer to outsiders.
    const redraws = vi.spyOn(page, 'refresh' as never);
    Clock.ins().advance(5000);
    // A page that went on waiting after the news would redraw more than once in this time.
    expect(redraws).toHaveBeenCalledOnce();
  });
  test('the first recharge is worth more than a gift, so it is offered first', () => {
    const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockImplementation(() => {});
    const page = openDay();
    // Overrides the helper's default, so the first tap must bring up a question and no payment.
    recharged(0, { fiveTimes: false });
    tap(page.buyBtn);
    expect(pay).not.toHaveBeenCalled();
    question().close();
    recharged(6);
    tap(page.buyBtn);
    expect(pay).toHaveBeenCalledOnce();
  });
  test('the gift for one gold needs a recharge, and its tab goes with it', () => {
    // Opens the panel on each call, so the list of tabs is built from the state of that moment.
    const tabs = (): readonly number[] => openPanel<DailyBuyUI>(Panel.Panel_DailyBuyUI).tabIds;
    expect(tabs()).toContain(Tab_OneGoldGift);
    server.push('OneGoldNty', { gifts: [1], rmb: 6 });
    expect(tabs()).not.toContain(Tab_OneGoldGift);
    // Clock and server day move on together, to day 4. The tab has to return although no new
    // `OneGoldNty` arrives.
    NetTimer.ins().setServerTime(MIDNIGHT + 3 * DAY + HOUR);
    day(4);
    expect(tabs()).toContain(Tab_OneGoldGift);
  });
  test.each([
    [5, [false, true, false]],
    [6, [true, false, false]],
  ])('after a recharge of %i yuan the gift for one gold can be bought: %j', (rmb, buttons) => {
    // Pins the amount needed to 6, so that 5 and 6 lie just below and right at the limit, whatever
    // the table holds.
    vi.spyOn(OneGoldGiftCfg.ins(), 'getNeedCostNum').mockReturnValue(6);
    server.push('OneGoldNty', { gifts: [], rmb });
    const hub = openPanel<DailyBuyUI>(Panel.Panel_DailyBuyUI, { tabType: Tab_OneGoldGift });
    const page = hub._subLayers.get(Tab_OneGoldGift) as SubOneGoldGiftUI;
    expect(shown(page.buyBtn, page.rechargeBtn, page.hasBuyImg)).toEqual(buttons);
  });
  test('a look at the gift for one gold puts out the badge that called for it', () => {
    DotMgr.ins().initDotTree();
    const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.OneGoldGift);
    const panel = openPanel<DailyBuyUI>(Panel.Panel_DailyBuyUI);
    // Opening the panel on its default tab must leave the badge lit; picking the gift's own tab
    // puts it out.
    expect(isLit()).toBe(true);
    panel.selTab(Tab_OneGoldGift);
    expect(isLit()).toBe(false);
  });
});

// The amounts stand at a tier and one yuan below: 47 misses 48, and 99 misses 100. An empty list
// of activities sends `dailyRecharge` to the gifts that the server names.
test.each([
  ['the server’s first days', [Activity.Activity_KaifuDailyRecharge], 48, [1, 48]],
  ['the server’s first days', [Activity.Activity_KaifuDailyRecharge], 47, [1]],
  ['later', [], 100, [1, 48, 100]],
  ['later', [], 99, [1, 48]],
])('rewards for today’s recharges in %s (%j) after %i yuan: %j', (_when, runs, rmb, ready) => {
  runActivities(...runs);
  day(3);
  // Pushed in all cases, but used just where the opening activity is closed; there gifts 1, 2 and
  // 3 belong to the tiers 1, 48 and 100.
  server.push('EverydayRechargeNty', { giftIds: [1, 2, 3] });
  recharged(rmb);
  expect(dailyRecharge.ids().filter((id) => dailyRecharge.state(id) === 'ready')).toEqual(ready);
});

test('a reward for today’s recharges is taken with the reply', () => {
  runActivities();
  day(3);
  server.push('EverydayRechargeNty', { giftIds: [1, 2, 3] });
  recharged(100);
  // `claim` only builds the action; the second pair of brackets runs it and sends the request.
  dailyRecharge.claim(48)();
  server.last('EverydayRechargeRwdReq').reply();
  // No new list of taken gifts is pushed, so the reply alone must mark tier 48. Its neighbours
  // stay ready.
  expect(dailyRecharge.ids().map(dailyRecharge.state)).toEqual(['ready', 'taken', 'ready']);
});

test('the gifts of the day wait for just their amount, and not where no row fits', () => {
  runActivities(Activity.Activity_KaifuDirectUpgrade);
  server.push('DailyBigGiftNty', { level: 39 });
  const ready = (): boolean[] => [everydayBigGift, directUpgrade].map(anyReady);
  day(7);
  // One yuan short of the 30 that both gifts ask for on this day and at this level.
  recharged(29);
  expect(ready()).toEqual([false, false]);
  recharged(30);
  expect(ready()).toEqual([true, true]);
  // Day 8 and level 9999 fit no row, so both gifts go out although the 30 yuan still count.
  day(8);
  server.push('DailyBigGiftNty', { level: 9999 });
  expect(ready()).toEqual([false, false]);
});

test.each([Panel.Panel_EverydayBigGiftUI, Panel.Panel_DirectUpgradeGiftUI])(
  'panel %i claims its gift once, whatever comes before the answer',
  (panelId) => {
    runActivities(Activity.Activity_KaifuDirectUpgrade);
    server.push('DailyBigGiftNty', { level: 39 });
    day(7);
    recharged(30);
    const panel = openPanel<DayGiftUI>(panelId);
    // Counting from here leaves out whatever was sent before the first tap.
    const before = server.sent.length;
    tap(panel.drawBtn);
    // The push arrives while the claim is open. It must not free the button, so the second tap
    // sends nothing.
    recharged(36);
    tap(panel.drawBtn);
    expect(server.sent).toHaveLength(before + 1);
    // A refusal ends the wait without a gift, so the next tap may ask again.
    server.sent.at(-1)!.refuse();
    tap(panel.drawBtn);
    expect(server.sent).toHaveLength(before + 2);
  },
);

test('the badge of exclusive gifts goes from the first product to the second', () => {
  // Every function counts as open, which leaves the badge to depend on the gifts alone.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  runActivities(Activity.Activity_KaifuExclusiveRechargeGift);
  DotMgr.ins().initDotTree();
  // Each call replaces the whole state: the products bought, once each, and the gifts already
  // taken.
  const lit = (exclusiveCounts: number[], exclusiveGifts: number[]): boolean => {
    recharged(0, { exclusiveCounts: exclusiveCounts.map((ck) => ({ ck, cv: 1 })), exclusiveGifts });
    return DotMgr.ins().isDotActive(Badge.ExclusiveRechargeGiftDraw);
  };
  // Product 6 alone lights nothing, because the gift for 5 comes first. After 5 is taken, buying 6
  // lights the badge, and taking both puts it out again.
  expect([lit([], []), lit([5], []), lit([6], []), lit([5], [5]), lit([5, 6], [5]), lit([5, 6], [5, 6])]).toEqual([
    false,
    true,
    false,
    false,
    true,
    false,
  ]);
});

describe('the zero-yuan gifts', () => {
  const told = (...infos: object[]): void => server.push('ZeroYuanGiftInfoNty', { infos });
  const open = (): ZeroYuanGiftUI => openPanel(Panel.Panel_ZeroYuanGiftUI);
  // The order of the booleans below: draw button, purchase button, mark for paid back, label for
  // days, label for gold.
  const look = (panel: ZeroYuanGiftUI): boolean[] => shown(panel.drawBtn, panel.purchaseBtn, panel.hasDrawImg, panel.dayLabel, panel.goldLabel);
  const now = MIDNIGHT + HOUR;

  // Gold can first be drawn the day after the purchase. On the day of purchase and after today's
  // draw the panel names the coming gold instead, and three days drawn settle pack 2.
  test.each([
    ['bought today', { buyTime: now }, [false, false, false, false, true]],
    ['bought yesterday', { buyTime: now - DAY }, [true, false, false, false, false]],
    ['drawn today', { buyTime: now - DAY, isRcdGoldToday: 1, rcdGoldDays: 1 }, [false, false, false, false, true]],
    ['paid back', { buyTime: 1, rcdGoldDays: 3 }, [false, false, true, false, false]],
  ])('%s', (_when, info, buttons) => {
    day(1);
    const others = [1, 3, 4, 5, 6].map((giftId) => ({ giftId, buyTime: 1, rcdGoldDays: 9 }));
    told({ giftId: 2, ...info }, ...others);
    const panel = open();
    // The panel picks a pack by itself on opening, so the one under test is chosen explicitly,
    // past the `private` mark.
    panel['select'](2);
    expect(look(panel)).toEqual(buttons);
  });
  test('a pack waits for the server’s age; after a claim the next pack with gold is shown', () => {
    day(2);
    told({ giftId: 2, buyTime: 1 }, { giftId: 3, buyTime: 1 });
    const panel = open();
    // Packs 2 and 3 both have gold waiting; the first in tab order wins.
    expect([panel['giftIdSel'], panel.drawBtn.visible]).toEqual([2, true]);
    tap(panel.drawBtn);
    expect([server.last('ZeroYuanGiftRwdReq').message.giftId, panel.drawBtn.touchEnabled]).toEqual([2, false]);
    // The new state must come before the reply, since the reply makes the panel look for the next
    // pack with gold. On the old data it would stay with pack 2.
    told({ giftId: 2, buyTime: 1, isRcdGoldToday: 1, rcdGoldDays: 1 }, { giftId: 3, buyTime: 1 });
    server.last('ZeroYuanGiftRwdReq').reply();
    expect([panel['giftIdSel'], panel.drawBtn.touchEnabled]).toEqual([3, true]);
    panel['select'](4);
    // Pack 4 opens on day 3 and today is day 2, which leaves one day.
    expect(panel.dayLabel.text).toBe('1天后可购买');
    day(3);
    // Puts gold at hand, as the purchase is paid from it before the request goes out.
    setMoney(1200);
    tap(panel.purchaseBtn);
    expect(server.last('ZeroYuanGiftBuyReq').message.giftId).toBe(4);
  });
});

test('a new role buys the gift of its day, takes it, and sees tomorrow’s', () => {
  vi.spyOn(PlatformUtil, 'isWxGame').mockReturnValue(true);
  const age = (createDays: number): void => server.push('CreateTimeNty', { createDays });
  expect(RechargeDirectlyMgr.ins().checkCanShow()).toBe(false);
  age(4);
  expect(RechargeDirectlyMgr.ins().checkCanShow()).toBe(true);
  const panel = openPanel<RechargeDirectlyUI>(Panel.Panel_RechargeDirectlyUI);
  const look = (): boolean[] => shown(panel.rechargeBtnList[0], panel.rechargeBtnList[3], panel.drawBtn, panel.tomorrowImg, panel.hasDrawImg);
  expect(look()).toEqual([false, true, false, false, false]);
  // Reports every id from 15001 to 15099 as paid, so the test need not know which of them belongs
  // to day 4 or 5.
  const paid = Array.from({ length: 99 }, (_, i) => 15_001 + i);
  recharged(10, { directly: paid });
  expect(look()).toEqual([false, false, true, false, false]);
  tap(panel.drawBtn);
  server.last('DailyPurchaseRwdReq').reply({ cfgId: 4 });
  // Once day 4 is taken, the panel points to day 5 and the offer itself no longer shows.
  expect([look(), panel.titleImg.source, RechargeDirectlyMgr.ins().checkCanShow()]).toEqual([
    [false, false, false, true, false],
    'resource/ui/meishuzi/zhigou5tian.png',
    false,
  ]);
  age(5);
  tap(panel.drawBtn);
  server.last('DailyPurchaseRwdReq').reply({ cfgId: 5 });
  expect(look()).toEqual([false, false, false, false, true]);
});

test('the gifts of the first days end with the last day on which they are offered', () => {
  vi.spyOn(PlatformUtil, 'isWxGame').mockReturnValue(true);
  // Any setting reads as 3 here, the last day included, so day 3 is still offered and day 4 is
  // not.
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockReturnValue(3);
  const offered = [3, 4].map((createDays) => {
    server.push('CreateTimeNty', { createDays });
    return RechargeDirectlyMgr.ins().checkCanShow();
  });
  expect(offered).toEqual([true, false]);
});

test('the box that stands for all is not sold to who has bought another', () => {
  const panel = openPanel<OneYuanGiftUI>(Panel.Panel_OneYuanGiftUI);
  // A button can stay visible but dead, so a box counts as sold only when its button also takes
  // taps.
  const sold = (): boolean[] => rowsOf(panel.itemScroller, OneYuanGiftItem_IR).map(({ buyBtn }) => buyBtn.visible && buyBtn.touchEnabled);
  expect(sold()).toEqual([true, true, true, true]);
  bought(Activity.Activity_KaifuOneYuanGift, 2);
  // Buying box 2 closes its own row and that of box 4, which stands for all; 1 and 3 stay open.
  expect(sold()).toEqual([true, false, true, false]);
});

// Box 4 alone counts as everything, just like 1, 2 and 3 together. Two single boxes satisfy only
// the second question.
test.each([
  [[4], true, true],
  [[1, 2], false, true],
  [[1, 2, 3], true, true],
  [[], false, false],
])('of the boxes for one yuan %j are bought: all %s, any %s', (ids, all, any) => {
  bought(Activity.Activity_KaifuOneYuanGift, ...ids);
  expect([OneYuanMgr.ins().isGetAllGift(), OneYuanMgr.ins().isGotEight()]).toEqual([all, any]);
});
