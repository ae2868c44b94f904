/*
 * Checks the sums, equipment choices and id helpers of the growth lines without opening a panel.
 * The sums start with line, which registers small tables, starts the feature and feeds one manager
 * its state, so the expected numbers are plain arithmetic on those tables. Equipment arrives as
 * the server sends it, in an EquipmentBagNty pushed after the line is set up, and its pieces point
 * to table rows by itemId.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { patchTable } from '../../common/cnfPatch';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_magic, AuxType_mount, AuxType_tiannv } from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { startFeatures } from '../../app/startFeatures';
import type { AuxBaseMgr } from './AuxBaseMgr';
import { AuxMgr } from './AuxMgr';
import { AuxUtil } from './AuxUtil';
import { aux1 } from './feature';

type AuxInfo = NonNullable<Messages['AuxInfoNty']['info']>;
/** A line with these tables, where life and attack count 1. */
function line(tables: object, info: Partial<AuxInfo>, auxType: number = AuxType_mount): AuxBaseMgr {
  // With a factor of 1 for life and attack, fighting capacity can be read straight off the
  // attributes. The test's own tables are spread last, so they may replace this one.
  IntfcProxy.getCnfMgr().registerTables({ fccalcfactor: { 1: { hp: 1, atk: 1 } }, ...tables });
  startFeatures([aux1]);
  const mgr = AuxMgr.ins().getMgr(auxType);
  const none = { skills: [], skins: [], equips: [], upGradeGifts: [] as number[] };
  // info is spread last, so a test names only what differs from a bare line at level 1.
  mgr.initData({ lv: 1, exp: 0, extraExp: 0, pillCount: 0, skinType: 2, skinId: 1, awakeLv: 0, awakeStar: 0, ...none, ...info } as AuxInfo);
  return mgr;
}
const piece = (id: number, itemId: number, stage = 1): object => ({ id, itemId, stage, quality: 1, equipSrc: AuxType_mount });

// In the second case levels 1 and 2 give 100 and 200, three steps of the finished level add 7 each
// and two of the present one add 9 each: 339. In the third, 100 * 1.255 is 125.5, cut to 125.
test.each([
  ['the first level alone', { lv: 1 }, 100],
  ['finished levels, and the steps inside this one', { lv: 2, exp: 19, extraExp: 5 }, 100 + 200 + 3 * 7 + 2 * 9],
  ['more per cent from a skin, rounded down', { lv: 1, skins: [{ ck: 1, cv: 1 }] }, 125],
])('the levels of a line give %s', (_, info, hp) => {
  const mount = { 1: { hp: 100, per_hp: 7, upgradeExp: 35 }, 2: { hp: 200, per_hp: 9, upgradeExp: 50 } };
  expect(line({ mount, mountskin: { 1: { upgrade_percentage: 25.5 } } }, info).getUpgradeTotalHp()).toBe(hp);
});

test('15 per cent more of 100 are 115, whatever binary fractions make of it', () => {
  // As a double, 100 * 1.15 is 114.99999999999999, so rounding that product down would lose a
  // point and give 114.
  const mgr = line({ mount: { 1: { hp: 100 } }, mountskin: { 1: { upgrade_percentage: 15 } } }, { skins: [{ ck: 1, cv: 1 }] });
  expect(mgr.getUpgradeTotalHp()).toBe(115);
});

test('a line gives what its levels, its raised equipment, its pills and its skins give together', () => {
  // Worn piece 11 gives 100 life from row 1, and the ratio of 20 makes it 120. Three pills add 21,
  // 15 and 9. The totals are 31141 life, 3115 attack and 319 defence.
  const mgr = line(
    {
      mount: { 1: { hp: 1000, atk: 100, defense: 10 } },
      mountpill: { 1: { hp: 7, atk: 5, defense: 3 } },
      mountequipment: { 1: { type: 1, attr_type: AttrType_Hp, attr_val: 100 } },
      aux_equipment_upgrade: { 2: { ratio: 20 } },
      mountskin: { 1: { hp: 30000, atk: 3000, defense: 300 } },
    },
    { pillCount: 3, equips: [{ ck: 1, cv: 11 }], skins: [{ ck: 1, cv: 1 }] },
  );
  server.push('EquipmentBagNty', { equipments: [{ ...piece(11, 1), advAttrs: [{ ck: 1004, cv: 2 }] }] });
  const given = [AttrType_Hp, AttrType_Atk, AttrType_Defense].map((attrType) => mgr.getAttrValByType(attrType));
  expect(given).toEqual([1000 + 120 + 3 * 7 + 30000, 100 + 3 * 5 + 3000, 10 + 3 * 3 + 300]);
});

test('a skill that names one attribute three times gives it three times, but counts once', () => {
  const skill = { attr_type1: AttrType_Hp, attr_val1: 1, attr_type2: AttrType_Hp, attr_val2: 10, attr_type3: AttrType_Hp, attr_val3: 100 };
  const info = {
    skills: [
      { ck: 7, cv: 2 },
      { ck: 8, cv: 0 },
    ],
  };
  const mgr = line({ mount: { 1: { hp: 1000 } }, mountskill: { 7: skill, 8: skill } }, info);
  // Skill 7 at level 2 gives 2 * (1 + 10 + 100) = 222 life, and skill 8 at level 0 gives none.
  // Capacity takes one of the three values, 2 * 100, on top of the 1000 from the level.
  expect([mgr.getSkillAttrValByType(AttrType_Hp), mgr.getSkillTotalFc(), mgr.getTotalFc()]).toEqual([222, 200, 1200]);
  expect(line({ tiannvskill: { 7: skill } }, info, AuxType_tiannv).getSkillTotalFc()).toBe(0);
});

test('smelting leaves what is worn and what is better, for each part and stage', () => {
  const row = (type: number, attr_val: number, stage = 1): object => ({ type, stage, attr_type: AttrType_Atk, attr_val });
  const mgr = line(
    { mountequipment: { 1: row(1, 10), 2: row(1, 20), 3: row(1, 30, 2), 4: row(2, 5), 5: row(1, 9) } },
    { equips: [{ ck: 1, cv: 11 }] },
  );
  server.push('EquipmentBagNty', { equipments: [piece(11, 1), piece(12, 2), piece(13, 2), piece(14, 3, 2), piece(15, 4), piece(16, 5)] });
  // Piece 11 is worn, 12 is the best of part 1 at stage 1, 14 the best at stage 2, and 15 the only
  // one for part 2. Piece 13 equals 12 but comes after it, so it is the one that can go.
  expect(mgr.getGreateLvEquipIds()).toEqual([11, 12, 14, 15]);
  expect(
    AuxMgr.ins()
      .getAllRonglianList(1)
      .map(({ id }) => id),
  ).toEqual([13]);
  // the piece of the second stage is above the line's own
  expect([mgr.getCanEquipable(1)?.id, mgr.getCanEquipable(2)?.id, mgr.getCanEquipable(3)]).toEqual([12, 15, null]);
});

// An id below 100000 carries no kind and is read as the look of a stage, kind 2.
test.each([
  [5, [2, 5]],
  [100007, [1, 7]],
  [200003, [2, 3]],
])('look %i is %j', (look, parts) => {
  expect(AuxUtil.parseCompSkinId(look)).toEqual(parts);
});

test('magic skins have a line, but are no equipment line', () => {
  expect([AuxMgr.ins().getAllMgrs().has(AuxType_magic), AuxMgr.ins().getAllCfgs().has(AuxType_magic)]).toEqual([false, true]);
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The single warning belongs to auxType2FuncId(99); auxType2Str answers the same unknown type
  // with an empty text and stays silent.
  expect([AuxUtil.auxType2FuncId(2), AuxUtil.auxType2FuncId(99), AuxUtil.auxType2Str(99), AuxUtil.peronUpId2FirstType(1013)]).toEqual([
    17,
    -1,
    '',
    3,
  ]);
  expect(warn).toHaveBeenCalledExactlyOnceWith('AuxUtil.auxType2FuncId invalid aux_type', 99);
});

test('a level that a patch adds can be reached at once', () => {
  line({ mount: { 1: { hp: 100 } } }, {});
  // The patch comes after the line has started, so a top level remembered from the first tables
  // would still be 1.
  patchTable('mount', { 2: { hp: 200 } });
  expect(AuxMgr.ins().getCfg(AuxType_mount).getMaxLv()).toBe(2);
});
