/*
 * Fills the client with a player who owns mingge, for the panels that show them. One list of short
 * tuples is expanded by minggeRecord into full records and pushed as the bag; the equip message
 * that follows refers to those records by id. The panels share this one preparation and differ in
 * the data they are opened with.
 */
import { EquipSrc_GoldenMingge, EquipSrc_Mingge } from '../../src/common/item/equipSrc';
import { AttrType_Coin } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** Id, kind, quality, level and stage of awakening. */
type Stone = readonly [id: number, itemId: number, quality: number, lv?: number, stage?: number];
const GOLDEN = 6;
/**
 * Level 1 and stage 0 apply where a tuple stops early, and quality alone decides between the
 * golden and the ordinary source: [3, 14003, 1] becomes an ordinary stone of level 1.
 */
export const minggeRecord = ([id, itemId, quality, lv = 1, stage = 0]: Stone): object => ({
  id,
  itemId,
  quality,
  lv,
  stage,
  count: 1,
  equipSrc: quality === GOLDEN ? EquipSrc_GoldenMingge : EquipSrc_Mingge,
});
/**
 * Ids must stay unique, as the messages below name the stones by them; 1 to 5 are worn.
 */
const stones: readonly Stone[] = [
  [1, 14011, 5, 3],
  [2, 14008, 3, 2],
  [3, 14003, 1],
  [4, 14031, GOLDEN, 4, 2],
  [5, 14032, GOLDEN],
  [11, 14001, 1],
  [12, 14006, 2],
  [13, 14011, 5],
  [14, 14012, 5],
  [15, 14013, 5, 2],
  [16, 14016, 5],
  [17, 14033, GOLDEN, 1, 1],
  [18, 14031, GOLDEN],
];

/** Three ordinary mingge and two golden ones are worn; eight more lie in the bag, four of them red. */
export function playMingge(): void {
  server.push('RoleInfoNty', { name: '云中君', career: 1, lv: 55, attrs: [{ ck: AttrType_Coin, cv: 88_000 }] });
  server.push('MinggeBagNty', { isAll: true, mingges: stones.map(minggeRecord) });
  server.push('MinggeEquipNty', {
    equips: [1, 2, 3].map((part) => ({ ck: part, cv: part })),
    goldenEquips: [
      { ck: 1, cv: 4 },
      { ck: 2, cv: 5 },
    ],
    isSecondGoldenOpen: true,
  });
  server.push('MinggeHuntNty', {
    star: 3,
    cost: 600,
    mingges: [
      { ck: 1, cv: 11 },
      { ck: 2, cv: 12 },
      { ck: 5, cv: 13 },
    ],
    records: [
      { name: '云游子', cfgId: 14011 },
      { name: '青玄', cfgId: 14009 },
    ],
  });
  server.push('BagItemChangeNty', { id: 14050, itemId: 14050, count: 200 });
}

/**
 * Same values as stone 4 in the list; a change to one has to be made in the other.
 */
const golden = minggeRecord([4, 14031, GOLDEN, 4, 2]);
/**
 * The ids in the data belong to stones above: composeIds 13, 14 and 16 are ones of quality 5 and
 * level 1.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_MinggeUI]: { prepare: playMingge },
  [Panel.Panel_MinggeTujianUI]: { prepare: playMingge },
  [Panel.Panel_MinggeDetailTipUI]: { prepare: playMingge },
  [Panel.Panel_MinggeFenjieSelUI]: { prepare: playMingge },
  [Panel.Panel_MinggeComposeUI]: { prepare: playMingge },
  [Panel.Panel_MinggeAwakeUI]: { data: { selType: 1 }, prepare: playMingge },
  [Panel.Panel_MinggeEquipUI]: { data: { partType: 1, minggeType: 1 }, prepare: playMingge },
  [Panel.Panel_MinggeTipUI]: { data: { minggeItem: { itemId: 14031, lv: 4, minggeType: 2, count: 1, id: 4 } }, prepare: playMingge },
  [Panel.Panel_MinggeComposeSelUI]: { data: { composeIds: [13, 14, 16], formulaIds: [14011], selIndex: 2, minggeId: 14032 }, prepare: playMingge },
  [Panel.Panel_MinggeMaterialUI]: { data: { item: golden }, prepare: playMingge },
};
