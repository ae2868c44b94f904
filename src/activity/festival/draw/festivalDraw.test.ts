/*
 * Plays the festival draws against a test server: messages are pushed or answered by hand, buttons
 * are tapped, and the checks look at the requests sent, the labels and the open panels. Tests
 * advance the clock themselves to get past an animation or a pause. The setup before each test
 * runs one set of activities; tests that need other plans or twins run their own set over it.
 * Helpers open a page, collect requests and fill the bag.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { question, setMoney, tap, texts } from '../../../../testing/overlays';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { FuliOnlineGiftMgr } from '../../../shop/fuli/FuliOnlineGiftMgr';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import * as Tab from '../festivalTabs';
import { Box_NoKeys, Box_NoneLeft, Box_Ready, BoxGreatGiftMgr } from './BoxGreatGiftMgr';
import { boxRecharges, unpaidKeys } from './boxRecharges';
import { FireworksCelebrationCfg } from './FireworksCelebrationCfg';
import { FireworksCelebrationMgr } from './FireworksCelebrationMgr';
import { FireworksGiftCfg } from './FireworksGiftCfg';
import type { FireworksGiftUI } from './FireworksGiftUI';
import { FireworksGiftUtil } from './FireworksGiftUtil';
import { OptionalTreasureCfg } from './OptionalTreasureCfg';
import type { OptionalTreasureChooseUI } from './OptionalTreasureChooseUI';
import type { SubFestivalActiveTreasureUI } from './SubFestivalActiveTreasureUI';
import type { SubFestivalOptionalTreasureUI } from './SubFestivalOptionalTreasureUI';
import { SubFireworksCelebrationUI } from './SubFireworksCelebrationUI';
import { SubWishTreeUI } from './SubWishTreeUI';
import { TotalRechargeTreasureMgr } from './TotalRechargeTreasureMgr';

/**
 * One of the plans for which the festival tab opens the plain wheel. With plan 8 `openPage` would
 * get the page with marks on won prizes.
 */
const PLAN_ACTIVE = 7;
const VOUCHER = 20504;
const KEY = 22601;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // A pair names the plan; a bare id runs in plan 1.
  runActivities(
    [Activity.Activity_FestivalNationalActiveTreasure, PLAN_ACTIVE],
    Activity.Activity_FestivalOptionalTreasure_5017,
    Activity.Activity_FestivalTotalRechargeTreasure,
    Activity.Activity_FestivalWishTree,
    Activity.Activity_FestivalBoxGreatGift,
    Activity.Activity_FestivalFireworksCelebration,
    Activity.Activity_BgFireworksGift,
  );
});
/**
 * Reads the page out of the panel's own map of layers. The cast is not checked, so the type named
 * by the caller must fit the tab.
 */
const openPage = <Page>(tabType: number): Page =>
  openPanel<FestivalActivityUI>(Panel.Panel_FestivalActivityUI, { tabType })._subLayers.get(tabType) as Page;
/**
 * The bodies of the requests of that name, oldest first. They add up over a test, so later checks
 * include earlier requests.
 */
const asked = (name: string): unknown[] => server.sent.filter((one) => one.name === name).map(({ message }) => message);
/**
 * The stack has id 1 each time, so a later `BagItemChangeNty` for id 1 changes this very stack.
 */
const hold = (itemId: number, count: number): void => server.push('BagInfoNty', { items: [{ id: 1, itemId, count }] });

describe('the wheel for who plays every day', () => {
  // With `count` at 1, a `remainFree` of 1 leaves no draw and 2 leaves one, as the tip and the
  // label below show.
  const tell = (remainFree: number): void =>
    server.push('KaixueActiveLottryNty', { actId: Activity.Activity_FestivalNationalActiveTreasure, day: 1, count: 1, remainFree, gotCfgId: [] });

  test('turns while draws are left, and counts again once the prizes are listed', () => {
    tell(1);
    const page = openPage<SubFestivalActiveTreasureUI>(Tab.Tab_ActiveTreasure);
    tap(page.treasureBtn);
    expect([tips, asked('TreasureAwardReq')]).toEqual([['次数不足'], []]);
    tell(2);
    tap(page.treasureBtn);
    tap(page.treasureBtn);
    expect(asked('TreasureAwardReq')).toMatchObject([{ activityId: Activity.Activity_FestivalNationalActiveTreasure, param1: 3, param2: 1 }]);
    // The new count comes while the draw is still under way. The label must stay at 1 until the
    // prizes are listed, or it would change before the player sees the result.
    tell(1);
    const prize = { itemId: 1001, count: 30 };
    server.last('TreasureAwardReq').reply({ activityId: Activity.Activity_FestivalNationalActiveTreasure, param1: 3, param2: 1, itemList: [prize] });
    expect([page.leftCountLabel.text, UILayerMgr.ins().hasUILayer(Panel.Panel_TreasureGetRewardUI)]).toEqual(['1', false]);
    Clock.ins().advance(5000);
    expect([page.leftCountLabel.text, UILayerMgr.ins().hasUILayer(Panel.Panel_TreasureGetRewardUI)]).toEqual(['0', true]);
  });
  test('calls the player when ten minutes online have earned a draw', () => {
    DotMgr.ins().initDotTree();
    tell(1);
    server.push('WelfareOnlineGifInfoNty', { onlineTime: 599 });
    const before = DotMgr.ins().isDotActive(Badge.FestivalActiveTreasureTicket);
    // 599 seconds and one more make the ten minutes; the dot is off before this step and on after
    // it.
    FuliOnlineGiftMgr.ins().update_1s(1);
    expect([before, DotMgr.ins().isDotActive(Badge.FestivalActiveTreasureTicket)]).toEqual([false, true]);
  });
});

test('an open page shows the prizes of the new day', () => {
  // Both prizes are for place 2, which is index 1 of `itemList`. The days decide: 5 pieces on day
  // 1, 9 from day 2 to 7.
  const prize = (item_count: number, open_day: number[]): object => ({ plan: 1, open_day, item_id: 1004, item_count, position: 2, reward_effect: 0 });
  tables({ fireworks_celebration_general_reward: { 1: prize(5, [1, 1]), 2: prize(9, [2, 7]) } });
  const { itemList } = openPage<SubFireworksCelebrationUI>(Tab.Tab_FireworksCelebration);
  const before = itemList[1]!.cntLabel.text;
  NetTimer.ins().setServerTime(NetTimer.ins().getNextDateServerTime());
  server.push('KaifuTimeNty', { openServerDays: 2 });
  expect([before, itemList[1]!.cntLabel.text]).toEqual(['5', '9']);
});

// Without a recharge no step counts. At 97 yuan one draw is earned, at 98 two. Five made out of
// two would give -3, which the manager raises to 0.
test.each([
  [0, 0, 0],
  [97, 0, 1],
  [98, 1, 2],
  [98, 5, 0],
  [1000, 0, 11],
])('with %i yuan recharged and %i draws made, %i are left', (rmb, count, left) => {
  server.push('GuoqingLeichongZhuanbanNty', { rmb, count });
  expect(TotalRechargeTreasureMgr.ins().getCount()).toBe(left);
});

describe('the draw for chosen prizes', () => {
  const actId = Activity.Activity_FestivalOptionalTreasure_5017;
  test('asks for a choice first; the choice shows when the server tells it', () => {
    const page = openPage<SubFestivalOptionalTreasureUI>(Tab.Tab_OptionalTreasure);
    tap(page.treasureOneBtn);
    tap(question().confirmBtn);
    const choice = UILayerMgr.ins().getUILayer(Panel.Panel_OptionalTreasureChooseUI) as OptionalTreasureChooseUI;
    tap(choice.okBtn);
    // Nothing was picked by hand, so 1, 3 and 7 are the choice the panel starts with. The tap on
    // the draw button itself has sent no draw.
    expect([asked('TreasureAwardReq'), asked('KaixueZixuanLottryTypeReq')]).toMatchObject([[], [{ actId, lottryTypes: [1, 3, 7] }]]);
  });
  test('can be chosen as long as it runs', () => {
    const choice = openPanel(Panel.Panel_OptionalTreasureChooseUI, { activityId: actId });
    runActivities();
    expect(choice.closed).toBe(true);
  });
  // In the requests 4 stands for vouchers and 1 for gold. Nine vouchers pay a single draw but no
  // part of ten, which then cost 580 gold.
  test.each([
    [9, ['*1', '580'], [4, 1]],
    [10, ['*1', '*10'], [4, 4]],
    [0, ['60', '580'], [1, 1]],
  ])('with %i vouchers costs %j', (vouchers, prices, costTypes) => {
    hold(VOUCHER, vouchers);
    setMoney(1000);
    server.push('KaixueZixuanLottryNty', { actId, lottryTypes: [1] });
    const page = openPage<SubFestivalOptionalTreasureUI>(Tab.Tab_OptionalTreasure);
    expect(texts(page.costOneNumLabel, page.costTenNumLabel)).toEqual(prices);
    tap(page.treasureOneBtn);
    server.last('TreasureAwardReq').reply({ activityId: actId });
    tap(page.treasureTenBtn);
    expect(asked('TreasureAwardReq')).toMatchObject(costTypes.map((param1, i) => ({ param1, param2: i ? 10 : 1 })));
  });
  test('takes no gold for the second tap of a double one on the last vouchers', () => {
    hold(VOUCHER, 10);
    setMoney(1000);
    server.push('KaixueZixuanLottryNty', { actId, lottryTypes: [1] });
    const page = openPage<SubFestivalOptionalTreasureUI>(Tab.Tab_OptionalTreasure);
    tap(page.treasureTenBtn);
    server.push('BagItemChangeNty', { id: 1, itemId: VOUCHER, count: 0 });
    server.last('TreasureAwardReq').reply({ activityId: actId });
    // The vouchers are gone, so another ten would cost gold. The tap straight after the reply is
    // dropped; the one 300 ms later counts as meant and sends the second request.
    const draws = [0, 300].map((wait) => {
      Clock.ins().advance(wait);
      tap(page.treasureTenBtn);
      return asked('TreasureAwardReq').length;
    });
    expect(draws).toEqual([1, 2]);
  });
});

test('the tree of chosen prizes has a pool of its own', () => {
  const trees = [Activity.Activity_FestivalOptionalTreasure_5017, Activity.Activity_FestivalOptionalTreasure_5043];
  const pools = trees.map((activityId) => OptionalTreasureCfg.ins().getTypesByQuality(1, activityId));
  expect(pools[0]!.filter((type) => pools[1]!.includes(type))).toEqual([]);
  // `getFirstItemId` is passed on without its object, so it must work without a `this` from the
  // call, as an arrow field does.
  expect(trees.map(OptionalTreasureCfg.ins().getFirstItemId)).toEqual([1003, 1008]);
});

test('each plan of the chosen prizes has a gift of its own for the first ten draws', () => {
  const act = Activity.Activity_FestivalOptionalTreasure_5017;
  tables({ zixuan_xunbao: { 1: { act, plan: 1, first_item: 1003 }, 2: { act, plan: 2, first_item: 1004 } } });
  const giftOf = (plan: number): number => {
    runActivities([act, plan]);
    return OptionalTreasureCfg.ins().getFirstItemId(act);
  };
  expect([1, 2, 3].map(giftOf)).toEqual([1003, 1004, 1003]);
});

test('a wish takes its gold, to the last piece', () => {
  setMoney(479);
  const page = openPage<SubWishTreeUI>(Tab.Tab_WishTree);
  tap(page.buyTenBtn);
  expect(asked('TreasureAwardReq')).toEqual([]);
  setMoney(480);
  tap(page.buyTenBtn);
  expect(asked('TreasureAwardReq')).toMatchObject([{ activityId: Activity.Activity_FestivalWishTree, param2: 10 }]);
});

test.each([SubWishTreeUI, SubFireworksCelebrationUI])('%o asks for the price of the twin from which it draws', (Page) => {
  const prices = (gold: number): object => ({ one_draw_gold: gold, ten_draw_gold: gold, fifty_draw_gold: gold });
  tables({ wish_tree_base: { 1: prices(60), 2: prices(30) }, fireworks_celebration_base: { 1: prices(60), 2: prices(30) } });
  const { Activity_FestivalWishTree, Activity_WonderfulWishTree, Activity_FestivalFireworksCelebration, Activity_WonderfulFireworksCelebration } =
    Activity;
  runActivities(Activity_FestivalWishTree, [Activity_WonderfulWishTree, 2], Activity_FestivalFireworksCelebration, [
    Activity_WonderfulFireworksCelebration,
    2,
  ]);
  const wonderful = Page === SubWishTreeUI ? Activity_WonderfulWishTree : Activity_WonderfulFireworksCelebration;
  // Built for the wonderful twin, whose plan 2 asks 30, but drawn from the festival in plan 1, so
  // it must show 60.
  const page = enterTestScene().addChild(new Page({ activityId: wonderful }));
  expect(page.costOneLab.text).toBe('60');
});

describe('boxes', () => {
  const activityId = Activity.Activity_FestivalBoxGreatGift;
  // `opened` tells how often box 4 was opened; the other boxes are not mentioned.
  const tell = (id: number, rechargeTime: number, rewardTime: number, opened = 0): void =>
    server.push('HolidayBoxGiftNty', { boxInfo: { openTimes: [{ ck: 4, cv: opened }] }, rechargeInfos: [{ id, rechargeTime, rewardTime }] });

  // Paid 5 with a limit of 3 and 2 rewarded leaves min(5, 3) - 2 = 1 waiting; without a limit, 3
  // paid and 1 rewarded leave 2.
  test.each([
    ['once, not paid', 1, 0, 0, 'locked', 0],
    ['once, paid twice and rewarded', 1, 2, 1, 'taken', 0],
    ['without limit, paid', 2, 3, 1, 'ready', 2],
    ['without limit, all rewarded', 2, 3, 3, 'locked', 0],
    ['three times, paid more often', 3, 5, 2, 'ready', 1],
  ])('a recharge that pays keys %s', (_what, id, paid, rewarded, state, waiting) => {
    tell(id, paid, rewarded);
    expect([boxRecharges(activityId).state(id), Math.max(unpaidKeys(id), 0)]).toEqual([state, waiting]);
  });
  test('open while there are keys and openings', () => {
    hold(KEY, 5);
    const status = (id: number, times?: number): number => BoxGreatGiftMgr.ins().getOpenBoxStatus(id, times);
    tell(1, 0, 0, 3);
    // Five keys open box 1 five times but not six, and box 2 once but not twice. Box 4 was opened
    // three times and has no openings left; box 99 counts as lacking keys.
    expect([status(1, 5), status(1, 6), status(2), status(2, 2), status(4), status(99)]).toEqual([
      Box_Ready,
      Box_NoKeys,
      Box_Ready,
      Box_NoKeys,
      Box_NoneLeft,
      Box_NoKeys,
    ]);
  });
  test('are opened one after the other; what was won is listed even if the server stops it', () => {
    BoxGreatGiftMgr.ins().openBox(1, 3);
    BoxGreatGiftMgr.ins().openBox(1, 3);
    expect(asked('OpenHolidayBoxReq')).toHaveLength(1);
    server.last('OpenHolidayBoxReq').reply({ gainTips: { itemlist: [{ itemId: 1001, count: 2 }] } });
    // Of three openings the first is answered and the second refused, so the third is not sent and
    // the one prize is still listed.
    server.last('OpenHolidayBoxReq').refuse();
    expect([asked('OpenHolidayBoxReq').length, UILayerMgr.ins().hasUILayer(Panel.Panel_TreasureGetRewardUI)]).toEqual([2, true]);
  });
});

describe('fireworks', () => {
  test('for gold show a share of the jackpot over the common prize of its place', () => {
    const board = FireworksCelebrationCfg.ins().getItemsByPlanId(1, Activity.Activity_FestivalFireworksCelebration);
    // The board is indexed by place, from 1. Place 1 holds the share, known by its percent, and
    // place 2 a common prize.
    expect([board[1], board[2]]).toMatchObject([
      { id: 1, percent: 5, name: '奖池5%' },
      { id: 1001, cnt: 30 },
    ]);
  });
  test('burst before their prizes are listed, or are listed at once if the player leaves', () => {
    const isListed = (): boolean => UILayerMgr.ins().hasUILayer(Panel.Panel_TreasureGetRewardUI);
    const fire = (): void => {
      setMoney(1e6);
      tap(openPage<SubFireworksCelebrationUI>(Tab.Tab_FireworksCelebration).buyOneBtn);
      server.last('CelebrationLotteryReq').reply({ gainTips: { itemlist: [{ itemId: 1001, count: 2 }] } });
    };
    fire();
    const listed = [isListed()];
    Clock.ins().advance(3000);
    listed.push(isListed());
    // Closes the list of the first run too, or the last check would be true from the start.
    UILayerMgr.ins().releaseAllUILayers();
    fire();
    UILayerMgr.ins().releaseUILayerById(Panel.Panel_FestivalActivityUI);
    // Far shorter than the 3000 ms given to the first burst, so the list can only come from
    // leaving the page.
    Clock.ins().step(20);
    expect([...listed, isListed()]).toEqual([false, true, true]);
  });
  test('tell who won the jackpot, the newest first and whatever they are called', () => {
    const log = { special: true, item: 1, count: 50 };
    // One name holds a placeholder and a tag: it must be neither filled in nor read as markup. The
    // record that is not special is left out, so times 3 and 1 remain.
    FireworksCelebrationMgr.ins().setLuckyRecords([
      { ...log, name: '青衣', addTime: 1 },
      { ...log, name: 'PARAM2<b>', addTime: 3 },
      { ...log, special: false, name: '云起', addTime: 2 },
    ]);
    const lines = FireworksCelebrationMgr.ins().getLuckyRecords();
    expect(lines.map(({ time }) => time)).toEqual([3, 1]);
    expect(lines[0]!.desc).toContain('PARAM2&lt;b&gt;</font>赢得奖池的5%');
  });
  // At 350 gold 50 more are needed, so the next comes at 400; -1 tells that there is no next one.
  test.each([
    [3, 350, 50, '再消费50元宝可得下一支烟花'],
    [20, 2000, -1, '已获得全部烟花'],
  ])('%i are earned with %i gold: %i for the next', (canFireTimes, gold, need, text) => {
    server.push('FireworksNty', { canFireTimes, gold });
    expect([FireworksGiftCfg.ins().getNeedGold(1, gold), FireworksGiftUtil.getFireNumTipStr(1)]).toEqual([need, text]);
  });
  test('are fired one by one while some are left', () => {
    const panel = openPanel<FireworksGiftUI>(Panel.Panel_FireworksGiftUI);
    tap(panel.fireBtn);
    expect([tips, asked('FireworksReq')]).toEqual([['次数不足'], []]);
    server.push('FireworksNty', { fireTimes: 1, canFireTimes: 3 });
    tap(panel.fireBtn);
    // Sends nothing while the first request is unanswered. The label still shows 3 - 1 = 2, as no
    // new count has come.
    tap(panel.fireBtn);
    expect([asked('FireworksReq').length, panel.leftLabel.text]).toEqual([1, '2']);
  });
});
