/*
 * Plays the draw pages against a test server and a clock that is moved by hand. A push sets the
 * state, a tap may send a request, and reply or refuse answers it; animations pass only when the
 * clock is advanced. The helpers push the state first and then open the page, and the tests
 * compare the names of sent messages, the tips and what is visible.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import * as Activity from '../../../ids/activities';
import { Panel_ConfirmUI, Panel_LuckyShiLianChouUI, Panel_TreasureGetRewardUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { WonderfulActivityUI } from '../WonderfulActivityUI';
import { diceLeft } from './diceHunt';
import { LuckyCardMgr } from './LuckyCardMgr';
import type { LuckyShiLianChouUI } from './LuckyShiLianChouUI';
import { luxuryDraws } from './luxuryGift';
import type { SubConsumeTreasureUI } from './SubConsumeTreasureUI';
import type { SubLuckyCardUI } from './SubLuckyCardUI';
import type { SubLuckyDiceUI } from './SubLuckyDiceUI';
import { SubRechargeLuxuryGiftCfg } from './SubRechargeLuxuryGiftCfg';

/**
 * These numbers both open a tab and find its page in the hub's _subLayers.
 */
const Tab_Hunt = 233;
const Tab_Card = 248;
const Tab_Dice = 251;
// Three activities run in every test; the tests of the luxury gift start theirs themselves.
beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  runActivities(Activity.Activity_WonderfulConsumeTreasure, Activity.Activity_WonderfulLuckyCard, Activity.Activity_WonderfulLuckyDice);
});
/**
 * The cast is not checked: a wrong number gives undefined or a page of another type.
 */
const page = <Page>(tabType: number): Page => openPanel<WonderfulActivityUI>(Panel_WonderfulActivityUI, { tabType })._subLayers.get(tabType) as Page;
const prizes = (): unknown => UILayerMgr.ins().getUILayer(Panel_TreasureGetRewardUI);

/** The marker stands on cell 27, and there are dice for so much gold. */
function openHunt(gold = 6000): SubConsumeTreasureUI {
  server.push('CsmTreasureHuntNty', { gold });
  server.push('CsmTreasureHuntIdxNty', { idx: 27 });
  return page(Tab_Hunt);
}

test('dice come with the gold that was spent, ten at once only for those who have ten', () => {
  const hunt = openHunt(4999);
  // Nine dice are enough for the single roll but one short of the roll of ten.
  expect([diceLeft(), hunt.dicingOneBtn.enabled, hunt.dicingTenBtn.enabled]).toEqual([9, true, false]);
  // Nine rolls use up the nine dice, so the next tap brings a tip and sends nothing.
  server.push('CsmTreasureHuntNty', { gold: 4999, times: 9 });
  tap(hunt.dicingOneBtn);
  expect([sentNames(), tips]).toEqual([[], ['剩余次数不足']]);
});

test('the marker walks round the ring cell by cell, whatever the pushes say meanwhile, and then the prizes are listed', () => {
  const hunt = openHunt();
  tap(hunt.dicingOneBtn);
  // The second tap falls while the first request is open and must not send another.
  tap(hunt.dicingOneBtn);
  expect(sentNames()).toEqual(['CsmTreasureHuntRollReq']);
  // The push already names the end of the walk, (27 + 5) % 30 = 2, before the reply comes. The
  // marker must still set out from 27 and not jump.
  server.push('CsmTreasureHuntIdxNty', { idx: 2 });
  server.last('CsmTreasureHuntRollReq').reply({ steps: [5], itemList: [{ itemId: 1001, count: 1 }] });
  Clock.ins().advance(2000);
  // Sampled every 200 ms, the marker is one cell further each time; the ring has 30 cells, so 29
  // is followed by 0. The lock is off at the last cell, before the prizes appear.
  const seen = Array.from({ length: 5 }, () => (Clock.ins().advance(200), hunt.selRewardIdx));
  expect([seen, hunt.treasureLock, prizes()]).toEqual([[28, 29, 0, 1, 2], false, undefined]);
  Clock.ins().advance(520);
  expect(prizes()).toBeDefined();
});

test('who leaves the page while the marker walks sees the prizes without the rest of its way', () => {
  const hunt = openHunt();
  tap(hunt.dicingOneBtn);
  server.last('CsmTreasureHuntRollReq').reply({ steps: [5], itemList: [{ itemId: 1001, count: 1 }] });
  Clock.ins().advance(100);
  // Leaving 100 ms after the reply cuts the walk short: lock and prizes are settled 540 ms later,
  // where the full way takes about three seconds.
  hunt.onSubTabOut();
  Clock.ins().advance(540);
  expect([hunt.treasureLock, prizes() !== undefined]).toEqual([false, true]);
});

test('ten dice let the marker jump; a refused roll and one of no step leave the board usable', () => {
  const hunt = openHunt();
  tap(hunt.dicingTenBtn);
  // A refusal has to take the lock off, or the next tap would send nothing.
  server.last('CsmTreasureHuntRollReq').refuse();
  expect(hunt.treasureLock).toBe(false);
  tap(hunt.dicingTenBtn);
  // The steps add up to 35, one full round and 5 cells, so the marker ends at 62 % 30 = 2.
  server.last('CsmTreasureHuntRollReq').reply({ steps: [6, 6, 6, 6, 5, 1, 1, 1, 1, 2], itemList: [] });
  Clock.ins().advance(2020);
  expect([hunt.selRewardIdx, hunt.treasureLock]).toEqual([(27 + 35) % 30, false]);
  tap(hunt.dicingOneBtn);
  // A roll of 0 has no last step that could end the walk, yet the lock must come off.
  server.last('CsmTreasureHuntRollReq').reply({ steps: [0], itemList: [] });
  Clock.ins().advance(2020);
  expect(hunt.treasureLock).toBe(false);
});

/**
 * The tests call this again to change the state but go on using the page from the first call, so
 * opening the hub once more has to keep that page.
 */
function openDice(diceType: number, haveChangedCount = 0): SubLuckyDiceUI {
  server.push('LuckDiceNty', { availableCnt: 2, haveChangedCount, numList: [1, 2, 3, 4, 6], diceType });
  return page(Tab_Dice);
}
test('a poor throw is changed without a question, another one only after it, and nothing is sent without a price or the gold', () => {
  setMoney(1000);
  const dice = openDice(4);
  tap(dice.diceCompList[0].changeBtn);
  expect(sentNames()).toEqual(['LuckDiceChangeReq']);
  server.last('LuckDiceChangeReq').refuse();
  openDice(3, 3);
  Clock.ins().advance(300); // to read the new price
  tap(dice.diceCompList[0].changeBtn);
  // For type 3 the tap raises a question first; the one message counted is still that of the first
  // change.
  expect(sentNames()).toHaveLength(1);
  tap(question().confirmBtn);
  // The message counts dice from 1, the list on the page from 0.
  expect(server.last('LuckDiceChangeReq').message).toMatchObject({ index: 1 });
  server.last('LuckDiceChangeReq').refuse();
  // After 99 changes there is no price for the next one, so the tap sends nothing.
  openDice(4, 99);
  tap(dice.diceCompList[0].changeBtn);
  // Type 4 asks no question, so here it is the lack of gold alone that stops the request.
  setMoney(10);
  openDice(4);
  tap(dice.diceCompList[0].changeBtn);
  expect(sentNames()).toHaveLength(2);
});

test('gold buys the best throw, which is celebrated before the price of a change shows again, and its reward ends it', () => {
  setMoney(1000);
  const dice = openDice(3);
  tap(dice.oneKeyBtn);
  tap(question().confirmBtn);
  // The throw comes with the push and the reply is empty, so the push must arrive first.
  server.push('LuckDiceNty', { availableCnt: 0, numList: [6, 6, 6, 6, 6], diceType: 1 });
  server.last('LuckDiceOncePerReq').reply();
  tap(dice.drawBtn);
  expect(UILayerMgr.ins().hasUILayer(Panel_ConfirmUI)).toBe(false); // the dice still roll
  Clock.ins().advance(820);
  // The celebration takes the place of the price, and about a second later they change back.
  expect(shown(dice.typeMcGrp, dice.changeCostLabel)).toEqual([true, false]);
  Clock.ins().advance(1020);
  expect(shown(dice.typeMcGrp, dice.changeCostLabel)).toEqual([false, true]);
  tap(dice.oneKeyBtn);
  tap(dice.diceCompList[0].changeBtn);
  // Both taps are answered by the same tip, since five sixes cannot be improved.
  expect([sentNames(), tips]).toEqual([['LuckDiceOncePerReq'], Array(2).fill('当前已是最佳结果：五星连珠')]);
  tap(dice.drawBtn);
  tap(question().confirmBtn);
  // A push without numList means that no throw is on the table, which brings the start button
  // back. With availableCnt 0 a tap on it sends nothing.
  server.push('LuckDiceNty', { availableCnt: 0 });
  server.last('LuckDiceRewardReq').reply({ itemList: [{ itemId: 1008, count: 1 }] });
  expect([shown(dice.startBtn, dice.detailGrp), prizes()]).toEqual([[true, false], expect.anything()]);
  tap(dice.startBtn);
  expect(sentNames()).toHaveLength(2);
});

test('a card turns over once the server has told what it hides, and one at a time', () => {
  server.push('WonderfulLuckyDrawNty', { info: { totalTimes: 2 } });
  const cards = page<SubLuckyCardUI>(Tab_Card);
  tap(cards.backImgList[0]);
  tap(cards.backImgList[0]);
  expect(sentNames()).toEqual(['WonderfulLuckyDrawReq']);
  server.push('WonderfulLuckyDrawNty', { info: { totalTimes: 2, alreadyTimes: 2, reward: [{ ck: 1, cv: 3 }] } });
  // The push tells what the card hides, but it stays face down until the reply; the turn is over
  // 300 ms later. Card 2 is still unknown, hence -1.
  expect(cards.backImgList[0].visible).toBe(true);
  server.last('WonderfulLuckyDrawReq').reply();
  Clock.ins().advance(300);
  expect([cards.backImgList[0].visible, cards.cardCompList[0].visible, LuckyCardMgr.ins().getId(2)]).toEqual([false, true, -1]);
  tap(cards.backImgList[1]);
  expect([sentNames(), tips]).toEqual([['WonderfulLuckyDrawReq'], [expect.anything()]]); // both draws are used
});

test('ten lucky boxes at once have a price of their own', () => {
  const boxes = openPanel<LuckyShiLianChouUI>(Panel_LuckyShiLianChouUI);
  // One short of the 450 that ten boxes cost.
  setMoney(449);
  tap(boxes.tenBtn);
  expect(sentNames()).toEqual([]);
  setMoney(450);
  tap(boxes.tenBtn);
  expect(server.last('TreasureAwardReq').message).toMatchObject({ param2: 10 });
});

test('draws of the luxury gift are used up', () => {
  const activityId = Activity.Activity_WonderfulRechargeLuxuryGift;
  runActivities(activityId);
  server.push('TreasureNty', { infos: [{ activityId, count: 2, extraParam: 30 }] });
  // The 30 yuan have earned 3 draws and 2 are made, so 1 is left.
  expect(luxuryDraws(activityId)).toBe(1);
});

// A goal counts from its exact sum: 5 yuan earn nothing, 6 earn the first draw. Past the last goal
// the next sum is 0.
test.each([
  [5, 0, 6],
  [6, 1, 30],
  [97, 6, 128],
  [9999, 20, 0],
])('%i yuan have earned %i draws, the next ones come with %i', (rmb, draws, next) => {
  runActivities(Activity.Activity_FestivalRechargeLuxuryGift); // whose twin does not run
  const cfg = SubRechargeLuxuryGiftCfg.ins();
  expect([cfg.getCurTreasureCount(1, rmb), cfg.getNextRechargeRMB(1, rmb)]).toEqual([draws, next]);
});
