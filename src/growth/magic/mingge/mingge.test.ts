/*
 * Checks the mingge rules without panels: what is worn and spare, the filling of recipes, badges,
 * upgrade limits, hunted ids and attribute totals. Each test starts from a fresh scene with the
 * same sample; where it needs another state, it pushes a message as the server would and reads the
 * managers again. The expected numbers are ids and values of that sample, so a change of the
 * sample moves them too.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene } from '../../../../testing/client';
import { minggeRecord, playMingge } from '../../../../sample/mingge/panels';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { ItemType_GoldenMingge, ItemType_MinggePack } from '../../../common/item/itemTypes';
import { fillSlots } from './compose';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeMgr } from './MinggeMgr';
import { MinggeUtil } from './MinggeUtil';

const FRAGMENT = 14050;
const bag = (): MinggeBagMgr => MinggeBagMgr.ins();
/**
 * Keeps undefined in place, so an empty slot shows up in the comparison.
 */
const ids = (records: readonly ({ id: number } | undefined)[]): (number | undefined)[] => records.map((one) => one?.id);
/**
 * A record with count 0 is how the server tells that a mingge has left the bag.
 */
const gone = (...stones: [id: number, itemId: number][]): void =>
  server.push('MinggeBagNty', { mingges: stones.map(([id, itemId]) => ({ id, itemId, count: 0 })) });

beforeEach(() => {
  enterTestScene();
  playMingge();
});

test('a push about worn mingge names only the parts that have changed', () => {
  // Part 2 now wears 12 and part 3 nothing; part 1 is not named and keeps 1, and the golden ones
  // stay too.
  server.push('MinggeEquipNty', {
    equips: [
      { ck: 2, cv: 12 },
      { ck: 3, cv: 0 },
    ],
  });
  expect(MinggeMgr.ins().getEquipedMinggeInfo()).toEqual({ 1: 1, 2: 12, 3: 0, 4: 0, 5: 0, 6: 0 });
  expect(ids(bag().getAllEquiped(Mingge_Golden))).toEqual([4, 5]);
});

test('a set takes one mingge of each type, and what is worn there may be changed for its own', () => {
  expect(ids(bag().getUnequipedMinggeListByPartType(1, Mingge_Ordinary))).toEqual([11, 12, 13, 16]);
  expect(ids(bag().getUnequipedMinggeListByPartType(4, Mingge_Ordinary))).toEqual([12, 16]);
  expect(ids(bag().getUnequipedMinggeListByPartType(7, Mingge_Golden))).toEqual([17, 18]); // of the second set
});

test('the bag counts mingge by their items, packs by what they hold', () => {
  expect(bag().getBagUnequipedMinggeCount(ItemType_GoldenMingge, 14031)).toBe(1);
  expect(bag().getBagUnequipedMinggeCount(ItemType_MinggePack, 6204)).toBe(1);
});

test.each([
  ['what is asked for, and any others', [14013], [15, 13, 14]],
  ['a slot that asks for what is missing stays empty', [14014, 14016], [undefined, 16, 13]],
  ['what is asked for twice is put in once', [14011, 14011], [13, undefined, 14]],
  ['the lowest first', [], [13, 14, 16]],
])('a recipe is filled by itself: %s', (_name, formula, filled) => {
  // With 14011 asked for twice, indexOf gives 0 for the second slot, so that one stays undefined;
  // the third slot takes 14, as 13 is already used.
  expect(ids(fillSlots(formula))).toEqual(filled);
});

test('badges: upgrade, wear, awaken, take apart, make', () => {
  DotMgr.ins().initDotTree();
  const lit = (...types: number[]): boolean[] => types.map((type) => DotMgr.ins().isDotActive(type));
  const HUD = 24;
  const upgrades = [1015, 1020, 1026];
  const equips = [1016, 1019, 1025];
  const takeApart = 1022;
  const make = 1023;
  const awakes = [1021, 1027];
  // One for HUD, three upgrades, three equips, two awakenings, taking apart and making: eleven,
  // all lit by the sample.
  expect(lit(HUD, ...upgrades, ...equips, ...awakes, takeApart, make)).toEqual(Array(11).fill(true));

  hold(FRAGMENT, 4);
  expect(lit(...upgrades)).toEqual([false, false, false]);
  hold(FRAGMENT, 5); // for the green one at level 1
  expect(lit(...upgrades)).toEqual([true, false, false]);
  // Closing the second golden set darkens its two badges and leaves those of the first.
  server.push('MinggeEquipNty', { isSecondGoldenOpen: false });
  expect(lit(1019, 1021, 1025, 1027)).toEqual([true, true, false, false]);
  // Without 13 and 14 there are too few red ones left for the three slots of a golden one.
  gone([11, 14001], [13, 14011], [14, 14012], [17, 14033], [18, 14031]);
  expect(lit(1019, 1021, takeApart, make)).toEqual([false, false, false, false]);
});

test('a mingge at the last level can not be raised, whatever the bag holds', () => {
  expect([9, 10].map((lv) => MinggeUtil.isUpgradeDotActive(1, lv))).toEqual([true, false]);
  expect(MinggeUtil.isUpgradeDotActive(99, 1)).toBe(false); // nobody knows its price
});

test('the hunted mingge of one quality are dropped together, and all when the player has seen them', () => {
  const mgr = MinggeMgr.ins();
  // Read twice, since reading must not use the ids up.
  expect([...mgr.getHuntMinggeIds(), ...mgr.getHuntMinggeIds()]).toEqual([11, 12, 13, 11, 12, 13]);
  mgr.refreshHuntMinggeIds(1);
  expect(mgr.getHuntMinggeIds()).toEqual([12, 13]);
  MinggeUtil.resetHuntMinggeIds();
  expect(mgr.getHuntMinggeIds()).toEqual([]);
});

test('names in the log of the hunts are plain text', () => {
  expect(MinggeUtil.logNameFormat('<b>阿云</b>')).not.toContain('<b>');
});

test('a raised and awakened golden mingge is worth more than a new one of its type', () => {
  const total = (): number | undefined =>
    bag()
      .getAllAttrList()
      .find(({ type }) => type === 1)?.val;
  // Just the growth is compared, so what the other worn ones add drops out.
  const before = total()!;
  server.push('MinggeBagNty', { mingges: [minggeRecord([4, 14031, 6, 5, 3])] });
  expect(total()! - before).toBe(1680 + 600);
});
