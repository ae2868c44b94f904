/*
 * Plays both dice boards against a test server and a clock that is moved by hand. A typical test
 * pushes a state, opens the panel, taps, answers the request and lets time pass, then looks at the
 * piece, the labels or the number of requests sent. The push with the new state comes before the
 * reply, so these tests also hold the panels to the old picture until the walk is over. The rest
 * ask the managers and `layerRewards` directly.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { question, setMoney, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { HJTXMgr } from './HJTXMgr';
import type { HJTXUI } from './HJTXUI';
import type { HuanjingMonopolyUI } from './HuanjingMonopolyUI';
import { layerRewards } from './layerRewards';
import { MonopolyMgr } from './MonopolyMgr';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel.Panel_HJTXUI]!.prepare!();
});
/**
 * `curLayer` counts the layers passed, so 2 here is shown as layer 3. One free throw is left, and
 * all 16 cells hold the same content.
 */
const layer = (curLayer: number, curSite: number, count = 0): void =>
  server.push('HuanjingtanxianNty', { curSite, curLayer, freeCount: 1, count, cfgIds: Array.from({ length: 16 }, () => 2) });

test('a throw to the end of a layer brings the next one down, and the piece begins there', () => {
  layer(2, 13);
  const board = openPanel<HJTXUI>(Panel.Panel_HJTXUI);
  const last = (board as never as Record<string, { x: number }>).itemComp15!;
  tap(board.diceBtn);
  layer(3, 0);
  server.last('HuanjingtanxianReq').reply({ curSite: 0, curLayer: 3, freeCount: 0, count: 1, point: 6 });
  // The manager is on layer 4 by now, but the label has to wait for the walk.
  expect(board.layerLabel.text).toContain('3');
  // The two times 300 are the steps onto 14 and 15. Shortly after, the layers are on their way
  // down while the piece still waits above cell 15's x.
  Clock.ins().advance(900 + 2 * 300 + 100);
  expect([board.headGrp.x, board.itemsGrp.y > 0]).toEqual([last.x, true]);
  Clock.ins().advance(1300);
  expect([board.headGrp.x, board.headGrp.y, board.itemsGrp.y]).toEqual([board.itemComp0.x, board.itemComp0.y, 0]);
  expect(board.layerLabel.text).toContain('4');
});

test('an impatient finger pays for no throw whose price comes with the end of the free one', () => {
  setMoney(1000);
  layer(2, 3);
  const board = openPanel<HJTXUI>(Panel.Panel_HJTXUI);
  tap(board.diceBtn);
  // Uses up the free throw before the reply, so the next one has a price even while the piece
  // walks.
  server.push('HuanjingtanxianNty', { curSite: 4, curLayer: 2, freeCount: 0, count: 1, cfgIds: Array.from({ length: 16 }, () => 2) });
  server.last('HuanjingtanxianReq').reply({ curSite: 4, curLayer: 2, freeCount: 0, count: 1, point: 1 });
  // Taps once more in the very round in which the price appears; that tap must not send a throw
  // either.
  for (let time = 0; !board.costLabel.visible && time < 5000; time += 100) {
    Clock.ins().step(100);
    tap(board.diceBtn);
  }
  expect([board.costLabel.visible, sent('HuanjingtanxianReq')]).toEqual([true, 1]);
  // After a short rest a tap is meant for the price that is shown, and it pays.
  Clock.ins().advance(300);
  tap(board.diceBtn);
  expect(sent('HuanjingtanxianReq')).toBe(2);
});

test('automatic throwing goes on by itself, and a refusal ends it', () => {
  layer(2, 3);
  const board = openPanel<HJTXUI>(Panel.Panel_HJTXUI);
  const thrown = (): number => sent('HuanjingtanxianReq');
  tap(board.autoDiceBtn);
  tap(question().confirmBtn);
  layer(2, 4, 1);
  server.last('HuanjingtanxianReq').reply({ curSite: 4, curLayer: 2, freeCount: 1, count: 1, point: 1 });
  // Long enough for one step and the pause after it, so the second throw has left without a tap.
  Clock.ins().advance(900 + 300 + 600 + 100);
  expect([thrown(), board.autoDiceBtn.label]).toEqual([2, SN.GS('hjtx_cancel_throw')]);
  server.last('HuanjingtanxianReq').refuse();
  Clock.ins().advance(5000);
  expect([thrown(), board.autoDiceBtn.label]).toEqual([2, SN.GS('hjtx_auto_throw')]);
  // The refusal ends automatic throwing only; the board still takes a throw by hand.
  tap(board.diceBtn);
  expect(thrown()).toBe(3);
});

test('a board that throws by itself rests behind another panel', () => {
  const thrown = (): number => sent('HuanjingtanxianReq');
  layer(2, 3);
  const board = openPanel<HJTXUI>(Panel.Panel_HJTXUI);
  tap(board.autoDiceBtn);
  tap(question().confirmBtn);
  openPanel(Panel.Panel_BagUI);
  layer(2, 4, 1);
  server.last('HuanjingtanxianReq').reply({ curSite: 4, curLayer: 2, freeCount: 1, count: 1, point: 1 });
  // Far longer than the board needs for its next throw when it lies on top, as the test above
  // shows.
  Clock.ins().advance(10_000);
  expect(thrown()).toBe(1);
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_BagUI);
  Clock.ins().advance(1000);
  expect(thrown()).toBe(2);
});

// 8 layers passed mean layer 9 and a stop at 11; 9 passed mean layer 10 and a stop at 21. The
// price is that of the first row whose id is above the number of throws: 9 throws still cost 10,
// 10 cost 20, and 500 lie beyond the last row, whose 30 stays.
test.each([
  [8, 0, 10, 11],
  [9, 9, 10, 21],
  [9, 10, 20, 21],
  [10, 500, 30, 21],
])('with %i layers passed, after %i throws the next costs %i; automatic throwing ends at layer %i', (passed, throws, cost, end) => {
  layer(passed, 0, throws);
  expect([HJTXMgr.ins().getThrowCost(), HJTXMgr.ins().getAutoThrowStopLayer()]).toEqual([cost, end]);
});

test('the huanjing monopoly walks on to the cell that the server names, round the end of the board', () => {
  server.push('HuanjingMonopolyNty', { index: 15, dice: 1 });
  const board = openPanel<HuanjingMonopolyUI>(Panel.Panel_HuanjingMonopolyUI);
  const x = board.headGrp.x;
  tap(board.diceBtn);
  server.push('HuanjingMonopolyNty', { index: 2, dice: 3 });
  server.last('HuanjingMonopolyRollReq').reply();
  // The pushed place alone moves nothing; the piece sets off with the reply.
  expect(board.headGrp.x).toBe(x);
  Clock.ins().advance(900 + 3 * 300 + 200);
  expect(board.headGrp.x).toBe((board as never as Record<string, { x: number }>).rewardComp2!.x);
});

test('rewards that the server puts onto some cells leave the others as they are', () => {
  const put = (index: number, ck: number): void => server.push('HuanjingMonopolyRewardNty', { rewards: [{ index, reward: [{ ck, cv: 2 }] }] });
  put(3, 1001);
  put(4, 1003);
  expect([3, 4, 5].map((index) => MonopolyMgr.ins().getRewardByIndex(index))).toEqual([[1001, 2], [1003, 2], undefined]);
});

// Starts on layer 9 with the goal 11, and the throw leads to layer 11. A goal worked out anew
// there would be 21, and with a free throw left the board would go on.
test('automatic throwing ends at the layer that it was started for', () => {
  layer(8, 14);
  const board = openPanel<HJTXUI>(Panel.Panel_HJTXUI);
  tap(board.autoDiceBtn);
  tap(question().confirmBtn);
  layer(10, 0, 1);
  server.last('HuanjingtanxianReq').reply({ curSite: 0, curLayer: 10, freeCount: 1, count: 1, point: 2 });
  Clock.ins().advance(10_000);
  expect([board.autoDiceBtn.label, sent('HuanjingtanxianReq')]).toEqual([SN.GS('hjtx_auto_throw'), 1]);
});

// Without a free throw the first one costs 10 gold: 9 are one too few, 10 are just enough.
test.each([
  [1, 0, 1],
  [0, 9, 0],
  [0, 10, 1],
])('with %i free throws and %i gold, %i throws are sent', (freeCount, gold, thrown) => {
  server.push('HuanjingtanxianNty', { curSite: 3, curLayer: 2, freeCount, count: 0, cfgIds: [] });
  setMoney(gold);
  tap(openPanel<HJTXUI>(Panel.Panel_HJTXUI).diceBtn);
  expect(sent('HuanjingtanxianReq')).toBe(thrown);
});

// Three layers are passed at first, enough for the second reward but not for the third; the first
// is already taken.
test('layers are rewarded once they are passed, each once', () => {
  layer(3, 0);
  server.push('HuanjingtanxianRewardNty', { rewardIds: [1] });
  expect([1, 2, 3].map(layerRewards.state)).toEqual(['taken', 'ready', 'locked']);
  layer(2, 15);
  expect(layerRewards.state(2)).toBe('locked'); // the third one is still on the way
});
