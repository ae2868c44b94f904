/*
 * Plays the part of the server and of the player's finger against the real managers and panels.
 * Messages are pushed to set up bags, pets and worn neidans; then the tests tap buttons and look
 * at the requests sent, the tips, the badges and what the panels show. The short helpers build
 * those messages, and beforeEach gives each test the same two pets. Apart from the first test,
 * which registers small tables of its own, the numbers come from the config that the scene
 * provides.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { hold, sent, server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { FuncMgr } from '../../app/FuncMgr';
import { allAllies } from '../../battle/fightRules';
import type { Ally } from '../../battle/sim/SimActorData';
import { SimKind } from '../../battle/unitKinds';
import { BagMgr } from '../../common/item/BagMgr';
import { BagType_PetNeidan } from '../../common/item/itemTypes';
import { Look_ExcNeidan } from '../../common/model/slots';
import { getPetModelData } from '../../common/roleLooks';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_pet } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { Tab_NeidanStage, Tab_NeidanUpgrade } from '../tabs';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanFenjieItem_IR } from './PetExcNeidanFenjieItem_IR';
import type { PetExcNeidanFenjieUI } from './PetExcNeidanFenjieUI';
import type { PetExcNeidanUI } from './PetExcNeidanUI';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';
import { PetNeidanCfg } from './PetNeidanCfg';
import type { PetNeidanFenjieUI } from './PetNeidanFenjieUI';
import { PetNeidanFenjieItem_IR } from './PetNeidanFenjieItem_IR';
import { PetNeidanMgr } from './PetNeidanMgr';
import { PetNeidanSelItem_IR } from './PetNeidanSelItem_IR';
import type { PetNeidanSelUI } from './PetNeidanSelUI';
import type { PetNeidanUI } from './PetNeidanUI';

/**
 * Both pets are given to the player in beforeEach. KYLIN is the one that most tests dress, FOX the
 * one to compare with.
 */
const FOX = 1;
const KYLIN = 2;
const OWN_OF_KYLIN = 11832;
/**
 * PLAIN has the lower quality of the two: it has no stages, and a pet of quality 4 may wear it but
 * not FINE.
 */
const PLAIN = 11811;
const FINE = 11821; // both for the first slot
/**
 * The items that raising costs: the badge test holds the first three for level and stage, the
 * stage test needs SAND and DEW, and OWN_ESSENCE is for the exclusive neidan.
 */
const ESSENCE = 11800;
const SAND = 11801;
const DEW = 11802;
const OWN_ESSENCE = 11803;
const mgr = (): PetNeidanMgr => PetNeidanMgr.ins();
/**
 * Puts one neidan into the neidan bag or, under an id already there, changes it.
 */
const neidan = (id: number, itemId: number, lv = 1, stage = 0): void =>
  server.push('BagItemChangeNty', { bagType: BagType_PetNeidan, id, itemId, lv, stage, count: 1 });
/**
 * Without a bagType the item goes to the main bag, which is where exclusive neidans are kept. A
 * count of 0 takes it out.
 */
const exclusive = (id: number, itemId: number, lv = 1, count = 1): void => server.push('BagItemChangeNty', { id, itemId, lv, count });
/**
 * Here ck is the slot's type and cv the id of the neidan in the bag, not its item id.
 */
const wear = (petId: number, type: number, id: number): void =>
  server.push('PetNeidanInsetNty', { petNeidanInsets: [{ petId, parts: [{ ck: type, cv: id }] }] });
const isLit = (petId: number, kind: number): boolean => DotUtil.isPetNeidanDotActive(petId, kind);
const ids = (items: readonly { id: number }[]): number[] => items.map(({ id }) => id);

beforeEach(() => {
  // With all functions reported open, no badge or button stays hidden for want of an unlock.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  enterTestScene();
  DotMgr.ins().initDotTree();
  server.push('RoleInfoNty', { id: 7, lv: 300 });
  // Level 4 is too low for the sixth slot, which opens at 8; the test of the closed slot relies on
  // that.
  for (const typeId of [FOX, KYLIN]) server.push('Aux2InstanceInfoNty', { auxType: AuxType_pet, info: { typeId, lv: 4 } });
});

test.each([
  ['below its first stage', 0, 52],
  ['half a point is rounded up, the bonus of the level is not raised', 1, 65],
  ['a stage without a percentage', 2, 52],
])('what a neidan gives: %s', (_what, stage, value) => {
  // The tables are made up so that the rounding shows. At stage 1 the 50 becomes 62.5, is rounded
  // to 63, and the level's 2 is added: 65. The second attribute, 7, becomes 8.75 and so 9. At
  // stages 0 and 2 nothing is raised, which leaves 52 and 7.
  IntfcProxy.getCnfMgr().registerTables({
    pet_neidan: { 1: { type: 1, quality: 5, attr_1: [1, 50], attr_2: [2, 7] } },
    pet_neidan_upgrade: { 1: { type: 1, quality: 5, lv: 1, attr_1: [1, 2] } },
    pet_neidan_up: { 1: { type: 1, quality: 5, stage: 1, percent: 25 }, 2: { type: 1, quality: 5, stage: 2 } },
  });
  const [hp, atk] = PetNeidanCfg.ins().attrsOf({ itemId: 1, lv: 1, stage });
  expect([hp, atk]).toEqual([
    [1, value],
    [2, stage === 1 ? 9 : 7],
  ]);
});

test('a pet wears what suits its quality; what it gives back is offered again', () => {
  neidan(1, PLAIN);
  neidan(2, FINE);
  neidan(3, FINE);
  wear(KYLIN, 1, 2);
  // Neidan 2 is worn, so it is missing from both lists. Quality 4 admits just the plain one,
  // quality 5 also the other fine one.
  expect([ids(mgr().getUnEquipedNeidansByType(4, 1)), ids(mgr().getUnEquipedNeidansByType(5, 1))]).toEqual([[1], [1, 3]]);
  const panel = openPanel<PetNeidanSelUI>(Panel.Panel_PetNeidanSelUI, { petIdSel: KYLIN, selIndex: 1 });
  // The best neidan stands in the first row, so the tap is for neidan 3, not 1.
  const [best] = rowsOf(panel.itemScroller, PetNeidanSelItem_IR);
  // The second tap comes before the reply and must not send a second request.
  for (let tap = 0; tap < 2; tap++) best.equipBtn.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toMatchObject([{ petId: KYLIN, partType: 1, petNeidanId: 3 }]);
  // The reply puts 3 in the slot and frees 2, which is offered again beside 1, and the panel
  // closes by itself.
  server.last('PetNeidanInsetReq').reply({ petId: KYLIN, partType: 1, petNeidanId: 3 });
  expect([ids(mgr().getUnEquipedNeidansByType(5, 1)), isOpen(Panel.Panel_PetNeidanSelUI)]).toEqual([[1, 2], false]);
});

test('badges: an empty slot with something for it, then its level and its stage', () => {
  // The numbers are those of Dot_NeidanWear, Dot_NeidanStage and Dot_NeidanLevel.
  const kinds = { equip: 2, stage: 3, level: 4 };
  const lit = (): string[] => Object.entries(kinds).flatMap(([name, kind]) => (isLit(KYLIN, kind) ? [name] : []));
  expect(lit()).toEqual([]);
  neidan(1, PLAIN);
  expect(lit()).toEqual(['equip']);
  wear(KYLIN, 1, 1);
  // There is plenty of each item, so what stays dark from here on is not dark for want of items.
  for (const itemId of [ESSENCE, SAND, DEW]) hold(itemId, 99);
  expect(lit()).toEqual(['level']); // stages begin with a better quality
  neidan(2, FINE, 5);
  wear(KYLIN, 1, 2);
  // Neidan 1 is free again, but the slot is taken, so the badge for equipping stays dark.
  expect(lit()).toEqual(['stage']); // level 5 is the last one
});

// The columns after the name are the stage, the items held, the tips, whether the source of an
// item is offered, and whether a request goes out.
test.each<[string, number, number[], string[], boolean, boolean]>([
  ['with both items', 1, [SAND, DEW], [], false, true],
  ['without the second item', 1, [SAND], [], true, false],
  ['at the top', 3, [SAND, DEW], ['已达最高阶数'], false, false],
])('the stage of a neidan, %s', (_what, stage, held, told, asks, sent) => {
  neidan(1, FINE, 1, stage);
  wear(KYLIN, 1, 1);
  for (const itemId of held) hold(itemId, 9);
  const panel = openPanel<PetNeidanUI>(Panel.Panel_PetNeidanUI, { typeId: KYLIN, tabType: Tab_NeidanStage });
  panel.upBtn.emit(Ev_Tap);
  expect([tips, isOpen(Panel.Panel_ItemSource), server.sent.length > 0]).toEqual([told, asks, sent]);
  // Stage 3 is the last, so there is no cost left to show.
  expect(panel.upCostGrp.visible).toBe(stage < 3);
});

test('the last level of a neidan is told as such', () => {
  neidan(1, FINE, 5);
  wear(KYLIN, 1, 1);
  // The tip takes the place of the request, although no items are held either: the last level is
  // told before any shortage.
  openPanel<PetNeidanUI>(Panel.Panel_PetNeidanUI, { typeId: KYLIN, tabType: Tab_NeidanUpgrade }).upgradeBtn.emit(Ev_Tap);
  expect([tips, server.sent]).toEqual([['已达最高等级'], []]);
});

test('the plainest neidans are offered first to be taken apart', () => {
  neidan(1, FINE);
  neidan(2, PLAIN, 3);
  neidan(3, PLAIN);
  const panel = openPanel<PetNeidanFenjieUI>(Panel.Panel_PetNeidanFenjie);
  // Quality counts before level: the plain ones come first with level 1 ahead of level 3, and the
  // fine one is last despite its level 1.
  expect(rowsOf(panel.itemScroller, PetNeidanFenjieItem_IR).map(({ data }) => data.item.id)).toEqual([3, 2, 1]);
});

test('a closed slot tells its level, and a second tap opens nothing', () => {
  wearSampleSkins();
  const panel = openPanel<PetNeidanUI>(Panel.Panel_PetNeidanUI, { typeId: KYLIN });
  // Place 5 in the list is type 6.
  const last = panel.slotCompList[5];
  // The first tap chooses the slot and the second would open the choice; the pet's level 4 is
  // below the 8 needed, so it doesn't.
  for (let tap = 0; tap < 2; tap++) last.iconImg.emit(Ev_Tap);
  expect([last.lvLabel.text, panel.emptyLabel.text, panel.equipBtn.visible, isOpen(Panel.Panel_PetNeidanSelUI)]).toEqual([
    '8级开启',
    '8级开启',
    false,
    false,
  ]);
});

test('a locked neidan is never taken apart, also when it was chosen before', () => {
  for (const id of [1, 2, 3, 4]) neidan(id, PLAIN);
  server.push('LockNeidanNty', { ids: [1] });
  const panel = openPanel<PetNeidanFenjieUI>(Panel.Panel_PetNeidanFenjie);
  // The rows are fetched anew for each step, so a redraw in between can't leave the test holding
  // old ones.
  const rows = (): PetNeidanFenjieItem_IR[] => rowsOf(panel.itemScroller, PetNeidanFenjieItem_IR);
  expect(rows().map(({ selBtn }) => selBtn.enabled)).toEqual([false, true, true, true]);
  // Chooses neidans 2, 3 and 4, the ones that are not locked yet.
  for (const at of [1, 2, 3]) {
    const { selBtn } = rows()[at];
    selBtn.selected = true;
    selBtn.emit(Ev_Change);
  }
  rows()[1].lockImg.emit(Ev_Tap);
  server.last('LockNeidanReq').reply({ type: 1, id: 2 });
  // Neidan 4 becomes locked by the server alone, without a tap, while it is chosen.
  server.push('LockNeidanNty', { ids: [1, 2, 4] });
  rows()[1].lockImg.emit(Ev_Tap); // a double tap doesn't unlock it again
  expect(sent('LockNeidanReq')).toBe(1);
  panel.fenjieBtn.emit(Ev_Tap);
  // Of the three chosen, 2 was locked by the tap and 4 by the message, which leaves 3.
  expect(server.last('PetNeidanResolveReq').message.petNeidanIds).toEqual([3]);
});

test('an exclusive neidan lies in the main bag, changes its pet and goes with the role', () => {
  exclusive(1, OWN_OF_KYLIN);
  // 6 is Dot_ExcNeidanWear. The item belongs to KYLIN alone, so FOX gets no badge.
  expect([isLit(KYLIN, 6), isLit(FOX, 6)]).toEqual([true, false]);
  const panel = openPanel<PetExcNeidanUI>(Panel.Panel_PetExcNeidanUI, { typeId: KYLIN });
  expect([panel.equipGrp.visible, panel.upgradeGrp.visible, panel.neidanNameLabel.text]).toEqual([true, false, '玉麒麟奇丹(1/1)']);
  // Taken before anything is worn, as the value to compare the neidan at level 2 with.
  const preview = PetExcNeidanMgr.ins().getExcNeidanFc(KYLIN);
  panel.equipBtn.emit(Ev_Tap);
  expect(server.last('PetExcNeidanUpgradeReq').message).toMatchObject({ petId: KYLIN, opType: 3 });
  // Here ck is the pet and cv the id in the bag.
  server.push('PetExcNeidanInsetNty', { petExcNeidanInsets: [{ ck: KYLIN, cv: 1 }] });
  expect([panel.equipGrp.visible, panel.upgradeGrp.visible, getPetModelData(KYLIN)]).toEqual([false, true, { 78: OWN_OF_KYLIN }]);
  hold(OWN_ESSENCE, 9);
  // The same id with a new level stands for the raised neidan. The badge for wearing is out by
  // now, and that of the next level is lit because the essence is held.
  exclusive(1, OWN_OF_KYLIN, 2);
  expect([isLit(KYLIN, 6), isLit(KYLIN, 8), PetExcNeidanMgr.ins().getExcNeidanFc(KYLIN) > preview]).toEqual([false, true, true]);
  exclusive(1, OWN_OF_KYLIN, 2, 0);
  // A neidan that has left the bag counts as level 1.
  expect([PetExcNeidanMgr.ins().getLv(1), BagMgr.ins().getItemCountByItemId(OWN_OF_KYLIN)]).toEqual([1, 0]);
  exclusive(2, OWN_OF_KYLIN);
  PetExcNeidanMgr.ins().clear();
  // After clear() the pet shows its ordinary figure again, though neidan 2 had just been added.
  expect([PetExcNeidanMgr.ins().getUnEquipedExcNeidans(), getPetModelData(KYLIN)]).toEqual([[], { [AuxType_pet]: KYLIN }]);
});

test('what a pet wears is not offered to be taken apart', () => {
  exclusive(1, OWN_OF_KYLIN);
  exclusive(2, OWN_OF_KYLIN);
  server.push('PetExcNeidanInsetNty', { petExcNeidanInsets: [{ ck: KYLIN, cv: 1 }] });
  const panel = openPanel<PetExcNeidanFenjieUI>(Panel.Panel_PetExcNeidanFenjie);
  // The two are of the same item, so it is the id in the bag that tells the worn one from the
  // spare.
  expect(rowsOf(panel.itemScroller, PetExcNeidanFenjieItem_IR).map(({ data }) => data.item.id)).toEqual([2]);
});

test('a pet fights with what its neidans give, and in the figure that it isOpen on the map', () => {
  // Works out the allies anew on each call, so the pet can be compared before and after it gets
  // its neidans.
  const fighter = (): Ally => allAllies().find(({ type }) => type === SimKind.Pet)!;
  // KYLIN takes the first of four places in battle; the zeros are empty places.
  server.push('Aux2BriefInfoNty', { auxType: AuxType_pet, battles: [KYLIN, 0, 0, 0] });
  const plain = fighter();
  neidan(1, PLAIN);
  wear(KYLIN, 1, 1);
  exclusive(2, OWN_OF_KYLIN);
  server.push('PetExcNeidanInsetNty', { petExcNeidanInsets: [{ ck: KYLIN, cv: 2 }] });
  server.push('FlyInfoNty', { infos: [{ auxType: AuxType_pet, flyId: 2, huanhua: true }] });
  const { protoId, skin_data, base_val_data } = fighter();
  const given = [
    PetNeidanCfg.ins().attrsOf({ itemId: PLAIN, lv: 1, stage: 0 }),
    PetExcNeidanCfg.ins().attrsOf({ itemId: OWN_OF_KYLIN, lv: 1, stage: 0 }),
  ];
  const hp = given.flat().reduce((sum, [attrType, value]) => sum + (attrType === AttrType_Hp ? value : 0), 0);
  // The fly look shows in the negated protoId, while the neidan's id in skin_data stays positive.
  expect([plain.protoId, protoId, skin_data![Look_ExcNeidan]]).toEqual([KYLIN, -KYLIN, OWN_OF_KYLIN]);
  // The first check keeps the second from passing with 0 on both sides.
  expect([hp > 0, base_val_data!.hp! - plain.base_val_data!.hp!]).toEqual([true, hp]);
});

test('a pet without an exclusive neidan shows none', () => {
  // A pet whose config names no exclusive neidan; the player doesn't have it either.
  const lion = 3;
  expect(PetExcNeidanMgr.ins().getExcNeidanFc(lion)).toBe(0);
  const panel = openPanel<PetExcNeidanUI>(Panel.Panel_PetExcNeidanUI, { typeId: lion });
  expect([panel.equipGrp.visible, panel.upgradeGrp.visible, panel.skillLabel.text]).toEqual([false, false, '无']);
});
