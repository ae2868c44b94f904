/*
 * Checks how fights end: which result panel `showResult` opens, what the panels show, and how
 * leaving them leads to the follow-up of the fight type. One mock serves as that follow-up
 * throughout, and its arguments are `param1` and whether the fight counts as won. Time passes only
 * through `scene.update`, in seconds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import type { Scene } from '../../boot/Scene';
import * as Panel from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import type { GainTipsNty } from '../battleRecord';
import { regFights } from '../fightRules';
import { showResult } from '../stage/results';
import type { BattleFailUI } from './BattleFailUI';
import type { RewardResultUI } from './RewardResultUI';

let scene: Scene;
const followUp = vi.fn();
beforeEach(() => {
  scene = enterTestScene();
  // The mock outlives a test, so its calls are dropped to let each test count its own.
  followUp.mockClear();
  regFights({ 5: { followUp } });
});
/**
 * The one entry of `kvs` counts as a reward beside the items, so `notice(2)` makes three.
 */
const notice = (items: number): GainTipsNty =>
  ({ kvs: [{ ck: 61, cv: 300 }], itemlist: Array.from({ length: items }, () => ({ itemId: 1001, count: 2 })) }) as unknown as GainTipsNty;

test('a lost fight is left by itself, once, and is not fought again', () => {
  regFights({ 0: { followUp } });
  const panel = openPanel<BattleFailUI>(Panel.Panel_BattleFailUI);
  scene.update(2.8);
  // The panel stays 5 seconds: after 2.8 there are 2.2 left, shown rounded up as 3.
  expect(panel.exitBtn.label).toMatch(/ \(3\)$/);
  // This brings the sum to 5.01 seconds, just past the end. The tap and the 9 seconds after it
  // must not call the follow-up again.
  scene.update(2.21);
  panel.exitBtn.emit(Ev_Tap);
  scene.update(9);
  expect([panel.closed, followUp.mock.calls]).toEqual([true, [[0, false]]]);
});

test('advice that is still locked closes the result, says why and opens nothing', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(false);
  const panel = openPanel<BattleFailUI>(Panel.Panel_BattleFailUI, { fightType: 5, param1: 3 });
  panel.equipShopBtn.emit(Ev_Tap);
  // The follow-up still runs with the fight's own `param1`, although the tap was meant for another
  // panel.
  expect([panel.closed, UILayerMgr.ins().getUILayerCount(), tips.length, followUp.mock.calls]).toEqual([true, 0, 1, [[3, false]]]);
});

test.each([
  ['ten rewards', 9, 8],
  ['three', 2, 3],
])('of %s the panel shows as many as it has room for', (_what, items, shown) => {
  const panel = openPanel<RewardResultUI>(Panel.Panel_BattleFailRewardUI, { fightType: 5, param1: 1, gainTipsNty: notice(items) });
  const cells = [1, 2, 3, 4, 5, 6, 7, 8].map((n) => panel[`rewardComp${n as 1}`].visible);
  // The list holds every reward, 9 + 1 = 10 in the first case, while the panel has just 8 cells to
  // show them.
  expect([panel.rewardList.length, cells.filter(Boolean).length]).toEqual([items + 1, shown]);
  // Nobody taps here, so the follow-up comes from the panel's own time running out.
  scene.update(6);
  expect(followUp.mock.calls).toEqual([[1, true]]);
});

test.each([
  ['a won stage', { fightType: 1, won: true }, Panel.Panel_BattleWinUI],
  ['a lost one', { fightType: 1, won: false }, Panel.Panel_BattleFailUI],
  ['a lost one that pays', { fightType: 5, won: false, gainTipsNty: notice(1) }, Panel.Panel_BattleFailRewardUI],
  ['the CQZD event', { fightType: 18, won: true }, Panel.Panel_BattleWinCQZDUI],
  ['a wild pet that got away', { fightType: 10002, won: false }, Panel.Panel_CaptureFailUI],
  ['an idle fight', { fightType: 10001, won: true }, 0],
  ['the editor’s preview', { fightType: 0, won: false }, 0],
  ['a fight of others', { fightType: 28, won: false }, 0],
])('%s ends in its own panel', (_what, end, panel) => {
  // Type 28 becomes a fight of others through this rule, which has to be there before the result
  // is shown.
  regFights({ 28: { isReplay: () => true } });
  showResult({ param1: 1, ...end });
  // Every panel that is open gets listed, so a second one beside the right one fails too; 0 in the
  // table stands for no panel.
  expect([...UILayerMgr.ins().classes.keys()].filter((id) => UILayerMgr.ins().hasUILayer(id))).toEqual(panel ? [panel] : []);
});
