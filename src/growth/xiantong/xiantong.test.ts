/*
 * Pushes server messages into the managers of the xiantong and reads the outcome back from the
 * bag, the books, the capacity and the fighters. Before each test a few small book tables are
 * registered, and a test adds more where it needs them. The managers are reached through their
 * singletons, so a test has no object of its own to set up: what it pushed so far is its whole
 * state. Several tests therefore ask the same question before and after a message.
 */
import { beforeEach, expect, test } from 'vitest';
import { server } from '../../../testing/server';
import { allAllies } from '../../battle/fightRules';
import { SimKind } from '../../battle/unitKinds';
import { BagType_Xiantong } from '../../common/item/itemTypes';
import { Dot_xiantongMijiUI_replace, Dot_xiantongMijiUI_upgrade } from '../../dot/rules/miji';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Exp } from '../../ids/attrTypes';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { ArmourMgr } from '../aux1/armour/ArmourMgr';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { XiantongMijiCfg } from './miji/XiantongMijiCfg';
import { XianTongBagMgr } from './XianTongBagMgr';
import { XianTongMiJiMgr } from './XianTongMiJiMgr';
import { XiantongUtil } from './XiantongUtil';

const XIANTONG = 1;
const SKILL_BOOK = 501;
const ATTR_BOOK = 502;
const EXP_BOOK = 503;
/**
 * The extra fields are spread last, so they win over the defaults. A book carries no quality of
 * its own unless the test gives one, even though its table row has one.
 */
const book = (id: number, itemId: number, more: object = {}): object => ({ id, itemId, count: 1, equipSrc: 36, ...more });
const own = (typeId: number, more: object = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_xiantong, info: { typeId, lv: 1, ...more } });
/**
 * Sends just the fields that the caller names. That lets a test leave out the itemId or the level
 * and see what the bag makes of it.
 */
const change = (item: object): void => server.push('BagItemChangeNty', { bagType: BagType_Xiantong, ...item });

beforeEach(() => {
  // Level 0 costs 10 exp and level 1 costs 30, while level 2 is the last and costs nothing. The
  // growth rates are per cent for quality 3: an attribute of 200 becomes 300 at a rate of 150.
  IntfcProxy.getCnfMgr().registerTables({
    xiantong_books: {
      [SKILL_BOOK]: { type: 1, quality: 4 },
      [ATTR_BOOK]: { type: 2, quality: 3, attrs: [[1, 200]] },
      [EXP_BOOK]: { type: 3, quality: 6, provide_exp: 20 },
    },
    xiantong_books_upgrade: { 0: { exp: 10 }, 1: { exp: 30 }, 2: { exp: 0 } },
    xiantong_attr_books_growth_rate: { 0: { rate_3: 100 }, 1: { rate_3: 150 } },
  });
});

test('the bag of the xiantong counts what changes, and keeps what a change leaves out', () => {
  const counted = (): number => XianTongBagMgr.ins().getItemCountByItemId(600);
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items: [book(1, SKILL_BOOK, { quality: 4 })] });
  // A second message for the same bag adds to the first instead of replacing it. Item 1 from the
  // line above is still found at the end of this test.
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items: [{ id: 9, itemId: 600, count: 5 }] });
  change({ id: 9, itemId: 600, count: 2 });
  expect(counted()).toBe(2);
  change({ id: 9, count: 0 });
  // An unknown id with a count of 0 must leave no trace, while the line above removes a known item
  // without naming its itemId.
  change({ id: 77, itemId: 600, count: 0 });
  expect(counted()).toBe(0);
  change({ id: 1, count: 1, lv: 2 });
  expect(XianTongBagMgr.ins().getItemById(1)).toMatchObject({ itemId: SKILL_BOOK, quality: 4, equipSrc: 36, lv: 2 });
});

test('a book is worn by a xiantong of the player, or free for others', () => {
  const free = (): number[] =>
    XianTongBagMgr.ins()
      .getUnequipedItemList()
      .map(({ id }) => id);
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items: [book(1, SKILL_BOOK), book(2, ATTR_BOOK)] });
  // The wearing info may come before the xiantong itself. Until the player owns it, its books
  // still count as free; the same info takes effect once the instance arrives, without being sent
  // again.
  server.push('XianTongBookInfoNty', { info: { wearingInfo: [{ xiantongId: XIANTONG, bookUIds: [1, 2] }] } });
  expect(free()).toEqual([1, 2]);
  own(XIANTONG);
  expect(free()).toEqual([]);
  expect(XianTongMiJiMgr.ins().getEquipedItemByType(2, XIANTONG)?.id).toBe(2);
  // until the bag is complete, nobody can tell which kinds are worn
  change({ id: 1, count: 0 });
  expect(XianTongMiJiMgr.ins().getEquipedItemByType(2, XIANTONG)).toBeUndefined();
  expect(XianTongMiJiMgr.ins().getEquipedItemIds(XIANTONG)).toEqual([ATTR_BOOK]);
});

test('a book gives all exp that it has taken in, and those to spend come before those to wear', () => {
  const exp = (cv: number): object => ({ advAttrs: [{ ck: AttrType_Exp, cv }] });
  const items = [book(1, SKILL_BOOK, { lv: 1, ...exp(4) }), book(2, EXP_BOOK, { quality: 6 }), book(3, ATTR_BOOK)];
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items });
  const cfg = XiantongMijiCfg.ins();
  // Book 1 is at level 1 with 4 exp in it: the 10 spent on level 0 and these 4 make 14. With the
  // flag it is the sum up to the next level, 10 + 30 = 40, and the 4 do not count.
  expect([cfg.getTotalExp(1), cfg.getTotalExp(1, true), cfg.getProvideExp(2), cfg.getMaxLv()]).toEqual([14, 40, 20, 2]);
  // Book 2 leads although its quality, 6, is the highest given here, so being there to be spent
  // outweighs quality.
  expect(
    XianTongBagMgr.ins()
      .getUpgradeItemList()
      .map(({ id }) => id),
  ).toEqual([2, 3, 1]);
  // With the flag the value is that of the level after the given one. From level 0 it uses the
  // rate 150, so 200 becomes 300; from level 1 there is no rate for level 2, and the result is 0.
  expect([cfg.getAttrMijiUpAttrVals(ATTR_BOOK, 0, true), cfg.getAttrMijiUpAttrVals(ATTR_BOOK, 1, true)]).toEqual([[300], [0]]);
});

test('a set of books works for its own xiantong alone', () => {
  const set = { attr: [[1, 5]], book_id: [SKILL_BOOK, ATTR_BOOK] };
  // Both sets name the same two books and differ only in their xiantong. One worn book of the two
  // is enough here to make set 7 active.
  IntfcProxy.getCnfMgr().registerTables({ xiantong_jiban: { 7: { ...set, xiantong_id: XIANTONG }, 8: { ...set, xiantong_id: 2 } } });
  change(book(1, ATTR_BOOK));
  server.push('XianTongBookInfoNty', { info: { wearingInfo: [{ xiantongId: XIANTONG, bookUIds: [1] }] } });
  expect([XIANTONG, 2].map((id) => XiantongUtil.getActiveJibanCnfIds(id))).toEqual([[7], []]);
});

test('the star counts for the capacity of a xiantong and in fights; a bare one has one star', () => {
  IntfcProxy.getCnfMgr().registerTables({
    xiantong: { [XIANTONG]: { hp: 1000 } },
    xiantong_upstar: { 1: { type: XIANTONG, lv: 0, hp: 50 }, 2: { type: XIANTONG, lv: 1, hp: 5000 }, 3: { type: XIANTONG, lv: 2, hp: 9000 } },
  });
  const mgr = Aux2Mgr.ins().getMgr(AuxType_xiantong);
  const bare = mgr.getFc(XIANTONG);
  own(XIANTONG);
  const first = mgr.getFc(XIANTONG);
  expect([mgr.getActSkillLv(XIANTONG), mgr.getTotalUpStarHp(), first > bare]).toEqual([1, 50, true]);
  // Without a star in the message the hp came from the row of lv 0, which is 50. Now the row of lv
  // 2 gives 9000 in its place; the 50 and 5000 of the rows below are not added to it.
  own(XIANTONG, { skillUpStar: 2 });
  server.push('Aux2BriefInfoNty', { auxType: AuxType_xiantong, battles: [XIANTONG] });
  const fighter = allAllies().find(({ type }) => type === SimKind.Xiantong);
  expect([mgr.getFc(XIANTONG) > first, fighter?.base_val_data?.hp]).toEqual([true, mgr.getUpHp(XIANTONG) + 9000]);
});

test('the capacity that is told of a xiantong has its armour in it, and it fights with that', () => {
  const mgr = Aux2Mgr.ins().getMgr(AuxType_xiantong);
  // A function, because the fighter has to be looked up again after the armour arrives. It needs
  // the xiantong to be among those in battle, otherwise nothing is found and the read throws.
  const hp = (): number => allAllies().find(({ type }) => type === SimKind.Xiantong)!.base_val_data!.hp!;
  own(XIANTONG);
  server.push('Aux2BriefInfoNty', { auxType: AuxType_xiantong, battles: [XIANTONG] });
  const bare = hp();
  server.push('ArmourInfoNty', { auxType: AuxType_xiantong, aux2Armours: [{ typeId: XIANTONG, armours: [{ partType: 1, stage: 2 }] }] });
  const armour = ArmourMgr.ins().getMgr(AuxType_xiantong).getArmourFc(XIANTONG);
  expect([armour > 0, mgr.getXiantongFc(XIANTONG), hp() > bare]).toEqual([true, mgr.getFc(XIANTONG) + armour, true]);
});

// books 1 and 2 are of skills, of quality 4 and 5; book 3 is of attributes, and book 4 is there to be spent
test.each<[string, worn: number[], spare: number[], lit: boolean[]]>([
  ['a better one than the worn one', [1], [2], [true, false]],
  ['none better', [2], [1], [false, false]],
  ['any for a slot whose neighbour alone is worn', [3], [1], [true, false]],
  ['the second worn one counts for the other slot', [3, 2], [1, 4], [false, true]],
  ['a worn one that is not in the bag yet', [9], [2, 4], [false, false]],
])('badges of the skill book, to replace and to raise it: %s', (_what, worn, spare, lit) => {
  // Ids start at 1 and the array at 0. The worn id 9 matches nothing and is dropped, so the bag
  // lacks a book that the wearing info still names.
  const things = [book(1, SKILL_BOOK, { quality: 4 }), book(2, SKILL_BOOK, { quality: 5 }), book(3, ATTR_BOOK), book(4, EXP_BOOK)];
  own(XIANTONG);
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items: [...worn, ...spare].flatMap((id) => things[id - 1] ?? []) });
  server.push('XianTongBookInfoNty', { info: { wearingInfo: [{ xiantongId: XIANTONG, bookUIds: worn }] } });
  const rules = [Dot_xiantongMijiUI_replace, Dot_xiantongMijiUI_upgrade];
  // The results stand in the order of the rules, first replacing and then raising. In the fourth
  // case the worn book 2 has quality 5 and the spare book 1 only 4, so nothing replaces it, but
  // book 4 can be spent on it.
  expect(rules.map((Rule, i) => new Rule(i + 1, XIANTONG, 1).checkActive())).toEqual(lit);
});
