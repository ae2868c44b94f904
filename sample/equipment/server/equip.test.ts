/*
 * Checks that the sandbox server and the real client agree on equipment. Each test starts a fresh
 * player, calls the server's handlers directly and then reads the result from the client's
 * managers, which the pushed messages have filled. Values are noted before the action, and the
 * differences are compared afterwards.
 */
import { playInSandbox } from '../../../testing/sandboxRole';
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { server } from '../../../testing/server';
import { AttrType_Atk, AttrType_Coin } from '../../../src/ids/attrTypes';
import { NetMsg_EQUIP_UpgradeQianghua } from '../../../src/ids/netMessages';
import { Panel_RoleUI } from '../../../src/ids/panels';
import { NetMsgHdlr } from '../../../src/boot/NetMsgHdlr';
import { Ev_Tap } from '../../../src/platform/events';
import { EquipMgr } from '../../../src/role/equip/EquipMgr';
import type { SubEquipUI } from '../../../src/role/equip/SubEquipUI';
import { RoleMgr } from '../../../src/role/RoleMgr';
import type { RoleUI } from '../../../src/role/RoleUI';
import { TaskMgr } from '../../../src/task/main/TaskMgr';
import { TaskType_Level } from '../../../src/task/main/taskTypes';
import { AUX_EQUIPMENT_PART_LIST } from '../../../src/growth/aux1/auxTypes';
import { AuxType_mount } from '../../../src/ids/auxTypes';
import * as equip from './equip';
import * as rankUp from './rankUp';
import * as role from '../../role/server/role';
import type { Player } from '../../../sandbox/server/Player';
import { progress } from '../../mainTask/server';

const play = (): Player => playInSandbox([equip, role]);

test('a stronger weapon raises the capacity on the screen', () => {
  enterTestScene();
  const player = play();
  const sheet = openPanel<RoleUI>(Panel_RoleUI)._subLayers.get(2) as SubEquipUI;
  // Has to be read before the tap, as the label changes with the new state.
  const before = Number(sheet.fcComp!.fcLabel.text);
  sheet.equipAllBtn.emit(Ev_Tap);
  const request = server.last('EquipAllReq');
  // The handler is run by hand on the request that the button sent. Its pushes reach the client
  // first and the reply follows.
  equip.handlers.EquipAllReq!(request.message, player);
  request.reply();
  expect(Number(sheet.fcComp!.fcLabel.text)).toBeGreaterThan(before);
  // Item 301 is the gold piece for slot 1, in place of the plain 101 worn at the start.
  expect(EquipMgr.ins().getEquipedByType(1)!.itemId).toBe(301);
});

test('strengthening takes coin and gives the attributes that the client computes', () => {
  const player = play();
  const coin = RoleMgr.ins().getCoin();
  const atk = RoleMgr.ins().getAttrVal(AttrType_Atk);
  const given = EquipMgr.ins().getEquipAttrValByAttrType(AttrType_Atk);
  progress(player, TaskType_Level, 30);
  NetMsgHdlr.ins().requestMsg(NetMsg_EQUIP_UpgradeQianghua, { typelist: [1, 2, 3] });
  equip.handlers.EquipUpgradeQianghuaReq!(server.last('EquipUpgradeQianghuaReq').message, player);
  // The 300 coin are the cost of three slots together, each raised from level 0 to 1.
  expect([EquipMgr.ins().getQianghuaLv(3), coin - RoleMgr.ins().getAttrVal(AttrType_Coin)]).toEqual([1, 300]);
  expect(TaskMgr.ins().isTaskUnaward(2)).toBe(true); // three slots at once are three times
  const more = EquipMgr.ins().getEquipAttrValByAttrType(AttrType_Atk) - given;
  // What the role gained in attack has to equal what the client works out from its own tables. The
  // check for more than 0 keeps two unchanged values from passing as equal.
  expect([more > 0, RoleMgr.ins().getAttrVal(AttrType_Atk) - atk]).toEqual([true, more]);
});

test('stars and breaks of gold pieces give the attributes that the client computes', () => {
  const player = play();
  // Piece 16 is the first gold one, item 301: the start pieces are numbered in order, after 8 worn
  // and 7 better ones. Without a gold piece in the slot the star requests would be refused.
  equip.handlers.EquipAllReq!({ equipList: [{ type: 1, id: 16 }] }, player);
  const mgr = EquipMgr.ins();
  const given = (): number => mgr.getEquipShengpinStarAtkByType(1) + mgr.getEquipShengpinUpstageVal(1, AttrType_Atk);
  const atk = RoleMgr.ins().getAttrVal(AttrType_Atk);
  // Both values are taken with the gold piece already on, so its own attributes stay out of the
  // difference.
  const before = given();
  // Five stars fill level 0, the break leads to level 1 without stars, and one more star gives the
  // expected 1 and 1.
  for (let star = 0; star < 5; star++) rankUp.handlers.EquipShengpinUpstarReq!({ type: 1, costType: 1 }, player);
  rankUp.handlers.EquipShengpinBreakReq!({ type: 1, costType: 1 }, player);
  rankUp.handlers.EquipShengpinUpstarReq!({ type: 1, costType: 1 }, player);
  expect([mgr.getEquipShengpinLvByType(1), mgr.getEquipShengpinStarByType(1)]).toEqual([1, 1]);
  expect([given() > before, RoleMgr.ins().getAttrVal(AttrType_Atk) - atk]).toEqual([true, given() - before]);
});

test('smelted pieces turn into coin, also those of mounts and their like; worn ones stay', () => {
  const player = play();
  // Builds two piece ids of the mount's first part that differ only in the last digit: 0 is the
  // worn one, 1 the spare.
  const [wornByMount, ofMount] = [0, 1].map((i) => 10_000 * AuxType_mount + 10 * AUX_EQUIPMENT_PART_LIST[0] + i);
  const coin = RoleMgr.ins().getCoin();
  const worn = 1;
  const spare = EquipMgr.ins().getRonglianList(2);
  const ids = [worn, ...spare.map(({ id }) => id), wornByMount, ofMount];
  const count = EquipMgr.ins().getEquipmentCount();
  equip.handlers.EquipAutoRonglianReq!({ ids }, player);
  // Two bag pieces and one mount piece are smelted, 3 times 200 coin. Only the two leave the
  // equipment bag, and the worn pieces among the ids are passed over.
  expect([EquipMgr.ins().getEquipmentCount(), EquipMgr.ins().isEquipedById(1), RoleMgr.ins().getCoin() - coin]).toEqual([count - 2, true, 600]);
});
