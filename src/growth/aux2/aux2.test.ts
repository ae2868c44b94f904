/*
 * Drives the companion managers and their panels from the outside: state comes in as server
 * pushes, player actions as taps or requests, and results are read back from managers, labels and
 * the messages sent. `own` and `upgrade` wrap the exchanges that several tests need, and a small
 * pet table registered before each test keeps the sums easy to do by hand. Tests that open a panel
 * enter the test scene first.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { samples } from '../../../testing/samples';
import { hold, server } from '../../../testing/server';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Aux from '../../ids/auxTypes';
import { LocalMsg_AUX2_BattleChange } from '../../ids/localMessages';
import { NetMsg_AUX2_Upgrade } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import type { Untyped } from '../../platform/untyped';
import type { Aux2BaseMgr } from './Aux2BaseMgr';
import type { Instance } from './Aux2Line';
import { Aux2Mgr } from './Aux2Mgr';
import type { Aux2PillUI } from './Aux2PillUI';
import { Aux2Util } from './Aux2Util';
import { DISPLAY_PAUSE } from './values';
import type { LineupPopup } from './LineupPopup';

const own = (auxType: number, typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType, info: { typeId, lv: 1, ...info } });
const pets = (): Aux2BaseMgr => Aux2Mgr.ins().getMgr(Aux.AuxType_pet);
const FOX = 1;

/** A bare fox has 1000 life; level n adds 100 x n, takes 25 exp, and gives n for each 10 of them. */
beforeEach(() => {
  const level = (n: number): object => ({ exp: 25, hp: 100 * n, per_hp: n });
  IntfcProxy.getCnfMgr().registerTables({ pet: { [FOX]: { name: '灵狐', hp: 1000 } }, pet_upgrade: { 1: level(1), 2: level(2), 3: level(3) } });
});

// At level 2 with 19 exp: 1000 bare, 100 + 200 for the levels, two steps of 1 for the finished
// level 1 and one step of 2 for the present exp, 1304 in all. The preview stands at level 3: level
// 2 is finished too, with two steps of 2, and the 19 exp give one step of 3, so 1609.
test.each<[string, boolean[], number]>([
  ['base, levels and steps of exp', [], 1000 + 100 + 200 + 2 * 1 + 1 * 2],
  ['a preview counts the exp at the next level', [true], 1000 + 100 + 200 + 300 + 2 * 1 + 2 * 2 + 1 * 3],
  ['levels alone', [false, true], 1300],
  ['without the base', [false, true, true], 300],
])('what the levels of a companion give: %s', (_what, flags, hp) => {
  expect(pets().getUpHp(FOX, ...flags)).toBe(0);
  own(Aux.AuxType_pet, FOX, { lv: 2, exp: 19 });
  expect(pets().getUpHp(FOX, ...flags)).toBe(hp);
});

test('the capacity of a companion follows its level, and shows what activation would bring', () => {
  const bare = pets().getFc(FOX);
  own(Aux.AuxType_pet, FOX);
  const first = pets().getFc(FOX);
  own(Aux.AuxType_pet, FOX, { lv: 3 });
  expect([bare > 0, first > bare, pets().getFc(FOX) > first]).toEqual([true, true, true]);
  // This takes the fox back to level 1. The capacity must equal the first one exactly, so nothing
  // worked out at level 3 may linger.
  server.push('Aux2InfoNty', { lines: [{ auxType: Aux.AuxType_pet, instances: [{ typeId: FOX, lv: 1 }] }] });
  expect(pets().getFc(FOX)).toBe(first);
});

/**
 * `own(auxType, 1)` has to come first, as the reply is about companion 1. Its `lv` and `exp` are
 * neutral: which fields they land in depends on `auxType` and `type`.
 */
const upgrade = (auxType: number, type: number, more: object = {}): void => {
  NetMsgHdlr.ins().requestMsg(NetMsg_AUX2_Upgrade, { auxType, typeId: 1, costType: 1, type });
  server.last('Aux2UpgradeReq').reply({ auxType, typeId: 1, type, lv: 7, exp: 30, extraExp: 5, rate: 1, ...more });
};
// The same `type` differs by line: 5 raises the level of a pet but the star of a xingjun. A
// faxiang keeps its level in `skillUpStar` and its star in `lv`. Fields that must stay as they
// were are listed too, because `toMatchObject` ignores what is not named.
test.each<[string, number, number, Partial<Instance>]>([
  ['a pet has only levels', Aux.AuxType_pet, 5, { lv: 7, exp: 30, extraExp: 5 }],
  ['level', Aux.AuxType_tianxian, 4, { lv: 7, exp: 30, extraExp: 5 }],
  ['star', Aux.AuxType_xingjun, 5, { lv: 1, star: 7, starExp: 30 }],
  ['stage', Aux.AuxType_yijieshenmo, 6, { lv: 1, stage: 7, stageExp: 30 }],
  ['the level of a faxiang', Aux.AuxType_faxiang, 1, { lv: 1, exp: 0, skillUpStar: 7 }],
  ['the star of a faxiang', Aux.AuxType_faxiang, 2, { lv: 7, exp: 30, extraExp: 0 }],
  ['nothing', Aux.AuxType_faxiang, 4, { lv: 1, exp: 0, stage: 0 }],
])('an upgrade raises %s', (_what, auxType, type, after) => {
  own(auxType, 1);
  upgrade(auxType, type);
  expect(Aux2Mgr.ins().getMgr(auxType).getInstInfo(1)).toMatchObject(after);
});
test('an upgrade that failed changes nothing; one that strikes says so', () => {
  own(Aux.AuxType_pet, FOX, { lv: 4 });
  // The reply carries level 0 and a rate of 2, yet with a `retcode` of 3 neither may have an
  // effect: the level stays 4 and no tip appears.
  upgrade(Aux.AuxType_pet, 0, { retcode: 3, lv: 0, exp: 0, rate: 2 });
  expect([pets().getLv(FOX), tips]).toEqual([4, []]);
  upgrade(Aux.AuxType_pet, 0, { rate: 2 });
  expect([pets().getLv(FOX), tips]).toEqual([7, ['暴击！2倍经验，+20']]);
});

// Places count from 0, and the array is changed in place. Whoever stood at the target drops out
// and does not get the place that 7 leaves: [7, 5, 8] becomes [0, 5, 7], not [8, 5, 7]. A short
// list is filled up with 0.
test.each<[string, number[], number[]]>([
  ['into a free place', [0, 5, 0], [0, 5, 7]],
  ['into that of another one', [0, 5, 8], [0, 5, 7]],
  ['from one place to another', [7, 5, 8], [0, 5, 7]],
  ['beyond the places so far', [7], [0, 0, 7]],
])('a companion comes %s of the line-up', (_how, battles, after) => {
  Aux2Util.battle(battles, 7, 2);
  expect(battles).toEqual(after);
});
test('only places that fight count as free; who stands by is no fighter', () => {
  for (const id of [1, 2, 3]) own(Aux.AuxType_pet, id);
  // The two zeros are places for standing by, so `hasEmptyBattlePos` is false while the first
  // place is taken; companion 3 is in no place and gets -1.
  server.push('Aux2BriefInfoNty', { auxType: Aux.AuxType_pet, battles: [1, 2, 0, 0] });
  expect([1, 2, 3].map((id) => pets().getBattleState(id))).toEqual([3, 2, 1]);
  expect([pets().hasEmptyBattlePos(), pets().getBattleId1st(), pets().getBattlePos(3)]).toEqual([false, 1, -1]);
});

test('nobody stands on a place that the server marks with -1', () => {
  // The -1 is read as 0, and 2 keeps its second position instead of moving up.
  server.push('Aux2BriefInfoNty', { auxType: Aux.AuxType_pet, battles: [-1, 2] });
  expect([pets().getBattleId1st(), pets().getBattleIds()]).toEqual([0, [0, 2]]);
});

// Companion 1 holds the first place. `battleBtn` puts 2 there, so 1 is displaced; `prepare2Btn`
// puts 2 at index 2, which was free, so nobody is.
test.each<[string, keyof LineupPopup, number[], number[]]>([
  ['an occupied place', 'battleBtn', [2, 0, 0, 0], [1]],
  ['a free place', 'prepare2Btn', [1, 0, 2, 0], []],
])('who gives up %s is told when the panel has gone', (_which, button, battles, displaced) => {
  enterTestScene();
  own(Aux.AuxType_tianxian, 1);
  const heard: number[] = [];
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_AUX2_BattleChange, ({ typeId }) => heard.push(typeId));
  const panel = openPanel<LineupPopup>(Panel.Panel_TianxianBattleUI, { auxType: Aux.AuxType_tianxian, typeId: 2, battles: [1, 0, 0, 0] });
  (panel[button] as LineupPopup['battleBtn']).emit(Ev_Tap);
  const request = server.last('Aux2ChangeBattleStateReq');
  request.reply();
  expect([panel.closed, request.message.battles, heard]).toEqual([true, battles, displaced]);
});

test('only spare items of an owned companion can be broken down', () => {
  const guanghan = 3;
  const itemId = 10713;
  const mgr = Aux2Mgr.ins().getMgr(Aux.AuxType_tianxian);
  hold(itemId, 1);
  const before = mgr.hasCanDecomposeAux2();
  own(Aux.AuxType_tianxian, guanghan);
  const spare = mgr.hasCanDecomposeAux2();
  hold(itemId, 0);
  expect([before, spare, mgr.hasCanDecomposeAux2()]).toEqual([false, true, false]);
});

test('a companion can be shown to others again after a while', () => {
  const mgr = Aux2Mgr.ins().getMgr(Aux.AuxType_tianxian);
  const first = mgr.isCanShow();
  mgr.onDisplayed();
  const soon = mgr.isCanShow();
  // Advancing by exactly the pause is enough, so the end of the wait is inclusive.
  Clock.ins().advance(DISPLAY_PAUSE);
  expect([first, soon, mgr.isCanShow()]).toEqual([true, false, true]);
});

test('both kinds of pills count, each with its own number', () => {
  const auxType = Aux.AuxType_tianxian;
  // The total takes both kinds, 2 x 10 + 1 x 300 = 320, while the used number belongs to the
  // chosen kind, 1 after the tap on `pillBtn2`.
  IntfcProxy.getCnfMgr().registerTables({ tianxianpill: { 1: { hp: 10 }, 2: { hp: 300 } } });
  server.push('Aux2UsePillNty', { auxType, pillCount: 2, pillCount2: 1 });
  enterTestScene();
  const panel = openPanel<Aux2PillUI>(Panel.Panel_Aux2PillUI, { auxType });
  panel.pillBtn2.emit(Ev_Tap);
  expect([panel.usedLabel.text, panel.hpLabel.text]).toEqual(['1', '+320']);
});

test('pills are taken once, however often the player taps', () => {
  const pill = Aux2Mgr.ins().getMgr(Aux.AuxType_tianxian).getPillItemId();
  hold(pill, 9);
  enterTestScene();
  const panel = openPanel<Aux2PillUI>(Panel.Panel_Aux2PillUI, { auxType: Aux.AuxType_tianxian });
  // One tap on `addBtn` makes the count 2. The second tap on `useBtn` comes before the reply and
  // must send nothing, so exactly one message is on record.
  for (const button of [panel.addBtn, panel.useBtn, panel.useBtn]) button.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toEqual([expect.objectContaining({ itemId: pill, count: 2 })]);
  server.last('Aux2UsePillReq').reply();
  server.push('Aux2UsePillNty', { auxType: Aux.AuxType_tianxian, pillCount: 2 });
  expect(panel.usedLabel.text).toBe('2');
});

test.each<[what: string, panel: number, tabType: number, auxType: number, typeId: number, top: Partial<Instance>, price: string, button: string]>([
  ['level of a xiantong', Panel.Panel_XiantongUI, 357, Aux.AuxType_xiantong, 1, { lv: 10 }, 'upgradeCostLabel', 'upgradeBtn'],
  ['star of a faxiang', Panel.Panel_FaxiangUI, 501, Aux.AuxType_faxiang, 2401, { lv: 5 }, 'starCostLabel', 'upstarBtn'],
  ['stage of a faxiang', Panel.Panel_FaxiangUI, 502, Aux.AuxType_faxiang, 2401, { stage: 5 }, 'stageCostLabel', 'upstageBtn'],
  ['star of a tianxian', Panel.Panel_TianxianUI, 529, Aux.AuxType_tianxian, 1, { star: 6 }, 'starCostLabel', 'upStarBtn'],
  ['stage of a tianxian', Panel.Panel_TianxianUI, 530, Aux.AuxType_tianxian, 1, { stage: 5 }, 'stageCostLabel', 'upStageBtn'],
  ['star of a xingjun', Panel.Panel_XingjunUI, 513, Aux.AuxType_xingjun, 8001, { star: 6 }, 'upStarCostLabel', 'upStarBtn'],
  ['shenbing of a xingjun', Panel.Panel_XingjunUI, 515, Aux.AuxType_xingjun, 8001, { ziZhiPromoteCnt: 5 }, 'sbMakeCostLabel', 'sbMakeBtn'],
  ['star of a shenmo', Panel.Panel_YJSMUI, 641, Aux.AuxType_yijieshenmo, 1, { star: 5 }, 'breakCostLabel', 'breakBtn'],
])('at its top the %s has no price, and its button looks disabled', (_what, id, tabType, auxType, typeId, top, price, button) => {
  samples[id].prepare?.();
  enterTestScene();
  const panel = openPanel<Untyped>(id, { tabType });
  const look = (): unknown[] => [panel[price].visible, panel[button].currentState];
  const below = look();
  // Pushed while the panel is open, which therefore has to redraw by itself. The look before is
  // compared as well, so that a button disabled from the start would not pass.
  own(auxType, typeId, top);
  expect([below, look()]).toEqual([
    [true, 'up'],
    [false, 'disabled'],
  ]);
});
