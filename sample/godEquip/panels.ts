/*
 * Fills the god equipment panels with made-up state, so that each can be opened without playing up
 * to it. playGodEquip starts from playTransferred and pushes the bag, then which pieces are worn,
 * then the level, stage and awakening of the parts. These messages must agree on ids: WORN plus a
 * part is a worn piece, SPARE plus a part a loose one.
 */
import * as Panel from '../../src/ids/panels';
import { EquipSrc_God } from '../../src/role/equip/slots';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playTransferred } from '../profession/panels';

const WORN = 900;
const SPARE = 950;
/**
 * Values rise by 40 with the place in the list, not with the key: key 3 gives 120 and key 7 gives
 * 160.
 */
const pairs = [1, 2, 3, 7].map((ck, i) => ({ ck, cv: 40 * (i + 1) }));
const piece = (id: number, part: number): object => ({ id, itemId: 12770 + part, count: 1, equipSrc: EquipSrc_God, advAttrs: pairs });

/** Six parts wear god equipment, one of them raised as far as it goes; some pieces are left. */
export function playGodEquip(): void {
  playTransferred();
  const parts = [1, 2, 3, 4, 5, 6];
  server.push('EquipmentBagNty', {
    equipments: [...parts.map((part) => piece(WORN + part, part)), ...[1, 2, 8].map((part) => piece(SPARE + part, part))],
  });
  server.push('EquipmentInfoNty', { worn: [], godWorn: parts.map((part) => ({ ck: part, cv: WORN + part })) });
  const advAttrs = [1, 2, 3, 7, 8].map((attrType) => ({ attrType, attrVal: 20 + attrType }));
  // Part 2 stands at level 70, stage 5 and awakening 3. The slice gives part 1 five attributes,
  // part 2 four, and so on down to none for part 6, so lists of different lengths can be seen.
  server.push('GodEquipAllInfoNty', {
    infos: parts.map((type) => ({
      type,
      id: WORN + type,
      lv: [60, 70, 50, 40, 40, 40][type - 1],
      stage: type === 2 ? 5 : 1,
      awakeLv: [1, 3, 0, 0, 0, 0][type - 1],
      advAttrs: advAttrs.slice(0, 6 - type),
    })),
  });
}
/**
 * The same id and item as the spare piece for part 1, 951 and 12771, so the tip matches the bag.
 */
const equipment = { itemId: 12771, advAttrs: pairs, equipId: SPARE + 1 };

export const samples: Record<number, Sample> = {
  [Panel.Panel_GodEquipUI]: { prepare: playGodEquip },
  [Panel.Panel_GodEquipTipUI]: { data: { equipment }, prepare: playGodEquip },
  [Panel.Panel_GodEquipDetailedTipUI]: { data: { partType: 1, lv: 60, equipId: WORN + 1, awakeLv: 2, advAttrs: pairs }, prepare: playGodEquip },
  [Panel.Panel_GodEquipGongmingTipUI]: { prepare: playGodEquip },
  [Panel.Panel_GodEquipUpstageMaterialUI]: { data: { partType: 1, picked: () => {} }, prepare: playGodEquip },
  [Panel.Panel_GodEquipRewardTipUI]: { data: { godEquipId: 12773 }, prepare: playGodEquip },
  [Panel.Panel_GodEquipFenjieUI]: { prepare: playGodEquip },
  [Panel.Panel_GodEquipAwakeMasterUI]: { prepare: playGodEquip },
};
