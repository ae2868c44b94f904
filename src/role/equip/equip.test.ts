/*
 * Checks the equipment managers from the outside: tables are registered as configuration, server
 * messages are pushed as state, and totals are read back from EquipMgr, EquipCfg and EquipUtil.
 * The expected numbers can be worked out by hand, because the weights that turn attributes into a
 * score are set to 1 for life and attack. Order matters within a test, since a piece has to be in
 * the bag before a worn entry with its id can count, and a later push changes what the next read
 * returns.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { GOLDEQUIP_QUALITY } from '../../common/uiQuality';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Messages } from '../../ids/messages';
import { Shop_GoldEquip } from '../../ids/shops';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { EquipCfg } from './EquipCfg';
import { EquipMgr } from './EquipMgr';
import { EquipUtil } from './EquipUtil';
import { EquipSrc_God, EquipSrc_Role } from './slots';

/**
 * The overrides are spread last, so a test names just the fields it cares about and can replace a
 * default such as the count.
 */
const piece = (id: number, itemId: number, more: Partial<Messages['ItemRecord']> = {}): object => ({
  id,
  itemId,
  quality: 1,
  count: 1,
  equipSrc: EquipSrc_Role,
  ...more,
});
/** Life and attack count 1, all else nothing. */
const tables = (more: object): void => IntfcProxy.getCnfMgr().registerTables({ fccalcfactor: { 1: { hp: 1, atk: 1 } }, ...more });
/**
 * Career 1 matters as much as the level: rows with another profession are then closed to the role.
 */
const level = (lv: number): void => server.push('RoleInfoNty', { lv, career: 1, attrs: [] });

test('the bag keeps what comes in parts, and counts by source and item', () => {
  server.push('EquipmentBagNty', { equipments: [piece(1, 101), piece(2, 101, { count: 0 })] });
  server.push('EquipmentBagNty', { equipments: [piece(3, 101, { equipSrc: 51 })] });
  server.push('EquipmentCreateNty', { equipments: [piece(4, 101, { count: 3 })] });
  // Source 1 gives 1 + 1 + 3 = 5, so a piece that arrives with count 0 counts as one. The piece of
  // source 51 stays out of that sum, while the last number counts pieces of both sources and
  // ignores their counts.
  expect([EquipMgr.ins().getItemCount(1, 101), EquipMgr.ins().getItemCount(51, 101), EquipMgr.ins().getEquipmentCount()]).toEqual([5, 1, 4]);
  // Id 99 was never in the bag; deleting it must do no harm. Without piece 4 the sum falls from 5
  // to 2.
  server.push('EquipmentDeleteNty', { ids: [4, 99] });
  expect([EquipMgr.ins().getItemCount(1, 101), EquipMgr.ins().getEquipmentById(4)]).toEqual([2, null]);
});

test('the better piece is one that the role can wear and that beats the worn one', () => {
  tables({
    equipment: {
      1: { type: 1, attr_type1: 2, attr_val1: 10 },
      2: { type: 1, lv: 20, attr_type1: 2, attr_val1: 50 },
      3: { type: 1, profession: 2, attr_type1: 2, attr_val1: 99 },
    },
  });
  // Piece 2 is the same item as the worn piece 1, so it cannot beat it. Piece 3 needs level 20,
  // and piece 4 is the strongest but belongs to profession 2.
  server.push('EquipmentBagNty', { equipments: [piece(1, 1), piece(2, 1), piece(3, 2), piece(4, 3)] });
  server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 1 }] });
  level(19);
  // One level short, the role has no candidate left, and the answer is null rather than the worn
  // piece.
  expect(EquipMgr.ins().getCanEquipable(1)).toBeNull();
  level(20);
  expect(EquipMgr.ins().getCanEquipable(1)?.id).toBe(3);
  // This list leaves out the worn piece alone. Pieces that the role cannot wear stay in it.
  expect(
    EquipMgr.ins()
      .getUnequipedEquipmentList()
      .map(({ id }) => id),
  ).toEqual([2, 3, 4]);
});

test('two values of one attribute count once in the score', () => {
  tables({ equipment: { 7: { type: 1, attr_type1: AttrType_Hp, attr_val1: 100, attr_type2: AttrType_Hp, attr_val2: 30 } } });
  // The later value replaces the earlier one, so the score is 30 and not 130.
  expect(EquipMgr.ins().getEquipmentScore(7, 1)).toBe(30);
});

test('a piece counts by its quality, and a slot at its last level costs nothing more', () => {
  tables({
    equipment: { 7: { type: 1, attr_type1: AttrType_Hp, attr_val1: 100 } },
    equipment_quality: { 1: { factor: 1 }, 4: { factor: 2 } },
    equipment_qianghua: { 10000: { cost: 5 }, 10001: { cost: 5 } },
  });
  // The factor of the quality multiplies the score: 100 × 1 for quality 1 and 100 × 2 for quality
  // 4.
  expect([1, 4].map((quality) => EquipMgr.ins().getEquipmentScore(7, quality))).toEqual([100, 200]);
  // Rows are keyed by slot × 10000 + level. Level 1 has a cost in its own row, but no row 10002
  // follows, so it is the last level and the cost reads 0.
  expect([0, 1].map((lv) => EquipCfg.ins().getQianghuaCost(1, lv))).toEqual([5, 0]);
});

test('only a gold piece is ranked up', () => {
  server.push('EquipmentBagNty', { equipments: [piece(1, 101, { quality: GOLDEQUIP_QUALITY }), piece(2, 101, { quality: 3 })] });
  const gold = [1, 2].map((id) => {
    // Each pass puts another piece into slot 1, so the same slot is asked first with gold and then
    // with quality 3.
    server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: id }] });
    return EquipMgr.ins().getGoldEquipedByType(1)?.id;
  });
  expect(gold).toEqual([1, undefined]);
});

test('slots, masters and worn pieces add up', () => {
  // Life stands twice in this row on purpose: sums of attributes and the capacity treat the repeat
  // differently.
  const master = { attr_type1: AttrType_Hp, attr_val1: 5, attr_type2: AttrType_Atk, attr_val2: 7, attr_type3: AttrType_Hp, attr_val3: 11 };
  tables({
    equipment: { 7: { type: 1, attr_type1: AttrType_Hp, attr_val1: 1000 } },
    equipment_qianghua: { 10002: { attr_type1: AttrType_Hp, attr_val1: 20, attr_type2: AttrType_Defense, attr_val2: 9 } },
    equipment_qianghua_master: { 1: master, tblkeyidxs: {} },
  });
  server.push('EquipmentBagNty', { equipments: [piece(1, 7)] });
  // Slot 1 at level 2 reads row 10002, and master level 1 reads the row above.
  server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 1 }], qianghua: { lvs: [{ ck: 1, cv: 2 }], masterLv: 1 } });
  const mgr = EquipMgr.ins();
  // As an attribute, both life values of the master count, which gives 1036. The capacity of the
  // slots is 20, because defense has no weight here and the master is not part of it.
  expect([mgr.getEquipAttrValByAttrType(AttrType_Hp), mgr.getQianghuaFc()]).toEqual([1000 + 20 + 5 + 11, 20]);
  // the last life value alone enters the capacity, and a level past the last one is the last one
  expect([0, 1, 5].map((lv) => mgr.getQianghuaMasterFcByLv(lv))).toEqual([0, 18, 18]);
  // Slots that the message does not name stand at level 0. Slot 1 has level 2, so the first of the
  // lowest is slot 2.
  expect([mgr.getMinQianghuaLv(), mgr.getMinLvQianghuaType()]).toEqual([0, 2]);
});

test.each([
  ['from a slot on', 2, 30, [2, 3]],
  ['nothing, when the first is too dear', 1, 9, []],
  ['up to a slot at its last level', 4, 999, [4]],
])('one request raises %s', (_, start, coin, run) => {
  // Slots 1 to 4 cost 11, 12, 13 and 14 at level 0. From slot 2 with 30 coins the run takes 12 +
  // 13 = 25 and stops, as 14 more would make 39.
  const row = (slot: number): [number, object] => [slot * 10000, { cost: 10 + slot }];
  tables({ equipment_qianghua: Object.fromEntries([row(1), row(2), row(3), row(4), [50001, {}]]) });
  // Slot 5 stands on its one row, 50001, with nothing after it. That ends the run after slot 4,
  // however many coins are left.
  server.push('EquipmentInfoNty', { qianghua: { lvs: [{ ck: 5, cv: 1 }], masterLv: 0 } });
  expect(EquipMgr.ins().getGrowth('qianghua').getAffordableRun(start, coin)).toEqual(run);
});

test.each([
  [1, 2],
  [40, 2],
  [41, 2 + 3],
  [121, 2 + 3 + 5 + 7],
])('at gem level %i the gems of a slot give %i', (lv, value) => {
  // The row of the slot's level holds the values of four gems, and a further one joins after every
  // 40 levels: level 40 gives 2, level 41 gives 2 + 3, and level 121 gives the sum of four.
  tables({ equipment_gem: { [10000 + lv]: { attr_type: AttrType_Hp, attr_val1: 2, attr_val2: 3, attr_val3: 5, attr_val4: 7 } } });
  server.push('EquipmentInfoNty', { gem: { lvs: [{ ck: 1, cv: lv }], masterLv: 0 } });
  expect([EquipMgr.ins().getGemAttrValByAttrType(AttrType_Hp), EquipMgr.ins().getGemFc()]).toEqual([value, value]);
});

test('gold equipment on sale: the highest piece that the role can wear and pay, the first of equals', () => {
  // The type is the slot, so row 6 with type 2 is no candidate for slot 1 in spite of its attack
  // of 80.
  const row = (lv: number, atk: number, type = 1): object => ({ type, lv, attr_type1: AttrType_Atk, attr_val1: atk });
  tables({
    equipment: { 1: row(1, 10), 2: row(10, 50), 3: row(10, 60), 4: row(30, 99), 5: row(5, 70), 6: row(10, 80, 2), 7: row(12, 99), 8: row(13, 9) },
    sysbase: { 52: { visible: 1 } },
  });
  const shop = ShopMgr.getCfg(Shop_GoldEquip);
  vi.spyOn(shop, 'getAllEquipShopEquip').mockReturnValue([5, 2, 3, 4, 6, 7, 8]); // 7 is too dear, 8 worse than the worn one
  vi.spyOn(shop, 'getEquipId').mockImplementation((id) => (id === 3 ? [3, 4] : [id]));
  // The purse holds 8: shop id 7 at a price of 9 is out of reach, the others are just affordable.
  vi.spyOn(shop, 'getGoldCost').mockImplementation((id) => (id === 7 ? 9 : 8));
  vi.spyOn(ShopMgr.getMgr(Shop_GoldEquip), 'getAttrValByShopId').mockReturnValue(8);
  level(20);
  expect(EquipUtil.checkGoldEquipDotImg(1)).toBe(0); // nothing worn there
  server.push('EquipmentBagNty', { equipments: [piece(1, 1, { quality: GOLDEQUIP_QUALITY })] });
  server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 1 }] });
  // Shop ids 5, 2 and 3 remain. Level decides before attack, so 5 loses with level 5 although it
  // has 70 attack. Ids 2 and 3 tie at level 10, and 2 comes first in the shop's list.
  expect(EquipUtil.checkGoldEquipDotImg(1)).toBe(2);
  const best = piece(2, 4, { quality: GOLDEQUIP_QUALITY });
  server.push('EquipmentBagNty', { equipments: [best, piece(3, 9, { equipSrc: EquipSrc_God })] });
  // The role's own piece now has 99 attack, which no offer within reach beats. The god piece over
  // it has an item id without a row, so a comparison with that one would give another result.
  server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 2 }], godWorn: [{ ck: 1, cv: 3 }] });
  expect(EquipUtil.checkGoldEquipDotImg(1)).toBe(0); // the piece beneath the god equipment counts
});
