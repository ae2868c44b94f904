/*
 * Checks the role badges from the outside: messages are pushed as the server would send them, and
 * lit reads the badge by its number. Some tests also spy on a manager method to prove that an
 * unrelated change does not even run the badge's test. Each test starts from a role of level 30
 * and a freshly built badge tree, so whatever it needs beyond that it pushes itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { lit } from '../../../testing/client';
import { hold, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { AttrType_Coin, AttrType_Exp } from '../../ids/attrTypes';
import { AuxType_fashion, AuxType_title } from '../../ids/auxTypes';
import { NetMsg_CHANGEPROFESSION_RoleTransfer, NetMsg_PLAYER_ChangeCareer } from '../../ids/netMessages';
import { EquipMgr } from '../../role/equip/EquipMgr';
import { AwakeGoldEquipMgr } from '../../role/profession/AwakeGoldEquipMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { SkinMgr } from '../../role/skin/SkinMgr';

const REFINE = 3101;
const STAR = 3105;
const BREAK = 3106;
/**
 * Object keys are strings, so each attribute key is turned back into a number for the message.
 */
const role = (lv: number, attrs: Record<number, number> = {}): void =>
  server.push('RoleInfoNty', { lv, career: 1, attrs: Object.entries(attrs).map(([ck, cv]) => ({ ck: Number(ck), cv })) });
/**
 * Source 1 is the default; tests that need another kind of equipment spread the piece and replace
 * equipSrc.
 */
const piece = (id: number, itemId: number, quality = 1): object => ({ id, itemId, quality, count: 1, equipSrc: 1 });
/**
 * Slots are numbered from 1 to 10, all at the same level.
 */
const slots = (lv: number): { ck: number; cv: number }[] => Array.from({ length: 10 }, (_, i) => ({ ck: i + 1, cv: lv }));
const coin = (count: number): void => server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv: count }] });

beforeEach(() => {
  // The role comes before the tree, so that the badges are built with a known level.
  role(30);
  DotMgr.ins().initDotTree();
});

test('the strengthen badge is lit while a slot can be paid, unless the player hides it', () => {
  expect(lit(341)).toBe(false);
  coin(100);
  expect(lit(341)).toBe(true);
  // The coins stay as they are, so only the setting can switch the badge off.
  EquipMgr.ins().setHideDotFlag(true);
  expect(lit(341)).toBe(false);
  EquipMgr.ins().setHideDotFlag(false);
  server.push('EquipmentInfoNty', { qianghua: { lvs: slots(10), masterLv: 1 } });
  // The change of coins has the badge look again, and so large a sum rules out a lack of money as
  // the cause.
  coin(1e6);
  expect(lit(341)).toBe(false); // nothing is left to be raised
});

test('the refine badge reacts to its own item only', () => {
  expect(lit(342)).toBe(false);
  const ask = vi.spyOn(EquipMgr.ins(), 'getMinLvQianghuaType');
  hold(REFINE + 1, 9);
  // canRaiseSlots starts with getMinLvQianghuaType, so zero calls mean that the neighbouring item
  // did not wake the badge.
  expect([lit(342), ask.mock.calls.length]).toEqual([false, 0]);
  hold(REFINE, 1);
  expect(lit(342)).toBe(true);
});

// Each row gives the rank to start from, the item held, its count and the expected badge. At star
// 2 two star items are enough and one is not; at star 5 the star item no longer counts and five
// break items do.
test.each([
  ['a star', { star: 2 }, STAR, 2, true],
  ['a star with too few items', { star: 2 }, STAR, 1, false],
  ['a break, where stars no longer help', { star: 5 }, STAR, 99, false],
  ['a break', { star: 5 }, BREAK, 5, true],
  ['a break that needs a better piece', { star: 5, lv: 2 }, BREAK, 99, false],
  ['nothing at the highest level', { lv: 3 }, STAR, 99, false],
])('the rank-up badge with %s', (_what, rank, itemId, count, isLit) => {
  server.push('EquipmentBagNty', { equipments: [piece(1, 301, 7)] });
  // The row is spread last, so it replaces only the level or star that it names and the other
  // stays 0.
  server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 1 }], shengpin: [{ type: 1, lv: 0, star: 0, ...rank }] });
  hold(itemId, count);
  expect(lit(345)).toBe(isLit);
});

test('the equip-all badge reacts to better role equipment, not to other kinds', () => {
  server.push('EquipmentBagNty', { equipments: [piece(1, 101)] });
  server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 1 }] });
  expect([lit(97), lit(1064)]).toEqual([false, false]);
  const ask = vi.spyOn(EquipMgr.ins(), 'canEquipable');
  // The better-looking id comes with source 22, which the badge does not own, so canEquipable is
  // not called.
  server.push('EquipmentCreateNty', { equipments: [{ ...piece(2, 201), equipSrc: 22 }] });
  expect([lit(97), ask.mock.calls.length]).toEqual([false, 0]);
  server.push('EquipmentCreateNty', { equipments: [piece(3, 301, 7)] });
  expect([lit(97), lit(1064)]).toEqual([true, true]);
});

test('a list of the bag that arrives after the badges were drawn lights them too', () => {
  expect([lit(97), lit(1064)]).toEqual([false, false]);
  // No creation message is sent here: the list alone must wake both badges.
  server.push('EquipmentBagNty', { equipments: [piece(1, 301, 7)] });
  expect([lit(97), lit(1064)]).toEqual([true, true]);
});

test('a piece of the bag can be worn as soon as the role has reached its level', () => {
  role(9);
  server.push('EquipmentBagNty', { equipments: [piece(1, 201)] });
  expect(lit(97)).toBe(false);
  // Only the level changes, from 9 to 10, and the bag is not sent again.
  server.push('RoleAttrChangedNty', { attrs: [], lv: 10 });
  expect(lit(97)).toBe(true);
});

// Level 40 takes 8000 experience: 8000 leaves the badge dark and 8001 lights it. At 39 and at 60
// even a huge amount does not help.
test.each([
  [40, 8000, false],
  [40, 8001, true],
  [39, 1e9, false],
  [60, 1e9, false],
])('at level %i with %i experience the level-up badge is lit: %s', (lv, exp, isLit) => {
  role(lv, { [AttrType_Exp]: exp });
  expect(lit(98)).toBe(isLit);
});

test('a skin badge is lit when the skin can be activated, for a fashion also when it can be raised', () => {
  const owned = (firstType: number): void => server.push('SkinInfoNty', { firstType, info: { skinId: 0, skins: [{ ck: 1, cv: 1 }] } });
  const item = (firstType: number): number => SkinMgr.ins().getCfg(firstType).getSkinItemId(1);
  const title = 99;
  const fashion = 101;
  // Neither skin is owned yet, so both badges are lit by activation.
  hold(item(AuxType_title), 5);
  hold(item(AuxType_fashion), 5);
  expect([lit(title), lit(fashion)]).toEqual([true, true]);
  owned(AuxType_title);
  owned(AuxType_fashion);
  // The skin rule listens to items and player upgrades, so the count moves from 5 to 6 to have it
  // look again after the skins became owned.
  hold(item(AuxType_title), 6);
  hold(item(AuxType_fashion), 6);
  expect([lit(title), lit(fashion)]).toEqual([false, true]);
  hold(item(AuxType_fashion), 0);
  expect(lit(fashion)).toBe(false);
});

test('after a change of profession its equip-all badge reacts to awakened equipment only', () => {
  role(40);
  // The answer is fixed to true, so what is tested is when the badge asks, not whether a piece is
  // better.
  const better = vi.spyOn(AwakeGoldEquipMgr.ins(), 'canEquipable').mockReturnValue(true);
  const gain = (equipSrc: number): void => server.push('EquipmentCreateNty', { equipments: [{ ...piece(5, 1), equipSrc }] });
  expect(lit(1142)).toBe(false);
  RoleMgr.ins().setProfession(101);
  gain(1);
  // The new profession and a piece of source 1 have both happened by now, and still nothing was
  // asked.
  expect([lit(1142), better.mock.calls.length]).toEqual([false, 0]);
  gain(51);
  expect(lit(1142)).toBe(true);
});

// The two requests differ in parameters and message, but the same reply must have the same effect.
test.each([
  ['change', NetMsg_CHANGEPROFESSION_RoleTransfer, undefined, 'RoleTransferReq'],
  ['card', NetMsg_PLAYER_ChangeCareer, { newCareer: 101 }, 'PlayerChangeCareerReq'],
] as const)('a new profession by %s wakes the badges of what it opens', (_by, request, params, message) => {
  role(40);
  vi.spyOn(AwakeGoldEquipMgr.ins(), 'canEquipable').mockReturnValue(true);
  expect(lit(1142)).toBe(false);
  NetMsgHdlr.ins().requestMsg(request, params as never);
  // No equipment is pushed in this test, so the badge can only be woken by the reply.
  server.last(message).reply({ newCareer: 101 });
  expect(lit(1142)).toBe(true);
});
