/*
 * Plays the card pages, their badges and their reminders against a fake server and a clock set by
 * hand. Each test pushes a state or answers a request, then checks which parts are shown, which
 * requests went out and which panels opened. The setup before each test fixes the time and loads
 * sample data, so the tests count from NOW.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, lit } from '../../../testing/client';
import { question, sentNames, shown, tap, texts } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playCards } from '../../../sample/card/panels';
import { server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import type { AnyPanel } from '../../app/PanelUILayer';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { everySecondInGame } from '../../app/ticks';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { DAY, HOUR } from '../../common/timeUnits';
import { Panel_MonthCardRenewUI, Panel_ShopItemBuyUI, Panel_weiDuanWeekCardTipsUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { startOtherRole } from '../../platform/single';
import type { List } from '../../platform/ui/controls';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { FuliMillionGoldMgr } from './FuliMillionGoldMgr';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';
import { FuliWeekCardMgr } from './FuliWeekCardMgr';
import { FuliWeiDuanWeekCardMgr } from './FuliWeiDuanWeekCardMgr';
import { FuliSuperVipCfg } from './FuliSuperVipCfg';
import { FuliMoonCardItem_IR, SubFuliMoonCardUI } from './SubFuliMoonCardUI';
import { SubFuliSuperVipUI } from './SubFuliSuperVipUI';
import { SubFuliWeekCardUI } from './SubFuliWeekCardUI';
import { FuliWeeklyDiscountShopItem_IR, SubFuliWeeklyDiscountShopUI } from './SubFuliWeeklyDiscountShopUI';
import { SubFuliWeiDuanWeekCardUI } from './SubFuliWeiDuanWeekCardUI';

/**
 * Server seconds. Large enough that even four days earlier is well above 0, which would mean a
 * card that was never bought.
 */
const NOW = 10_000_000;
const show = <Page extends AnyPanel>(page: Page): Page => enterTestScene().addChild(page);

beforeEach(() => {
  enterTestScene();
  NetTimer.ins().setServerTime(NOW);
  DotMgr.ins().initDotTree();
  playCards();
  // Comes last, so that requests sent during setup don't count in the tests.
  server.sent.length = 0;
});

// The booleans follow the order in the title: draw, taken mark, purchase, renewal. An end of NOW -
// 1 must look just like no purchase at all.
test.each([
  ['never bought', {}, [false, false, true, false]],
  ['ended', { expirationTime: NOW - 1 }, [false, false, true, false]],
  ['held', { expirationTime: NOW + DAY }, [true, false, false, true]],
  ['held and drawn', { expirationTime: NOW + DAY, isCurDayGoldRcd: true }, [false, true, false, true]],
])('a month card that is %s offers draw, taken mark, purchase and renewal as %j', (_state, card, parts) => {
  const page = show(new SubFuliMoonCardUI());
  // Pushed after the page is open, so this also checks that the page redraws on the push.
  server.push('WelfareMonthCardNty', card);
  expect(shown(page.drawBtn, page.hasDrawImg, page.buyBtn, page.renewBtn!)).toEqual(parts);
  // With no gift waiting, the badge must be lit exactly when the gold can be drawn.
  expect(lit(422)).toBe(parts[0]);
});

test('today’s gold is asked for once, and again only after a refusal', () => {
  const page = show(new SubFuliMoonCardUI());
  tap(page.drawBtn);
  // The first request is still unanswered, so this tap must send nothing.
  tap(page.drawBtn);
  expect(sentNames()).toEqual(['WelfareMonthCardRcvGoldReq']);
  server.last('WelfareMonthCardRcvGoldReq').refuse();
  tap(page.drawBtn);
  expect(sentNames()).toHaveLength(2);
});

test('the gift of the activation goes with the reply, and its badge too', () => {
  // Today's gold is marked as drawn, so the one gift left is the only thing that can light the
  // badge.
  server.push('WelfareMonthCardNty', { expirationTime: NOW + DAY, isCurDayGoldRcd: true, buyCount: 2, leavActiReward: 1 });
  const page = show(new SubFuliMoonCardUI());
  // Looks the row up anew at each call, so that the later check doesn't rest on a row from before
  // the reply.
  const gift = (): FuliMoonCardItem_IR => rowsOf(page.itemScroller!, FuliMoonCardItem_IR)[0];
  expect([lit(422), gift().drawBtn.touchEnabled]).toEqual([true, true]);
  tap(gift().drawBtn);
  // Only the reply tells that no gift is left; no new card record is pushed.
  server.last('MOLCardRewardReq').reply({ rechargeId: 1002, leavCnt: 0 });
  expect([lit(422), gift().drawBtn.touchEnabled]).toEqual([false, false]);
});

test.each([
  [1, [1003, 1]],
  [2, [1001, 20]],
])('who has bought %i month cards and has one gift left sees %j first', (buyCount, reward) => {
  // One bought and one left are equal, so nothing was drawn and the first gift shows. Two bought
  // and one left means that one was drawn, so the next gift shows.
  server.push('WelfareMonthCardNty', { expirationTime: NOW + DAY, buyCount, leavActiReward: 1 });
  const [gift] = rowsOf(show(new SubFuliMoonCardUI()).itemScroller!, FuliMoonCardItem_IR);
  expect((gift.rewardScroller.viewport as List).dp!.getItemAt(0)).toEqual(reward);
});

// The third column tells whether this is the role's first log-in of the day. A card that ended two
// days ago reminds even without it, one about to end only with it. Four days after the end, or two
// days before it, there is no reminder.
test.each([
  ['never bought', 0, true, false],
  ['ended two days ago', NOW - 2 * DAY, false, true],
  ['ended four days ago', NOW - 4 * DAY, true, false],
  ['ends in five hours', NOW + 5 * HOUR, true, true],
  ['ends in five hours, and the role was here today', NOW + 5 * HOUR, false, false],
  ['ends in two days', NOW + 2 * DAY, true, false],
])('a month card that %s: the reminder', (_state, expirationTime, firstLogin, reminds) => {
  server.push('WelfareMonthCardNty', { expirationTime });
  if (firstLogin) server.push('FirstLoginNty');
  // Keeps the scene from deciding the outcome.
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  FuliMoonCardMgr.ins().checkOpenMoonCardTip();
  expect(isOpen(Panel_MonthCardRenewUI)).toBe(reminds);
});
test('the first log-in of one role is not that of the next', () => {
  server.push('FirstLoginNty');
  startOtherRole();
  // An end this near would call for a reminder on a first log-in, so the flag of the former role
  // would show here.
  server.push('WelfareMonthCardNty', { expirationTime: NOW + HOUR });
  FuliMoonCardMgr.ins().checkOpenMoonCardTip();
  expect(isOpen(Panel_MonthCardRenewUI)).toBe(false);
});

test('the card of the micro client offers its renewal once it has ended, and never counts in a mini-game', () => {
  show(new SubFuliWeiDuanWeekCardUI());
  // 200 ms is past the 100 ms delay of the offer, so a panel that is still closed won't open any
  // more.
  Clock.ins().step(200);
  expect(isOpen(Panel_weiDuanWeekCardTipsUI)).toBe(false);
  server.push('WelfareWeiduanWeekCardNty', { expirationTime: NOW - 1 });
  // A new page is needed, since the offer is decided when a page is set up.
  show(new SubFuliWeiDuanWeekCardUI());
  Clock.ins().step(200);
  expect(isOpen(Panel_weiDuanWeekCardTipsUI)).toBe(true);
  server.push('WelfareWeiduanWeekCardNty', { expirationTime: NOW + DAY });
  expect(FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard()).toBe(true);
  // The record stays the same and still has a day to run; only the platform changes the answer.
  vi.spyOn(PlatformUtil, 'isWxGame').mockReturnValue(true);
  expect(FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard()).toBe(false);
});

test('a week card that runs out is for sale again, without a word from the server', () => {
  server.push('WelfareWeekCardNty', { expirationTime: NOW + 2 });
  const page = show(new SubFuliWeekCardUI());
  expect([...shown(page.drawBtn, page.buyBtn, page.timeGrp!), FuliWeekCardMgr.ins().hasWeekCard()]).toEqual([true, false, true, true]);
  NetTimer.ins().setServerTime(NOW + 3);
  // Nothing is pushed here: the tick alone has to notice that the end, NOW + 2, has passed.
  page.update_1s(3);
  Clock.ins().step(20);
  expect(shown(page.drawBtn, page.buyBtn, page.timeGrp!)).toEqual([false, true, false]);
});

test('the badge of gold that nobody drew goes out with its card', () => {
  server.push('WelfareMonthCardNty', { expirationTime: NOW + 2 });
  const after = (seconds: number): boolean => {
    NetTimer.ins().setServerTime(NOW + seconds);
    everySecondInGame(1);
    return lit(422);
  };
  // The order matters: TimedCard reports an end only if an earlier tick saw the card running.
  // Second 1 is before the end at 2, second 3 is after it.
  expect([after(1), after(3)]).toEqual([true, false]);
});

test('the goods of the week tell what was bought; what is sold out can’t be tapped', () => {
  NetTimer.ins().setServerTime(NOW + 2);
  const page = show(new SubFuliWeeklyDiscountShopUI());
  // Called by hand, as no tab bar does it here. It sends the request that is answered next.
  page.onSubTabIn();
  server.last('ShopListReq').reply({
    products: [
      { id: 1, lave: 1 },
      { id: 3, lave: 0 },
      { id: 4, lave: -1 },
    ],
  });
  const rows = rowsOf(page.itemScroller, FuliWeeklyDiscountShopItem_IR);
  // The rows follow the configured order, not that of the reply. Only the goods with 0 left refuse
  // touches; -1 does not.
  expect(rows.map(({ id, touchChildren }) => [id, touchChildren])).toEqual([
    [3, false],
    [1, true],
    [4, true],
  ]);
  // Goods 1 have a limit of 2 and 1 left, so 1 was bought. Goods 4 have no limit.
  expect(texts(rows[1].limitLabel, rows[2].limitLabel)).toEqual(['本周限购1/2', '不限购']);
  tap(rows[1].buyBtn);
  expect(UILayerMgr.ins().getUILayer(Panel_ShopItemBuyUI)?.data).toMatchObject({ id: 1, itemId: 1001, shopId: 29 });
});

test('a super VIP sees the numbers of his channel, others how much is missing', () => {
  // Must precede the page, which reads its contacts when it is made. Two contacts make the second
  // one the last.
  vi.spyOn(FuliSuperVipCfg.ins(), 'getAllIds').mockReturnValue([1, 3]);
  const page = show(new SubFuliSuperVipUI());
  const recharged = (totalRmb: number): void => server.push('RechargeRmbNty', { rechargeInfo: { totalRmb } });
  // 2000 less 1500 leaves the 500 in the text.
  recharged(1500);
  expect(texts(page.targetLabel, page.qqLabel)).toEqual(['再充值500元即可成为超级VIP', '********']);
  recharged(2000);
  expect(page.targetLabel.text).toBe('');
  server.push('SuperVipNty', { superVip: true });
  // Moves to the last contact, so the next button goes, and the number is now shown in place of
  // the asterisks.
  tap(page.nextBtn);
  expect([page.qqLabel.text, ...shown(page.nextBtn, page.contactBtn, page.rechargeBtn)]).toEqual(['800100202', false, true, false]);
  tap(page.contactBtn);
  expect(question().msgLabel.text).toContain('800100202');
});

test('the gold of the first days lights up day by day, until all of it is taken', () => {
  expect([lit(421), FuliMillionGoldMgr.ins().isGetAllGift()]).toEqual([true, false]);
  // The three gifts taken match the three days, so nothing is left to claim today, though later
  // gifts remain.
  server.push('BaiwanyuanbaoNty', { loginDay: 3, gifts: [1, 2, 3] });
  expect(lit(421)).toBe(false);
  server.push('BaiwanyuanbaoNty', { loginDay: 7, gifts: [1, 2, 3, 4, 5] });
  expect([lit(421), FuliMillionGoldMgr.ins().isGetAllGift()]).toEqual([false, true]);
});
