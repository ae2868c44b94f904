/*
 * Plays the welfare panel against a fake server: tests push or answer messages, tap buttons, and
 * then look at texts, badges and the messages sent. Before each one the scene is entered anew, the
 * badge tree built and sample welfare data played in. Where a test needs prices or times of its
 * own, it registers small tables first, so that the numbers it expects can be worked out on the
 * spot. Time moves by calling `update_1s` or advancing the clock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, lit, openPanel, tips } from '../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playWelfare } from '../../../sample/fuli/panels';
import { sent, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { pageFlags } from '../../boot/platform/page';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { CommonMgr } from '../../common/CommonMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_GoldBind } from '../../ids/attrTypes';
import { Func_FuliWx, Func_WeiduanWeekCard } from '../../ids/functions';
import { Panel_FuliCashTreeRewardUI, Panel_FuliExGiftUI, Panel_FuliUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { RoleMgr } from '../../role/RoleMgr';
import type { FuliCashTreeRewardUI } from './FuliCashTreeRewardUI';
import type { FuliExGiftUI } from './FuliExGiftUI';
import { FuliLvLimitShopMgr } from './FuliLvLimitShopMgr';
import { FuliOnlineGiftMgr } from './FuliOnlineGiftMgr';
import { FuliSigninCfg } from './FuliSigninCfg';
import { lvGiftLine, worldLvLine } from './goalLines';
import type { SubFuliCashTreeUI } from './SubFuliCashTreeUI';
import { FuliSigninItem_IR, type SubFuliSigninUI } from './SubFuliSigninUI';
import type { FuliUI } from './FuliUI';
import { FuliUtil } from './FuliUtil';
import type { SubFuliActivationCodeUI } from './SubFuliActivationCodeUI';
import { FuliLvLimitShopItem_IR, type SubFuliLvLimitShopUI } from './SubFuliLvLimitShopUI';
import { FuliOnlineGiftItem_IR, type SubFuliOnlineGiftUI } from './SubFuliOnlineGiftUI';
import { Tab_CashTree } from './tabIds';

const offers = (): FuliLvLimitShopMgr => FuliLvLimitShopMgr.ins();
const isOpen = (): boolean => UILayerMgr.ins().hasUILayer(Panel_FuliUI);

beforeEach(() => {
  enterTestScene();
  DotMgr.ins().initDotTree();
  playWelfare();
  // Entering the scene and playing the sample may leave messages behind, so both lists are emptied
  // last; otherwise the counts in the tests would include them. Setting the length empties the
  // same array that the helpers hold.
  server.sent.length = 0;
  tips.length = 0;
});
/**
 * The cast is unchecked: the caller has to name the page class that belongs to the tab, and a tab
 * without a page would yield `undefined` here.
 */
function openTab<Page>(tabType: number): { hub: FuliUI; page: Page } {
  const hub = openPanel<FuliUI>(Panel_FuliUI, { tabType });
  return { hub, page: hub._subLayers.get(tabType) as Page };
}

test('without unlocks, recharge and codes three tabs are left; the mini-game has a week card of its own', () => {
  // The mock reads this set at each call, so functions added later in the test count from then on.
  const open = new Set<number>();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((id) => open.has(id));
  vi.spyOn(CommonMgr.ins(), 'isOpenActiveCode').mockReturnValue(false);
  vi.spyOn(PlatformUtil, 'isShenhe').mockReturnValue(true);
  pageFlags().FULIWXFULI = '0';
  // These are the three entries of `fuliTabs` without a `shown` condition.
  expect(FuliUtil.getFuliSubLayerIds()).toEqual([157, 158, 171]);
  open.add(Func_WeiduanWeekCard).add(Func_FuliWx);
  // 161 stands before 157 because the order is that of `fuliTabs`, not of the ids. 160 is still
  // missing, since it also needs `isWxGame()`.
  expect(FuliUtil.getFuliSubLayerIds()).toEqual([161, 157, 158, 171]);
  vi.spyOn(PlatformUtil, 'isWxGame').mockReturnValue(true);
  expect(FuliUtil.getFuliSubLayerIds()).toEqual([157, 158, 160, 171]);
});

test('who leaves offers behind is asked, once if he likes, and never about offers that are over', () => {
  const { hub } = openTab(166);
  tap(hub.bgComp.closeBtn!);
  // Cancelling keeps the panel open, so the close button can be tapped again and the question
  // comes a second time.
  tap(question().cancelBtn);
  expect(isOpen()).toBe(true);
  tap(hub.bgComp.closeBtn!);
  question().noTipCheck.selected = true;
  tap(question().confirmBtn);
  // The array is evaluated from left to right: first the panel is found closed, then it is opened
  // afresh and no longer wants to ask.
  expect([isOpen(), openTab(166).hub.isPopConfirmTip()]).toEqual([false, false]);
  offers().setIsPopFlag(false);
  // One purchase remains, so it is the time of -1 alone that rules the offer out.
  offers().initShopList([{ id: 1001, remain: 1, remainTime: -1, buy: 1 }]);
  expect(offers().isShopListCanBuy()).toBe(false);
});

test('the badge of the offers goes when the last of them ends', () => {
  server.push('RoleInfoNty', { lv: 30 });
  FuliUtil.reqWelfareLvLimiPurList();
  server.last('WelfareLvLimiPurListReq').reply({ offers: [{ id: 1001, remain: 1, remainTime: 5, buy: 1 }] });
  // Taken down before time moves on, because `lit` tells the state of the moment.
  const before = lit(406);
  // Six seconds against the five that are left: the step jumps past zero, and the end must still
  // be noticed.
  offers().update_1s(6);
  expect([before, lit(406)]).toEqual([true, false]);
});

test('a code that is on its way is not sent again', () => {
  const { page } = openTab<SubFuliActivationCodeUI>(168);
  page.codeInput.text = 'gift';
  tap(page.drawBtn);
  tap(page.drawBtn);
  // A refusal frees the button again. Of three taps the second is swallowed, which leaves two
  // requests.
  server.last('ExchangeByCodeReq').refuse();
  tap(page.drawBtn);
  expect(sentNames()).toEqual(['ExchangeByCodeReq', 'ExchangeByCodeReq']);
});

test('an offer’s time begins with its level, and a purchase is sent once until it is answered', () => {
  const { page } = openTab<SubFuliLvLimitShopUI>(166);
  const [first, , locked] = rowsOf(page.itemScroller, FuliLvLimitShopItem_IR);
  offers().update_1s(10);
  // Ten seconds pass, yet only the first offer loses them: 72000 - 10 = 71990. The third, whose
  // level is not reached, keeps its full 72 hours.
  expect([offers().getRemainTime(1001), offers().getRemainTime(1003)]).toEqual([20 * 3600 - 10, 72 * 3600]);
  expect(shown(first.buyBtn, locked.buyBtn)).toEqual([true, false]);
  setMoney(50);
  tap(first.buyBtn);
  // A tick of the page between the two taps must not make the button send again while the answer
  // is due.
  page.update_1s(1);
  tap(first.buyBtn);
  expect(sent('WelfareLvLimiPurReq')).toBe(1);
  server.last('WelfareLvLimiPurReq').reply({ remain: 0 });
  // The answer makes the client ask for the list anew. That request stays unanswered here, so the
  // last tap is judged by the `remain: 0` of the purchase itself.
  expect(sentNames().at(-1)).toBe('WelfareLvLimiPurListReq');
  tap(first.buyBtn);
  expect(tips).toEqual(['剩余次数不足']);
});

test('an offer for bound gold takes no other, and leaves the list when its time is over', () => {
  const row = { item_id: 1001, currency: AttrType_GoldBind, current_price: 50, limit_num: 1 };
  IntfcProxy.getCnfMgr().registerTables({ welfare_level_limited_purchase: { 1001: row, 1002: row } });
  const { page } = openTab<SubFuliLvLimitShopUI>(166);
  const rows = (): FuliLvLimitShopItem_IR[] => rowsOf(page.itemScroller, FuliLvLimitShopItem_IR);
  // Returns the number of requests sent so far in the test, not just by this tap.
  const buy = (gold: number, bound: number): number => {
    setMoney(gold, bound);
    tap(rows()[0].buyBtn);
    return sent('WelfareLvLimiPurReq');
  };
  // The price is 50 bound gold: 49 is one short and the 99 of the other kind do not fill the gap,
  // while exactly 50 is enough.
  expect([buy(99, 49), buy(0, 50)]).toEqual([0, 1]);
  // The times are 5 * i, so 1001 starts with 0 seconds and 1002 with 5. After one second 1002 has
  // 4 left and stays.
  offers().initShopList([1001, 1002].map((id, i) => ({ id, remain: 1, remainTime: 5 * i, buy: 1 })));
  // The manager goes first, since the page draws its rows from what the manager holds.
  offers().update_1s(1);
  page.update_1s(1);
  expect(rows().map(({ data }) => data.id)).toEqual([1002]);
});

test('a shake of the tree costs what its number of today says, whatever counts for the chests', () => {
  // Row n is the price of the nth shake of the day: 0, 5 and 20 gold.
  const costs = [0, 5, 20].map((cost_gold, i) => [i + 1, { cost_gold, coin: 100 }]);
  IntfcProxy.getCnfMgr().registerTables({ welfare_cash_tree: Object.fromEntries(costs) });
  const { page } = openTab<SubFuliCashTreeUI>(Tab_CashTree);
  // Two shakes are done, so the third row applies and costs 20. `times: 0` would point to the free
  // first row if the price were read from the wrong counter.
  server.push('WelfareCashTreeNty', { cfgId: 1, times: 0, totalTimes: 2 });
  const shake = (gold: number): number => {
    setMoney(gold);
    tap(page.shakeBtn);
    return sent('WelfareCashTreeShakeReq');
  };
  expect([page.costLabel.text, shake(19), shake(20)]).toEqual(['20元宝', 0, 1]);
  // After three shakes a fourth row would be needed, and the table has none.
  server.push('WelfareCashTreeNty', { totalTimes: 3 });
  expect(page.shakeBtn.enabled).toBe(false); // the tree is bare
});

test('the second tap of a quick double one pays no gold after the free shake, nor more than the last', () => {
  const costs = [0, 5, 10].map((cost_gold, i) => [i + 1, { cost_gold, coin: 100 }]);
  IntfcProxy.getCnfMgr().registerTables({ welfare_cash_tree: Object.fromEntries(costs) });
  const { page } = openTab<SubFuliCashTreeUI>(Tab_CashTree);
  server.push('WelfareCashTreeNty', { totalTimes: 0 });
  // Gold is plentiful, so whatever holds a tap back in this test is not a lack of money.
  setMoney(99);
  const shake = (): number => {
    tap(page.shakeBtn);
    return sent('WelfareCashTreeShakeReq');
  };
  shake();
  // Each round taps three times: after the answer, after the push, and after 300 on the clock.
  // Only the last one sends, so the count goes from 1 to 2 and then from 2 to 3.
  for (const totalTimes of [1, 2]) {
    server.last('WelfareCashTreeShakeReq').reply();
    expect(shake()).toBe(totalTimes); // though the next price is told only later
    server.push('WelfareCashTreeNty', { totalTimes });
    expect(shake()).toBe(totalTimes);
    Clock.ins().advance(300);
    expect(shake()).toBe(totalTimes + 1);
  }
});

test('a level gift is taken once; each reward for practice has experience of its own', () => {
  server.push('RoleInfoNty', { lv: 30 });
  IntfcProxy.getCnfMgr().registerTables({
    welfare_level_gift: { 1: { level: 10 }, 2: { level: 30 }, 3: { level: 31 } },
    welfare_world_level_exp: { 30: { exp1: 10, exp2: 20, exp3: 30 } },
  });
  // At level 30 the gift for exactly 30 is ready and the one for 31 is locked. The first is taken
  // because of the draw record, not because of its level.
  expect([1, 2, 3].map(lvGiftLine.state)).toEqual(['taken', 'ready', 'locked']);
  // Index 1 is the experience, which follows the gold and is present only when it is above 0.
  expect([1, 2, 3].map((nth) => worldLvLine.reward(nth)[1])).toEqual([10, 20, 30].map((exp) => [4, exp]));
});

test('signing in for a recharge leads there first; all else is the server’s to judge', () => {
  const { page } = openTab<SubFuliSigninUI>(157);
  // The rows follow `signinLine.ids`: login, VIP, recharge.
  const [login, vip, recharge] = rowsOf(page.itemScroller, FuliSigninItem_IR);
  expect(shown(login.hasDrawImg!, vip.drawBtn, recharge.drawBtn)).toEqual([true, true, true]);
  tap(vip.drawBtn);
  tap(vip.drawBtn);
  // Two taps, one message; 3 is `Signin_Vip`.
  expect(server.sent.map(({ message }) => message)).toEqual([{ signInType: 3 }]);
  server.push('RechargeRmbNty', { rechargeInfo: { dailyRmb: 0 } });
  // The rows are fetched again after the push, as the action for a recharge depends on the sum
  // paid today.
  tap(rowsOf(page.itemScroller, FuliSigninItem_IR)[2].drawBtn);
  expect(question().msgLabel.text).toContain('充值');
  // Still the one VIP message: the recharge row asked a question instead of sending.
  expect(server.sent).toHaveLength(1);
});

test('where nothing may be sold the sign-in has its first row alone', () => {
  vi.spyOn(PlatformUtil, 'canShowRecharge').mockReturnValue(false);
  const { page } = openTab<SubFuliSigninUI>(157);
  expect(rowsOf(page.itemScroller, FuliSigninItem_IR).map(({ data }) => data.id)).toEqual([1]);
});

// Day 8 is the first of the second round, 8 - 7 = 1, and day 14 ends it like day 7. With 0 days
// the reward of the seventh is expected too.
test.each([
  [0, [1003, 1]],
  [7, [1003, 1]],
  [8, [2, 50]],
  [14, [1003, 1]],
])('for %i days together the reward %j is shown: seven days make a round', (days, reward) => {
  expect(FuliSigninCfg.ins().getWelfareSigninAccumLoginReward(days)).toEqual([reward]);
});
test('a level above all bands has the reward of the last one', () => {
  const cfg = FuliSigninCfg.ins();
  expect(cfg.getWelfareSigninVipRewardByLv(999)).toEqual(cfg.getWelfareSigninVipRewardByLv(200));
  // Guards the check above, which would also pass if every level gave the same reward.
  expect(cfg.getWelfareSigninVipRewardByLv(999)).not.toEqual(cfg.getWelfareSigninVipRewardByLv(1));
});

/**
 * Manager before page: the page shows the time that the manager has just counted.
 */
function tick(page: SubFuliOnlineGiftUI, dt: number): void {
  FuliOnlineGiftMgr.ins().update_1s(dt);
  page.update_1s(dt);
}
test('only the next online gift counts down, and lights up by itself when its time has come', () => {
  const times = [60, 330, 900]; // the second is no full minute
  IntfcProxy.getCnfMgr().registerTables({ welfare_online_gift: Object.fromEntries(times.map((time, i) => [i + 1, { time }])) });
  // Gift 1 is marked as taken and so sinks to the bottom. Gift 2 moves to the top with 330 - 328 =
  // 2 seconds to go.
  server.push('WelfareOnlineGifInfoNty', { onlineTime: 328, rewardData: [{ ck: 1, cv: 1 }] });
  const { page } = openTab<SubFuliOnlineGiftUI>(165);
  const rows = (): FuliOnlineGiftItem_IR[] => rowsOf(page.itemScroller, FuliOnlineGiftItem_IR);
  // The gift at 900 seconds has no text although it is still to come, since only the nearest one
  // counts down.
  expect(rows().map(({ timeTickLabel }) => timeTickLabel.text)).toEqual(['00 : 02后可领取', '', '']);
  expect([rows()[0].drawBtn.touchEnabled, lit(418)]).toEqual([false, false]);
  tick(page, 1);
  tick(page, 1);
  // 328 + 2 = 330 reaches the time exactly, and that suffices without a further push from the
  // server.
  expect([rows()[0].drawBtn.touchEnabled, lit(418)]).toEqual([true, true]);
  tap(rows()[0].drawBtn);
  tick(page, 1);
  tap(rows()[0].drawBtn);
  expect(sentNames()).toEqual(['WelfareOnlineGiftReq']);
});

// The second row of a chest with 7 shakes done and 3 missing puts its mark at 10. With all four
// chests open, 30 shakes leave nothing to open.
test.each([
  [0, 12, true, '有2个宝箱可以开启'],
  [0, 30, true, '有4个宝箱可以开启'],
  [1, 7, false, '再摇3次可开启宝箱'],
  [4, 30, false, '有0个宝箱可以开启'],
])('with %i chests open and %i shakes one waits: %s', (cfgId, times, waits, text) => {
  server.push('WelfareCashTreeNty', { cfgId, times });
  const panel = openPanel<FuliCashTreeRewardUI>(Panel_FuliCashTreeRewardUI);
  expect([panel.dotImg.visible, panel.hasDrawImg.visible, panel.descLabel.text]).toEqual([waits, cfgId === 4, text]);
  tap(panel.drawBtn);
  // Where no chest waits, the same tap must send nothing.
  expect(sentNames()).toEqual(waits ? ['WelfareCashTreeOpenChestReq'] : []);
});

test('the page for large recharges is offered until it was seen, also by who closes it at once', () => {
  const heard = vi.spyOn(DotMgr.ins(), 'triggerDotEvent');
  const openOnce = (): void => openPanel<FuliExGiftUI>(Panel_FuliExGiftUI).close();
  openOnce();
  openOnce();
  // Other events pass through the same method, hence the filter. Two openings give one event 236,
  // so the second found the page already seen.
  expect(heard.mock.calls.filter(([event]) => event === 236)).toHaveLength(1);
});

test('badges of the welfare panel ask for what their pages give', () => {
  const state = (): boolean[] => [412, 413, 414, 415, 416, 417, 428, 407].map(lit);
  server.push('RoleInfoNty', { lv: 30, vip: 0 });
  expect(state()).toEqual([false, true, false, true, true, true, true, true]);
  server.push('WelfareCashTreeNty', { cfgId: 4, times: 25 });
  // With `rwdIdx` at 3 the first three rewards count as taken, so even a large practice value
  // makes none of them ready.
  server.push('WelfareWorldLevelNty', { rwdIdx: 3, practiceVal: 999 });
  vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(31);
  // A mocked getter tells nobody that the level changed, so the event is fired by hand to have the
  // badges worked out again.
  DotMgr.ins().triggerDotEvent(1);
  expect([416, 428, 407].map(lit)).toEqual([false, false, false]);
});
