/*
 * Plays the equipment panel as a user would: buttons are tapped, the clock is moved by hand, and
 * the labels, tips, opened panels and sent requests are compared. A tap first lets slots rise on
 * the screen one after another, and a single request for the whole run follows. Several tests stop
 * the clock in the middle of that run, because taps, a late answer or closing the panel at that
 * moment are the delicate cases.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Coin, AttrType_Hp } from '../../ids/attrTypes';
import { Panel_CoinNotEnough, Panel_EquipUI, Panel_ItemSource } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { emptyServerState } from '../../platform/single';
import type { EquipUI } from './EquipUI';

/**
 * Slot numbers start at 1, while equipCompList and selEquipIdx start at 0; slot 7 is index 6.
 */
const SLOTS = Array.from({ length: 10 }, (_, i) => i + 1);
/** Every slot costs its own number, up to level 50. */
function costs(kind: string): void {
  // Levels 0 to 50 give 51 rows for each slot. Slot 7 at level 3, for instance, is row 70003 with
  // cost 7 and 3 life.
  const rows = SLOTS.flatMap((slot) => [...Array(51).keys()].map((lv) => [slot * 10000 + lv, { cost: slot, attr_type: AttrType_Hp, attr_val1: lv }]));
  IntfcProxy.getCnfMgr().registerTables({ [`equipment_${kind}`]: Object.fromEntries(rows) });
}
/** In every kind. */
function levels(lv: (slot: number) => number, masterLv = 0): void {
  const growth = { lvs: SLOTS.map((slot) => ({ ck: slot, cv: lv(slot) })), masterLv };
  // One object serves the four kinds, so a test sees the same levels on whichever tab it opens.
  server.push('EquipmentInfoNty', { qianghua: growth, jinglian: growth, duanlian: growth, gem: growth });
}
/**
 * Coin is an attribute of the role; without the second argument the role has none.
 */
const role = (lv: number, coin = 0): void => server.push('RoleInfoNty', { lv, career: 1, attrs: [{ ck: AttrType_Coin, cv: coin }] });
/**
 * The same count is returned for every item id, so a test need not know which item a tab uses.
 */
const hold = (count: number): void => void vi.spyOn(BagMgr.ins(), 'getItemCountByItemId').mockReturnValue(count);
const open = (tabType: number): EquipUI => openPanel(Panel_EquipUI, { tabType });

beforeEach(() => void enterTestScene());

test('a run of slots rises on the screen, and one request raises them', () => {
  costs('qianghua');
  // Exactly enough for slots 7, 8 and 9. Slot 10 would cost 10 more, so the run has three slots.
  role(60, 7 + 8 + 9);
  levels((slot) => (slot < 7 ? 3 : 2));
  const panel = open(11);
  expect(panel.selEquipIdx).toBe(6); // the first of the lowest
  panel.upQianghuaBtn.emit(Ev_Tap);
  Clock.ins().advance(250);
  // After 250 ms two slots have risen and the third has not had its turn.
  expect([panel.equipCompList[6], panel.equipCompList[7], panel.equipCompList[8]].map(({ lvLabel }) => lvLabel.text)).toEqual(['+3', '+3', '+2']);
  panel.upQianghuaBtn.emit(Ev_Tap);
  panel.gemBtn.emit(Ev_Tap);
  // During the run a second tap starts nothing and the tab cannot be changed. Nothing has been
  // sent yet either.
  expect([server.sent.length, panel.tabType]).toEqual([0, 11]);
  Clock.ins().advance(1000);
  expect(server.sent.map(({ message }) => message.typelist)).toEqual([[7, 8, 9]]);
  server.last('EquipUpgradeQianghuaReq').refuse();
  // The raised levels were shown ahead of the server's word. A refusal takes them back and selects
  // the first slot of the run again.
  expect([panel.equipCompList[6].lvLabel.text, panel.selEquipIdx]).toEqual(['+2', 6]);
});

test('the next run waits for the answer to the last one, which does not disturb a run of another tab', () => {
  for (const kind of ['qianghua', 'jinglian']) costs(kind);
  role(60, 999);
  hold(999);
  const panel = open(11);
  // The second tap comes after the first run has ended on the screen, but its request is still
  // unanswered, so no second one goes out.
  for (let taps = 0; taps < 2; taps++) {
    panel.upQianghuaBtn.emit(Ev_Tap);
    Clock.ins().advance(2000);
  }
  expect(server.sent).toHaveLength(1);
  panel.jinglianBtn.emit(Ev_Tap);
  panel.upJinglianBtn.emit(Ev_Tap);
  Clock.ins().advance(300);
  // This answer belongs to the tab that was left. The run on the present tab keeps its place at
  // index 2 instead of starting over.
  server.last('EquipUpgradeQianghuaReq').reply();
  expect(panel.selEquipIdx).toBe(2);
});

test.each([
  ['are asked for once', () => {}, [10]],
  ['are not asked for in the name of the next role', emptyServerState, []],
])('slots that rise while the panel closes %s', (_what, before, asked) => {
  costs('qianghua');
  // Ten slots cost 1 + 2 + … + 10 = 55 coins, so 99 pay for the full run.
  role(60, 99);
  const panel = open(11);
  panel.upQianghuaBtn.emit(Ev_Tap);
  Clock.ins().advance(150);
  // In the second case the server state is emptied before the panel closes, and the slots that had
  // begun to rise must not be asked for afterwards. In the first case closing sends the whole run
  // of ten at once.
  before();
  panel.close();
  Clock.ins().advance(3000);
  expect(server.sent.map(({ message }) => message.typelist.length)).toEqual(asked);
});

test.each([
  ['the role’s level is reached', 11, 20, 20, ['强化等级不能超过角色等级'], 0],
  ['the highest level is reached', 12, 60, 50, ['精炼已达最高等级'], 0],
  ['coin is short', 11, 60, 0, [], Panel_CoinNotEnough],
  ['items are short', 13, 60, 0, [], Panel_ItemSource],
])('no slot rises when %s', (_what, tabType, roleLv, lv, said, opened) => {
  ['qianghua', 'jinglian', 'duanlian'].forEach(costs);
  role(roleLv);
  // Coin and items are at 0 in the level cases too, yet just the level tip appears there: the
  // level is checked before the cost.
  hold(0);
  levels(() => lv);
  const panel = open(tabType);
  // The tap goes to this button on tabs 12 and 13 as well, and the result still follows the tab
  // that is open.
  panel.upQianghuaBtn.emit(Ev_Tap);
  Clock.ins().advance(2000);
  expect([tips, server.sent, isOpen(opened)]).toEqual([said, [], !!opened]);
});

test('the review version has no way to the item sources', () => {
  vi.spyOn(PlatformUtil, 'isShenhe').mockReturnValue(true);
  costs('gem');
  role(60);
  hold(0);
  const panel = open(14);
  panel.upGemBtn.emit(Ev_Tap);
  // With isShenhe true the link is hidden, and the tap answers with a plain tip where a panel
  // would otherwise open.
  expect([panel.sourceLabel.visible, tips, isOpen(Panel_ItemSource)]).toEqual([false, ['道具不足'], false]);
});

test.each([
  [0, 0],
  [40, 1],
  [41, 2],
])('at gem level %i the slot shows %i gems that are set', (lv, count) => {
  costs('gem');
  role(60);
  levels(() => lv);
  // A gem that is set shows its value with a plus sign. The second one appears at level 41, not at
  // 40.
  expect(open(14).gemAttrCompList.filter(({ valLabel }) => valLabel.text.startsWith('+')).length).toBe(count);
});

test.each([
  [0, '(9/10)', false],
  [1, '(9/20)', true],
  [2, '(9/20)', true],
])('master level %i of 2 shows what comes next', (masterLv, progress, shown) => {
  IntfcProxy.getCnfMgr().registerTables({ equipment_qianghua_master: { 1: {}, 2: {} } });
  costs('qianghua');
  // With all slots at 9 the progress starts with 9. The goal is 10 for the first master level and
  // 20 for the second, and at the top it stays at 20.
  levels(() => 9, masterLv);
  const { masterComp, hideDotCheck } = open(11);
  expect([masterComp.progressLabel.text, masterComp.lvGrp.visible, hideDotCheck.visible]).toEqual([progress, shown, true]);
});
