/*
 * Checks which equipment pieces may be smelted and when a smelting request goes out, by pushing
 * server messages and reading what the client decides or sends. The helpers fill the bag and the
 * worn slots; ids follow the order in the bag, so the expected lists read as positions. The first
 * three tests ask EquipMgr for the list, while later ones go through the bag check, arriving
 * pieces or the furnace panel. A request stays pending until the test calls reply or refuse, and
 * several expectations depend on that.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import type { ConfirmData } from '../../common/tip/ConfirmUI';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import type { Messages } from '../../ids/messages';
import { Panel_BagUI, Panel_ConfirmUI, Panel_EquipRonglianSelUI, Panel_EquipSmelt } from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import type { CheckBox } from '../../platform/ui/controls';
import { RoleMgr } from '../RoleMgr';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';
import { EquipRonglianItem02_IR } from './EquipRonglianItem02_IR';
import type { EquipRonglianSelUI } from './EquipRonglianSelUI';
import type { BagUI } from '../../bag/BagUI';
import { Tab_Equip } from '../../bag/bagTabs';
import type { EquipRonglianUI } from './EquipRonglianUI';
import { EquipUtil } from './EquipUtil';

type Piece = Partial<Messages['ItemRecord']>;
/** Swords 1 to 9 for the weapon's place, each as good as its number; 11 to 19 for the head. */
const attack = (itemId: number): [number, object] => [itemId, { type: itemId > 10 ? 2 : 1, attr_type1: 2, attr_val1: itemId % 10 }];
/**
 * Ids count from 1 in argument order, and a piece's own fields come last in the spread, so they
 * win over quality 1 and source 1.
 */
const bag = (...pieces: Piece[]): void =>
  server.push('EquipmentBagNty', { equipments: pieces.map((piece, i) => ({ id: i + 1, quality: 1, equipSrc: 1, ...piece })) });
/**
 * One number serves as slot and as piece id: wear(1) puts piece 1 on the weapon's place, so the
 * first piece of the bag has to be a weapon.
 */
const wear = (...ids: number[]): void => server.push('EquipmentInfoNty', { worn: ids.map((id) => ({ ck: id, cv: id })), godWorn: [] });
/**
 * Without protect, undefined is passed on and getRonglianList uses its default, which the expected
 * lists show to be protection.
 */
const ids = (protect?: boolean, limit = 99): number[] =>
  EquipMgr.ins()
    .getRonglianList(limit, protect)
    .map(({ id }) => id);
/**
 * Attack 1 never beats the worn weapon of these tests, so protection leaves all of these free to
 * smelt.
 */
const plain = (count: number): Piece[] => Array.from({ length: count }, () => ({ itemId: 1 }));
/** Toggles the box as a tap does. */
function tick(box: CheckBox): void {
  box.selected = !box.selected;
  box.emit(Ev_Change);
}
function checkOf(piece: Equipment): CheckBox {
  const row = new EquipRonglianItem02_IR();
  row.data = piece;
  row.buildSkin();
  return row.selCheck;
}
/**
 * Automatic smelting needs both: the last test shows that ticking the box below VIP 1 leaves the
 * flag off.
 */
const allowAuto = (): void => {
  RoleMgr.ins().setVip(1);
  EquipMgr.ins().setAutoRonglianFlag(true);
};

beforeEach(() => {
  const swords = [1, 2, 3, 4, 11, 12, 13].map(attack);
  IntfcProxy.getCnfMgr().registerTables({
    fccalcfactor: { 1: { atk: 1 } },
    equipment: Object.fromEntries(swords),
    vipprivilege: { 17: { vip1: 1 } },
  });
  // With 100 places, the four fifths that the timing test relies on are 80 pieces.
  RoleMgr.ins().setEquipmentCapacity(100);
  NetTimer.ins().setServerTime(1000);
});

test('what may be smelted: nothing worn, nothing that a slot may want, nothing precious', () => {
  // Piece 1 is worn with score 2. Piece 3 scores 3 and is kept only under protection, piece 4 is
  // kept for its quality and piece 5 for its source. Without protection the empty head still keeps
  // 7, its strongest, but gives up 6. A limit of 1 stops at the first match in bag order.
  bag({ itemId: 2 }, { itemId: 1 }, { itemId: 3 }, { itemId: 1, quality: 5 }, { itemId: 1, equipSrc: 51 }, { itemId: 11 }, { itemId: 12 });
  wear(1);
  // nothing is on the head: its best piece is kept, and with protection all that would be better than nothing
  expect([ids(), ids(false), ids(false, 1)]).toEqual([[2], [2, 3, 6], [2]]);
});

test('under god equipment only the pieces that beat it are protected', () => {
  IntfcProxy.getCnfMgr().registerTables({
    god_equip: { 900: { type: 1 } },
    god_equip_part: { 1: { attr_type1: 2 } },
    god_equip_upgrade: { 10001: { attr_val1: 3 } },
  });
  // The worn god piece counts 3. Piece 2 also scores 3 and may go, because only a strictly higher
  // score is protected; piece 3 scores 4 and stays.
  bag({ itemId: 900, equipSrc: 22 }, { itemId: 3 }, { itemId: 4 });
  server.push('EquipmentInfoNty', { godWorn: [{ ck: 1, cv: 1 }] });
  expect(ids()).toEqual([2]);
});

test('worn pieces of a growth line are never offered, better ones only without protection', () => {
  bag({ itemId: 101, equipSrc: 2 }, { itemId: 101, equipSrc: 2 }, { itemId: 101, equipSrc: 2 });
  const mount = AuxMgr.ins().getMgr(2);
  // Piece 1 is both worn and listed as better, so it stays out even without protection; piece 2 is
  // held back by protection alone.
  vi.spyOn(mount, 'isEquipedById').mockImplementation((id) => id === 1);
  vi.spyOn(mount, 'getGreateLvEquipIds').mockReturnValue([1, 2]);
  expect([ids(), ids(false)]).toEqual([[3], [2, 3]]);
});

test('a full bag stops the player and offers smelting, unless the furnace or the bag is open', () => {
  enterTestScene();
  // 80 pieces of 100 still pass the check; the one pushed below makes 81 and fails it.
  bag({ itemId: 4 }, ...plain(79));
  wear(1);
  expect(EquipUtil.checkEquipmentBagEnougth()).toBe(true);
  server.push('EquipmentCreateNty', { equipments: [{ id: 99, itemId: 1 }] });
  expect(EquipUtil.checkEquipmentBagEnougth()).toBe(false);
  const question = UILayerMgr.ins().getUILayer(Panel_ConfirmUI)!.data as ConfirmData;
  expect(question.msg).toContain('20');
  // The question has to be gone before the loop, or hasUILayer would find this one instead of
  // showing that no new one opened.
  UILayerMgr.ins().releaseUILayerById(Panel_ConfirmUI);
  question.confirmFunc!();
  for (const panel of [Panel_EquipSmelt, Panel_BagUI]) {
    const { capacityLabel } = openPanel<EquipRonglianUI | BagUI>(panel, { tabType: Tab_Equip });
    expect([EquipUtil.checkEquipmentBagEnougth(), UILayerMgr.ins().hasUILayer(Panel_ConfirmUI)]).toEqual([false, false]);
    expect(capacityLabel!.text).toBe('81/100'); // the worn piece counts
    UILayerMgr.ins().releaseUILayerById(panel);
  }
  // With automatic smelting on, the same check answers true and sends a request itself. All 79
  // plain pieces could go, but one request carries 50.
  allowAuto();
  expect([EquipUtil.checkEquipmentBagEnougth(), server.last('EquipAutoRonglianReq').message.ids.length]).toEqual([true, 50]);
});

test('new pieces start a smelting when the bag holds more than four fifths, and some time has passed', () => {
  const smeltings = (): number => server.sent.filter(({ name }) => name === 'EquipAutoRonglianReq').length;
  const gain = (id: number): number => {
    server.push('EquipmentCreateNty', { equipments: [{ id, itemId: 1, quality: 1, equipSrc: 1 }] });
    return smeltings();
  };
  // Two clocks matter here: server time spaces the smeltings, and device time tells how long a
  // request has gone unanswered. The closure reads the variable on each call, so raising it moves
  // the clock.
  let device = 5000;
  outside.deviceTime = () => device * 1000;
  bag({ itemId: 4 }, ...plain(78));
  wear(1);
  allowAuto();
  // The bag starts with 79 pieces. The 80th is exactly four fifths and starts nothing, the 81st
  // does, and the 82nd comes while that request is pending.
  expect([gain(201), gain(202), gain(203)]).toEqual([0, 1, 1]);
  NetTimer.ins().setServerTime(1011);
  expect(gain(204)).toBe(1); // the last one was not answered yet, and is only a moment ago
  server.last('EquipAutoRonglianReq').reply();
  NetTimer.ins().setServerTime(1022);
  expect(gain(205)).toBe(2);
  // The second request is never answered. Four seconds later on the device clock it no longer
  // blocks the next one.
  device += 4;
  NetTimer.ins().setServerTime(1033);
  expect(gain(206)).toBe(3);
  server.last('EquipAutoRonglianReq').reply();
  expect(gain(207)).toBe(3); // the last one is answered, but only a moment ago
});

test('the furnace takes what nobody needs, or what the player picks: nine pieces at most', () => {
  enterTestScene();
  bag({ itemId: 4 }, ...plain(12), { itemId: 2, quality: 4 });
  wear(1);
  const furnace = openPanel<EquipRonglianUI>(Panel_EquipSmelt);
  const sent = (): number[] => server.last('EquipAutoRonglianReq').message.ids;
  furnace.ronglianBtn.emit(Ev_Tap);
  furnace.ronglianBtn.emit(Ev_Tap);
  // The second tap adds no request while the first is pending. Piece 1 is worn, so the nine start
  // at 2.
  expect([sent(), server.sent.length]).toEqual([[2, 3, 4, 5, 6, 7, 8, 9, 10], 1]);
  server.last('EquipAutoRonglianReq').refuse();

  furnace.selBtn.emit(Ev_Tap);
  const choice = UILayerMgr.ins().getUILayer(Panel_EquipRonglianSelUI) as EquipRonglianSelUI;
  // These ten rows are pieces 4 to 13. Nine ticks are accepted and the tenth box springs back;
  // unticking the first then leaves 5 to 12. Sending them empties the selection.
  const checks = choice.equipList.dp!.source.slice(2, 12).map(checkOf);
  checks.forEach(tick);
  expect([choice.countLabel.text, checks[9].selected]).toEqual(['9/9', false]);
  tick(checks[0]);
  choice.confirmBtn.emit(Ev_Tap);
  tap(furnace.ronglianBtn);
  expect([sent(), EquipMgr.ins().getSelCount()]).toEqual([[5, 6, 7, 8, 9, 10, 11, 12], 0]);
  server.last('EquipAutoRonglianReq').reply();
  tap(furnace.ronglianBtn); // it would take what was left out
  expect(sent()).toEqual([5, 6, 7, 8, 9, 10, 11, 12]);
});

test('the furnace offers the next pieces, also where the smelted ones leave the bag only after the answer', () => {
  enterTestScene();
  bag({ itemId: 4 }, ...plain(12));
  wear(1);
  const furnace = openPanel<EquipRonglianUI>(Panel_EquipSmelt);
  const sent = (): number[] => server.last('EquipAutoRonglianReq').message.ids;
  tap(furnace.ronglianBtn);
  server.last('EquipAutoRonglianReq').reply();
  // Twelve plain pieces make one load of nine, ids 2 to 10, and a rest of three.
  server.push('EquipmentDeleteNty', { ids: sent() });
  tap(furnace.ronglianBtn);
  expect(sent()).toEqual([11, 12, 13]);
});

test('automatic smelting needs the VIP privilege, and each role chooses it for itself', () => {
  enterTestScene();
  const { autoCheck } = openPanel<EquipRonglianUI>(Panel_EquipSmelt);
  // The tick sets the box to true first, so the handler has to turn it back when the privilege is
  // missing.
  tick(autoCheck);
  expect([autoCheck.selected, EquipMgr.ins().getAutoRonglianFlag(), tips]).toEqual([false, false, ['VIP1可开启自动熔炼']]);
  RoleMgr.ins().setVip(1);
  tick(autoCheck);
  expect(EquipMgr.ins().getAutoRonglianFlag()).toBe(true);
  // Another role id reads its own flag, which was never set.
  vi.spyOn(RoleMgr.ins(), 'getRoleId').mockReturnValue(8);
  expect(EquipMgr.ins().getAutoRonglianFlag()).toBe(false);
});
