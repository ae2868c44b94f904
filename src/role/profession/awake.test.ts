/*
 * Checks awakened equipment and the treasure wheel from outside. A test pushes server messages or
 * registers tables, taps the buttons of an opened panel, and reads back managers, labels and the
 * requests sent. Requests are answered or refused by hand, so a test decides what has happened
 * before the reply arrives.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { playTransferred } from '../../../sample/profession/panels';
import { hold, sent, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { GlobalUtil } from '../../common/GlobalUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { EquipSrc_Awake } from '../equip/slots';
import { RoleMgr } from '../RoleMgr';
import type { AwakeGoldEquipDetailedTipUI } from './AwakeGoldEquipDetailedTipUI';
import { AwakeGoldEquipMgr } from './AwakeGoldEquipMgr';
import { AwakeGoldEquipUtil } from './AwakeGoldEquipUtil';
import type { AwakeGoldEquipTipUI } from './AwakeGoldEquipTipUI';
import type { AwakeTreasureUI } from './AwakeTreasureUI';

const TICKET = 5006;
/**
 * Puts one awakened piece into the bag. The id names the single piece and itemId its kind, so two
 * pieces of kind 5201 still differ.
 */
const create = (id: number, itemId: number): void =>
  server.push('EquipmentCreateNty', { equipments: [{ id, itemId, quality: 8, count: 1, equipSrc: EquipSrc_Awake }] });

// After the name come the kinds in the bag, the id worn in slot 1 (0 for none) and the id
// expected. Ids count from 1 in bag order, so 5201 in the first row is piece 2.
test.each([
  ['the highest level', [5101, 5201], 0, 2],
  ['the first of equals', [5201, 5201], 0, 1],
  ['none above the role', [5101, 5401], 0, 1],
  ['nothing when the best is worn', [5201, 5101], 1, undefined],
  ['nothing for another slot', [5202], 0, undefined],
])('for a slot the bag offers %s', (_what, items, worn, best) => {
  server.push('RoleInfoNty', { lv: 30, career: 101 });
  items.forEach((itemId, i) => create(i + 1, itemId));
  server.push('AwakeGoldEquipNty', { infos: [{ ck: 1, cv: worn }] });
  const mgr = AwakeGoldEquipMgr.ins();
  // The worn value doubles as the expected count: piece 1 fills one slot, and 0 leaves none
  // filled.
  expect([mgr.getCanEquipable(1)?.id, mgr.canEquipable(1), mgr.getAwakeGoldEquipedCount()]).toEqual([best, best !== undefined, worn]);
});

test('awakened pieces wait until the role has changed its profession', () => {
  create(1, 5101);
  // Piece and level stay the same in both rounds, so only the career can make the difference.
  const waits = [1, 101].map((career) => {
    server.push('RoleInfoNty', { lv: 30, career });
    return AwakeGoldEquipUtil.canEquipAny();
  });
  expect(waits).toEqual([false, true]);
});

test('the tip lists what the piece has, each in its place', () => {
  enterTestScene();
  IntfcProxy.getCnfMgr().registerTables({
    fccalcfactor: { 1: { hp: 0.5, atk: 0.5 } },
    equipment_awake: { 7: { name: '觉醒剑', type: 1, lv: 20, attrtype1: 1, attrval1: 3, attrtype3: 2, attrval3: 5 } },
  });
  const tip = openPanel<AwakeGoldEquipTipUI>(Panel.Panel_AwakeGoldEquipTipUI, { itemId: 7 });
  // The row has no second attribute, and its label stays empty instead of the third moving up.
  expect([tip.attr1Label.text, tip.attr2Label.text, tip.attr3Label.text]).toEqual(['生命：3', '', '攻击：5']);
  // Rounding after the addition would give 4.
  expect(tip.fcLabel.text).toBe('3'); // 1.5 and 2.5, each rounded down
});

test('in an exchange the old piece is traded in, also when the new one is put on at once', () => {
  enterTestScene();
  playTransferred();
  const tip = openPanel<AwakeGoldEquipDetailedTipUI>(Panel.Panel_AwakeGoldEquipDetailedTipUI, { itemId: 5101 });
  expect(tip.exchangeBtn.visible).toBe(true);
  tip.exchangeBtn.emit(Ev_Tap);
  const { message, reply } = server.last('ShopBuyingReq');
  expect([message.shopId, message.count]).toEqual([43, 1]);
  // The new piece arrives and is worn before the purchase is answered. The request must still name
  // the old piece, 100, and not 200, which slot 1 holds by then.
  create(200, 5201);
  server.push('AwakeGoldEquipNty', { infos: [{ ck: 1, cv: 200 }] });
  reply();
  expect([server.last('AwakeGodEquipDecomposeReq').message.id, tip.closed]).toEqual([100, true]);
});

test('two taps buy once, and a refused purchase trades nothing in', () => {
  enterTestScene();
  playTransferred();
  const tip = openPanel<AwakeGoldEquipDetailedTipUI>(Panel.Panel_AwakeGoldEquipDetailedTipUI, { itemId: 5101 });
  tip.exchangeBtn.emit(Ev_Tap);
  tip.exchangeBtn.emit(Ev_Tap);
  server.last('ShopBuyingReq').refuse();
  // After the refusal the tip stays open and its button works again, so the player can retry.
  expect([server.sent.length, tip.closed, tip.exchangeBtn.enabled]).toEqual([1, false, true]);
});

// The flags stand for one draw by gold, one by ticket, ten by gold and ten by ticket. Each size
// chooses its payment alone: 9 tickets pay for one draw but not for ten.
test.each([
  [0, [true, false, true, false]],
  [9, [false, true, true, false]],
  [10, [false, true, false, true]],
])('with %i tickets the draws are paid with them or with gold', (tickets, shown) => {
  enterTestScene();
  hold(TICKET, tickets);
  const wheel = openPanel<AwakeTreasureUI>(Panel.Panel_AwakeTreasureUI);
  const { goldOneBtn, ticketOneBtn, goldTenBtn, ticketTenBtn } = wheel;
  expect([goldOneBtn, ticketOneBtn, goldTenBtn, ticketTenBtn].map(({ visible }) => visible)).toEqual(shown);
});

test('who has tickets needs no gold, who has neither is told', () => {
  enterTestScene();
  const wheel = openPanel<AwakeTreasureUI>(Panel.Panel_AwakeTreasureUI);
  wheel.goldTenBtn.emit(Ev_Tap);
  wheel.goldbindBtn.emit(Ev_Tap);
  // Missing gold opens a confirmation and missing bound gold gives a tip. Neither may leave the
  // wheel locked.
  expect([UILayerMgr.ins().hasUILayer(Panel.Panel_ConfirmUI), tips, wheel.treasureLock]).toEqual([true, ['绑定元宝不足'], false]);
  hold(TICKET, 10);
  wheel.ticketTenBtn.emit(Ev_Tap);
  expect(server.last('TreasureAwardReq').message).toMatchObject({ activityId: 2011, param1: 1, param2: 10 });
  // A refusal has to release the lock as well.
  server.last('TreasureAwardReq').refuse();
  expect(wheel.treasureLock).toBe(false);
});

test('a draw whose price no row tells is not sold', () => {
  enterTestScene();
  // Plenty of both kinds of gold, so that only the missing price can hold the draws back.
  RoleMgr.ins().setAttrs([
    { ck: AttrType_Gold, cv: 10_000 },
    { ck: AttrType_GoldBind, cv: 10_000 },
  ]);
  // Set before the panel opens, so the prices it looks up through getValue are 0 from the start.
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockReturnValue(0);
  const { goldOneBtn, goldTenBtn, goldbindBtn } = openPanel<AwakeTreasureUI>(Panel.Panel_AwakeTreasureUI);
  const asked = server.sent.length;
  // The taps are tried too, because hiding the buttons alone would not show that the handlers
  // refuse.
  for (const button of [goldOneBtn, goldTenBtn, goldbindBtn]) button.emit(Ev_Tap);
  expect([server.sent.length, goldOneBtn.visible, goldTenBtn.visible, goldbindBtn.visible]).toEqual([asked, false, false, false]);
});

test('the pointer runs twice round and stops at the last prize that the wheel shows', () => {
  enterTestScene();
  RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv: 50 }]);
  const wheel = openPanel<AwakeTreasureUI>(Panel.Panel_AwakeTreasureUI);
  // Spied on only now, so that opening the wheel itself is not recorded.
  const open = vi.spyOn(UILayerMgr.ins(), 'loadUILayer');
  wheel.goldOneBtn.emit(Ev_Tap);
  wheel.goldOneBtn.emit(Ev_Tap); // one draw at a time
  const prizes = [5002, 5003, 1009].map((itemId) => ({ itemId, count: 10 }));
  server.last('TreasureAwardReq').reply({ activityId: 2011, param1: 1, param2: 1, itemList: prizes });
  expect(sent('TreasureAwardReq')).toBe(1);
  Clock.ins().advance(2900);
  // Two full rounds add 720 degrees; the angle expected here is the one within a single turn.
  expect([wheel.rotationImg!.rotation, wheel.rotationImg!.visible]).toEqual([120, true]);
  // By 3900 ms after the reply the reward window has been opened and the lock released.
  Clock.ins().advance(1000);
  expect([open.mock.lastCall![0], wheel.treasureLock]).toEqual([Panel.Panel_TreasureGetRewardUI, false]);
});
