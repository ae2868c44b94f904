/*
 * Sets up a test server with talismans in the slots and in the bag, and lists how to open the
 * talisman panels on that state. playTalismans pushes the role, the bag, the talismans with their
 * slots and then the materials; each sample runs it first, and some add the data that selects a
 * talisman.
 */
import { BagType_Talisman } from '../../src/common/item/itemTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/**
 * Turns pairs of type and value into the row objects of the messages.
 */
const rows = (...values: readonly (readonly [number, number])[]): object[] => values.map(([attrType, attrVal]) => ({ attrType, attrVal }));
/** Id, kind and quality. */
const worn = [
  [1, 13530, 6],
  [2, 13528, 5],
];
/**
 * Laid out as the worn ones. Only these go into the bag message, while the talisman message lists
 * both.
 */
const spare = [
  [3, 13521, 1],
  [4, 13525, 3],
  [5, 13532, 6],
  [6, 13527, 4],
];

/** Two of the four slots hold a talisman, a legendary one first, which has been rolled; four more lie in the bag, and the second of them is locked. */
export function playTalismans(): void {
  server.push('RoleInfoNty', { name: '云中君', career: 1, lv: 55, attrs: [] });
  server.push('BagInfoNty', {
    bagType: BagType_Talisman,
    items: spare.map(([id, itemId, quality]) => ({ id, itemId, quality, count: 1, equipSrc: 26 })),
  });
  // Legendary talismans, those of quality 6, are the ones that get skills.
  const fabaos = [...worn, ...spare].map(([id, itemId, quality]) => ({ id, itemId, skillIds: quality === 6 ? [7004, 7101, 7110] : [] }));
  // The second set of rows is a new roll beside the one in effect.
  const first = { xilianAttrs: rows([1, 900], [2, 290], [3, 60], [7, 30]), updateAttrs: rows([1, 900], [4, 20], [5, 55], [8, 118]) };
  // Slots name their talisman by id; the empty objects are the two free slots.
  server.push('TalismanInfoNty', {
    libs: [{ id: 1, lv: 3, engulfLv: 2, engulfExp: 20 }, { id: 2, lv: 1 }, {}, {}],
    fabaos: [{ ...fabaos[0], ...first }, ...fabaos.slice(1)],
    blockIds: [4],
    makeCount: 6,
  });
  // Six materials, 13501 to 13506, 20 of each.
  for (let itemId = 13501; itemId < 13507; itemId++) server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
}

/**
 * The detail panel gets its slot as data, a copy of the first slot pushed above, so the two should
 * change together. Its id is the kind of talisman, whereas fabaoId and the tip's id 5 mean a
 * single one.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_TalismanUI]: { prepare: playTalismans },
  [Panel.Panel_TalismanTujianUI]: { prepare: playTalismans },
  [Panel.Panel_FabaoTipUI]: { data: { itemId: 13532, canWear: true, slot: 3, id: 5 }, prepare: playTalismans },
  [Panel.Panel_TalismanSlotDetailUI]: { data: { id: 13530, lib: { id: 1, lv: 3, engulfLv: 2, engulfExp: 20 } }, prepare: playTalismans },
  [Panel.Panel_TalismanFenjieUI]: { prepare: playTalismans },
  [Panel.Panel_FabaoTujianTipUI]: { data: { id: 13530 }, prepare: playTalismans },
  [Panel.Panel_TalismanXilianUI]: { data: { selIndex: 1, fabaoId: 1 }, prepare: playTalismans },
};
