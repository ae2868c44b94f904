/*
 * Drives the board panel and its two shops against the test server: pushes set up the state, taps
 * act on the panels, and the requests that go out are counted, answered or refused. Before each
 * test the scene is entered anew, the sample for the panel is prepared and the board is opened, so
 * `board` belongs to the running test. Position numbers follow the board, five cells to a line and
 * counted from 1.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Dot_DGTBUI_reward } from '../../../dot/rules/dgtb';
import { BagType_Main } from '../../../common/item/itemTypes';
import * as Panel from '../../../ids/panels';
import { Ev_ItemTap } from '../../../platform/events';
import type { List } from '../../../platform/ui/controls';
import { DGTBMgr } from './DGTBMgr';
import type { DGTBPowerBuyUI } from './DGTBPowerBuyUI';
import type { DGTBShopUI } from './DGTBShopUI';
import type { DGTBUI } from './DGTBUI';

const SHOVEL = 24_701;
let board: DGTBUI;
const hold = (count: number): void => server.push('BagInfoNty', { bagType: BagType_Main, items: [{ id: 1, itemId: SHOVEL, count }] });
/**
 * Positions count from 1 but list items from 0, so position 8 taps item 7.
 */
const step = (position: number): void => board.cellScroller.viewport!.emit(Ev_ItemTap, position - 1);
/**
 * Layer 5 unless `more` names another, since its fields are spread last and win.
 */
const layer = (positionId: number, more: object = {}): void => server.push('UndergroundTreasureMapNty', { layer: 5, positionId, ...more });
const figure = (): { x: number; y: number } => board.playerGrp.children[0]!;
/**
 * A running total within a test: a later expectation includes the requests of earlier steps.
 */
const count = (name: string): number => sentNames().filter((sent) => sent === name).length;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel.Panel_DGTBUI]!.prepare!();
  board = openPanel<DGTBUI>(Panel.Panel_DGTBUI);
});

// Cells lie 83 apart. From 8, one line down is 13 and one up is 3, which move the figure in y; 7
// and 9 lie beside it and move it in x.
test.each([
  [8, 13, 0, 83],
  [8, 3, 0, -83],
  [8, 7, -83, 0],
  [8, 9, 83, 0],
])('from %i the figure steps to %i before the server answers, and back if it refuses', (from, to, dx, dy) => {
  layer(from);
  const { x, y } = figure();
  step(to);
  board.update(0.02);
  expect([figure().x - x, figure().y - y, server.last('UTMobileReq').message]).toMatchObject([dx, dy, { positionId: to }]);
  // The first step has no answer yet, so a second tap must not send another request.
  step(to);
  expect(count('UTMobileReq')).toBe(1);
  // The refusal puts the figure back without a further update and frees the next step, which
  // brings the total to 2.
  server.last('UTMobileReq').refuse(9);
  expect([figure().x, figure().y]).toEqual([x, y]);
  step(to);
  expect(count('UTMobileReq')).toBe(2);
});

test('the next row is not beside the end of this one; the figure stands where the server says, and a box shows what was in it', () => {
  layer(5);
  // 5 ends the first line and 6 begins the second: their numbers differ by one, but their columns
  // are 4 and 0.
  step(6);
  expect(count('UTMobileReq')).toBe(0);
  step(10);
  layer(10);
  board.update(0.02);
  server.last('UTMobileReq').reply({ cfgIds: [{ ck: 1001, cv: 2 }] });
  board.update(0.02);
  expect([figure().x, figure().y, UILayerMgr.ins().hasUILayer(Panel.Panel_DGTBBoxUI)]).toEqual([4 * 83, 83, true]);
});

test('a stone costs shovels, or gold when these are too few; without either nothing is sent', () => {
  const strike = (shovels: number, gold: number): number => {
    hold(shovels);
    setMoney(gold);
    // Cell 9 lies to the right of 8 and holds 1, which is `Find_Stone`.
    layer(8, { cells: [{ ck: 9, cv: 1 }] });
    step(9);
    tap(question().confirmBtn);
    return count('DgtbOpenPositionReq');
  };
  expect(strike(2, 0)).toBe(1);
  server.last('DgtbOpenPositionReq').reply();
  expect(strike(1, 20)).toBe(2);
  server.last('DgtbOpenPositionReq').reply();
  // One shovel with 20 gold was enough, but with 19 nothing goes out and the total stays at 2.
  expect(strike(1, 19)).toBe(2);
});

test('without power the player is led to more of it', () => {
  server.push('UTPersonalInfoNty', { motivePower: 0, products: [], rewardIds: [] });
  step(7);
  tap(question().confirmBtn);
  expect([count('UTMobileReq'), UILayerMgr.ins().hasUILayer(Panel.Panel_DGTBPowerBuyUI)]).toEqual([0, true]);
});

test('the strip ends with the last reward, and its badge goes out with what can be taken', () => {
  const take = (upTo: number): void =>
    server.push('UTPersonalInfoNty', { motivePower: 1, products: [], rewardIds: Array.from({ length: upTo }, (_, i) => i + 1) });
  const strip = (): boolean[] => shown(...board.rewardCompList.slice(0, 4));
  const isLit = (): boolean => new Dot_DGTBUI_reward().checkActive();
  take(8);
  // With 1 to 8 taken, only 9 and 10 are left, so two of the four cells show.
  expect([strip(), board.layerBar.width, board.layerBar.maximum, isLit()]).toEqual([[true, true, false, false], 276, 25, false]);
  layer(8, { layer: 20 });
  expect(isLit()).toBe(true);
  tap(board.rewardCompList[0].iconImg);
  server.last('DgtbRewardDrawReq').reply();
  // The reply alone moves the first untaken reward from 9 to 10, and layer 20 does not reach that
  // one yet.
  expect([DGTBMgr.ins().getMinNotDrawRewardId(), isLit()]).toEqual([10, false]);
  take(10);
  expect([strip(), board.layerBar.width]).toEqual([[false, false, false, false], 0]);
});

test('goods that are sold out come last', () => {
  // 1001 comes with 0 and the other two with 1, so it alone moves to the end while 1002 and 1003
  // keep their order.
  const products = [0, 1, 1].map((cv, i) => ({ ck: 1001 + i, cv }));
  server.push('UTPersonalInfoNty', { motivePower: 1, products, rewardIds: [] });
  const shop = openPanel<DGTBShopUI>(Panel.Panel_DGTBShopUI);
  expect((shop.itemScroller.viewport as List).dp!.source).toEqual([1002, 1003, 1001]);
});

test('power is sold as far as the gold reaches', () => {
  setMoney(23);
  const shop = openPanel<DGTBPowerBuyUI>(Panel.Panel_DGTBPowerBuyUI);
  // Ten more are asked for, but 23 gold reach only to 4, which cost 20.
  tap(shop.add10Btn!);
  expect(shop.costLabel.text).toBe('20');
  tap(shop.buyBtn);
  expect(server.last('UTBuyMotivePowersReq').message).toMatchObject({ count: 4 });
});

// Three monsters open the door in layer 24 but are too few in 25.
test.each([
  [24, 2, false],
  [24, 3, true],
  [25, 3, false],
])('in layer %i, with %i monsters beaten, the door is open: %s', (at, killCount, isOpen) => {
  layer(8, { layer: at, killCount });
  expect(DGTBMgr.ins().isDoorActive()).toBe(isOpen);
});
