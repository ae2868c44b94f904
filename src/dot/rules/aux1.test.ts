import { expect, test, vi } from 'vitest';
import { lit } from '../../../testing/client';
import { hold, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AttrType_Coin } from '../../ids/attrTypes';
import { AuxType_mount, AuxType_wing } from '../../ids/auxTypes';

/** Of the mount. */
const UP = 147;
const PILL = 148;
const EQUIP = 149;
const SKILL = 150;
const SKIN = 154;
const REWARD = 155;
const STEP_ITEM = 3201;
const LIMITED_ITEM = 3202;
const BOOK = 3203;
const ATTR_PILL = 3204;
const SKIN_ITEM = 3205;
const FIRST_SKILL = 101;
function mount(info: object, coin = 1e6): void {
  server.push('RoleInfoNty', { lv: 30, career: 1, attrs: [{ ck: AttrType_Coin, cv: coin }] });
  server.push('AuxInfoNty', { auxType: AuxType_mount, info: { lv: 1, ...info } });
  DotMgr.ins().initDotTree();
}
const skill = (lv: number): object => ({ skills: [{ ck: FIRST_SKILL, cv: lv }] });
const skin = (lv: number): object => ({ skins: [{ ck: 1, cv: lv }] });

test.each([
  ['a press is paid with both items together', UP, { lv: 2 }, { [STEP_ITEM]: 1, [LIMITED_ITEM]: 1 }, true],
  ['no press at the top', UP, { lv: 5 }, { [STEP_ITEM]: 99 }, false],
  ['no press for a line that the server has not told of', UP, { lv: 0 }, { [STEP_ITEM]: 99 }, false],
  ['a pill', PILL, {}, { [ATTR_PILL]: 1 }, true],
  ['a learnt skill', SKILL, skill(1), { [BOOK]: 1 }, true],
  ['no skill that is not learnt', SKILL, skill(0), { [BOOK]: 99 }, false],
  ['no skill at its top', SKILL, skill(10), { [BOOK]: 99 }, false],
  ['a new skin', SKIN, {}, { [SKIN_ITEM]: 1 }, true],
  ['a skin that can be raised', SKIN, skin(1), { [SKIN_ITEM]: 99 }, true],
  ['a reward of the second stage', REWARD, { lv: 2 }, {}, true],
  ['no reward that was taken', REWARD, { lv: 2, upGradeGifts: [1] }, {}, false],
])('the mount is badged for %s', (_, dotType, info, bag, badged) => {
  for (const [itemId, count] of Object.entries(bag)) hold(Number(itemId), count);
  mount(info);
  expect(lit(dotType)).toBe(badged);
});

test('timed skins are not raised, and coin is needed for a press', () => {
  IntfcProxy.getCnfMgr().registerTables({ mountskin: { 1: { act_item_id: SKIN_ITEM, limit_time: 9 } } });
  hold(SKIN_ITEM, 99);
  hold(STEP_ITEM, 99);
  mount(skin(1), 99);
  expect([lit(SKIN), lit(UP)]).toEqual([false, false]);
});

test('better pieces are looked for when equipment of this line comes', () => {
  mount({});
  const piece = (id: number, equipSrc: number): object => ({ id, itemId: 11, quality: 1, stage: 1, equipSrc });
  expect(lit(EQUIP)).toBe(false);
  const looks = vi.spyOn(AuxMgr.ins().getMgr(AuxType_mount), 'canEquipable');
  server.push('EquipmentCreateNty', { equipments: [piece(1, AuxType_wing)] });
  expect([lit(EQUIP), looks.mock.calls.length]).toEqual([false, 0]);
  server.push('EquipmentCreateNty', { equipments: [piece(2, AuxType_mount)] });
  expect(lit(EQUIP)).toBe(true);
  server.push('AuxInfoNty', { auxType: AuxType_mount, info: { lv: 1, equips: [{ ck: 1, cv: 2 }] } });
  expect(lit(EQUIP)).toBe(false);
});
