/*
 * Checks how fighters of several kinds look, enter, speak, fall and change shape on a battle
 * stage. Tests give units to enter(), which plays a record and hands back the first fighter;
 * clipsOf() lists the clips made on the way. Chance comes from outside.random and time from Clock,
 * so tests set both by hand. Config tables are registered before the fighter enters, as its look
 * is chosen then.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { actor, makeRecord, openBattleStage } from '../../../../testing/battle';
import { server } from '../../../../testing/server';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { SN } from '../../../boot/SN';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { MCCnfMgr } from '../../../engine/mc/MCCnfMgr';
import { AuxUtil } from '../../../growth/aux1/AuxUtil';
import * as Aux from '../../../ids/auxTypes';
import { LocalMsg_Battle_ShowDlg } from '../../../ids/localMessages';
import { Clock } from '../../../platform/Clock';
import { outside } from '../../../platform/outside';
import { Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { BattlePlayer } from '../../BattlePlayer';
import { BattleRecorder_Action_ATTACK, type BattleRecorder_Actor } from '../../battleRecord';
import { regFights } from '../../fightRules';
import type { BattleLayer } from '../../stage/BattleLayer';
import { RecordKind } from '../../unitKinds';
import type { BattleObject } from '../BattleObject';
import type { BattleObjPlayer } from './BattleObjPlayer';

let stage: BattleLayer;
beforeEach(() => (stage = openBattleStage()));

function enter(...units: BattleRecorder_Actor[]): BattleObject {
  BattlePlayer.ins().enterBattle(makeRecord(undefined, { units }));
  // The stage gives undefined for a unit it left out, and the first test counts on that; the !
  // only quiets the compiler.
  return stage.getBattleObject(units[0].id)!;
}
/** The clips that a fighter is made of. */
function clipsOf(unit: BattleRecorder_Actor): string[] {
  // The spy must be there before the unit enters, as the clips are made meanwhile; it still calls
  // the real SN.MCC.
  const made = vi.spyOn(SN, 'MCC');
  enter(unit);
  return made.mock.calls.map(([key]) => key);
}

test('somebody of a kind that nobody knows is left out', () => {
  const told = vi.spyOn(console, 'error').mockReturnValue();
  expect(enter(actor(3, { type: 12 as RecordKind }))).toBeUndefined();
  expect(told).toHaveBeenCalledWith('BattleLayer.createBattleObject invalid type', expect.anything());
});

test.each<[string, Partial<BattleRecorder_Actor>, string[]]>([
  ['a monster by its model', { type: RecordKind.Monster, protoId: 102 }, ['pet_2']],
  ['a monster during a festival', { type: RecordKind.Monster, protoId: 102, skin_data: { 1002: 5 } }, ['pet_500']],
  ['a pet in its fly form', { type: RecordKind.Pet, protoId: -305 }, ['pet_77']],
  ['a tiannv without fashion', { type: RecordKind.Tiannv, protoId: 1 }, ['tiannv_1']],
  ['a tiannv in a skin', { type: RecordKind.Tiannv, protoId: 1, skin_data: { 11: 100001 } }, ['tiannv_51']],
  ['a role with its weapon', { type: RecordKind.Player, protoId: 1 }, ['player_1', 'shenbing_1']],
])('%s', (_what, unit, keys) => {
  // Ids lead from one table to the next: pet -305 finds row 305, its fly_attr_id 9 finds res_id
  // 77, giving pet_77. Skin 100001 ends at tiannvskin row 1 with res_id 51, giving tiannv_51.
  IntfcProxy.getCnfMgr().registerTables({
    pet: { 305: { res_id: 5, fly_attr_id: 9 } },
    pet_fly: { 9: { res_id: 77 } },
    tiannv: { 1: { res_id: 1 } },
    tiannvskin: { 1: { res_id: 51 } },
    festival_monsterchange: { 5: { res_key: 'pet_500' } },
  });
  expect(clipsOf(actor(1, unit))).toEqual(keys);
});

test('a rider who falls lies on the ground', () => {
  vi.spyOn(AuxUtil, 'getMountYOffset').mockReturnValue(40);
  const rider = enter(actor(1, { protoId: 1, skin_data: { [Aux.AuxType_mount]: 200001 } }));
  // Each label is said to exist, so the run and the fall do not depend on which clip data is
  // loaded.
  vi.spyOn(MCCnfMgr.ins(), 'hasMcLabel').mockReturnValue(true);
  rider.runAct();
  expect(rider['sprite']!.y).toBe(-40);
  rider.die();
  expect(rider['sprite']!.y).toBeCloseTo(0);
});

test('a rider who falls in another shape leaves its mount all the same', () => {
  IntfcProxy.getCnfMgr().registerTables({ fly_huashen: { 1: { res_id: 1 } } });
  const rider = enter(actor(1, { protoId: 1, skin_data: { [Aux.AuxType_mount]: 200001 } })) as BattleObjPlayer;
  vi.spyOn(MCCnfMgr.ins(), 'hasMcLabel').mockReturnValue(true);
  // Status 0 starts buff 6, which hides the role's own figure; its death has to show the figure
  // again and hide the mount.
  rider.changeBuff({ instId: 1, status: 0, buffid: 6, reserved: 0, value: 0, tipsValue1: 0, tipsValue2: 0 });
  rider.die();
  expect([rider['_sprite_container'].visible, rider['mount']!.visible]).toEqual([true, false]);
});

test('a monster that is healed after it was struck away stands at its place again', () => {
  // The attacker has to be on the stage too, since beAtked looks it up by its id 1.
  const monster = enter(actor(11), actor(1));
  BattlePlayer.ins().clear(); // the test itself says what it does
  // With 0.9 a monster of the other side flies off instead of disappearing, so there is a way back
  // to test.
  outside.random = () => 0.9;
  monster.die();
  Clock.ins().advance(1000);
  monster.beAtked(new BattleRecorder_Action_ATTACK(1, 1, 1));
  expect(monster.getPos()).toEqual(monster.getOriPos());
});

test('a fight that ranks its players shows their grades', () => {
  // danOf gives role 7 the grade 9 and role 8 none, so only the first may carry the mark.
  regFights({ 1: { danOf: (roleId) => (roleId === 7 ? 9 : 0) } });
  const marks = (ownerId: number): unknown[] =>
    enter(actor(1, { ownerId })).children.filter((child) => child instanceof Image && child.source === '285_1buxiuchuanshuo1');
  expect([marks(7).length, marks(8).length]).toEqual([1, 0]);
});

test('whoever rides sits, and so does the weapon', () => {
  const keys = clipsOf(actor(1, { protoId: 1, skin_data: { [Aux.AuxType_mount]: 200001 } }));
  // Keys of riding clips end in r. Only the two mount clips lack it, which shows that the weapon
  // has its riding form as well.
  expect(keys.filter((key) => !key.endsWith('r'))).toEqual(['mount_1', 'mount_1']);
  expect(keys).toContain('player_1r');
});

test.each([
  ['own', 1, 0.9, 'disappears'],
  ['other', 11, 0.4, 'disappears'],
  ['other', 11, 0.9, 'flies off'],
])('a monster of the %s side (%i) with luck %f %s', (_side, id, luck, end) => {
  const monster = enter(actor(id, { type: RecordKind.Monster }));
  outside.random = () => luck;
  // Read before the fall: after 200 ms a changed x means it was thrown, the same x that it only
  // vanished.
  const { x } = monster;
  monster.die();
  Clock.ins().advance(200);
  expect(monster.x === x ? 'disappears' : 'flies off').toBe(end);
});

test.each([
  ['of the own side', 2, 0.1, [7], [7]],
  ['of the other side', 12, 0.1, [7], []],
  ['that is not in the mood', 2, 0.9, [7], []],
  ['without lines', 2, 0.1, [], []],
])('a partner %s speaks as it enters, or not', (_who, id, luck, lines, said) => {
  // A roll of 0.1 is below the probability 0.5 and lets a partner of the own side speak, 0.9 is
  // above it. The same 0.1 also picks the first line.
  IntfcProxy.getCnfMgr().registerTables({ partnerdialogprob: { 1: { probability: 0.5 } }, partner: { 3: { enter_dlg: lines } } });
  server.push('Aux2InstanceInfoNty', { auxType: Aux.AuxType_partner, info: { typeId: 3, lv: 1 } });
  const heard: number[] = [];
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_ShowDlg, ({ dialog_id }) => heard.push(dialog_id));
  outside.random = () => luck;
  enter(actor(id, { type: RecordKind.Partner, protoId: 3 }));
  expect(heard).toEqual(said);
});

// Suppressor 0 is nobody, 1 the side of fighter 1 and 2 that of fighter 11.
test.each([
  ['nobody suppresses', 0, [false, false]],
  ['the own side does', 1, [true, false]],
  ['the other side does', 2, [false, true]],
] as const)('when %s, these xingjun show it', (_what, suppressor, shown) => {
  const units = [1, 11].map((id) => actor(id, { type: RecordKind.Xingjun, ownerId: id }));
  const record = makeRecord(undefined, { units: [...units, actor(2, { type: RecordKind.Xingjun })] });
  BattlePlayer.ins().enterBattle(withProps(record, { suppressor }));
  const has = (id: number): boolean => (stage.getBattleObject(id) as BattleObject & { hasSuppress: boolean }).hasSuppress;
  expect([has(1), has(11), has(2)]).toEqual([...shown, true]); // one without an owner always does
});

test('a faxiang appears behind its owner, a called tianxian before its caller', () => {
  // The faxiang comes first because enter() returns the first unit; the shared ownerId 7 ties it
  // to fighter 1.
  const faxiang = enter(actor(5, { type: RecordKind.Faxiang, ownerId: 7 }), actor(1, { ownerId: 7 }));
  const owner = stage.getBattleObject(1)!;
  const called = stage.createBattleObject(actor(6, { type: RecordKind.Tianxian, summonInstId: 1 }))!;
  expect([faxiang.alpha, called.alpha]).toEqual([0, 0]);
  faxiang.fadeIn(0.3);
  called.summoned();
  // Projects the offset on the way the owner faces: positive is before it, negative behind.
  const along = (obj: BattleObject): number => Math.round((obj.x - owner.x) * owner.getDir().x + (obj.y - owner.y) * owner.getDir().y);
  expect([along(faxiang), along(called)]).toEqual([-100, 100]);
  // 600 ms outlast both fades, 0.3 and 0.5 seconds.
  Clock.ins().advance(600);
  expect([faxiang.alpha, called.alpha]).toEqual([1, 1]);
});

test('a role that changes its shape is seen as something else until the buff ends', () => {
  IntfcProxy.getCnfMgr().registerTables({ fly_huashen: { 1: { res_id: 1 } } });
  const role = enter(actor(1, { protoId: 1 }));
  const figure = role['_sprite_container'];
  const buff = { instId: 1, buffid: 6, reserved: 0, value: 0, tipsValue1: 0, tipsValue2: 0 };
  role.changeBuff({ ...buff, status: 0 });
  expect(figure.visible).toBe(false);
  // Status 2 ends the buff that status 0 began.
  role.changeBuff({ ...buff, status: 2 });
  expect(figure.visible).toBe(true);
});
