/*
 * Pushes a role's equipment to the client for the equipment panels: a bag of gold and plain
 * pieces, then the slots with their levels. The panels share this one state, and the tip panel
 * also gets a piece of its own as data.
 */
import * as Panel from '../../src/ids/panels';
import { EquipSrc_Role } from '../../src/role/equip/slots';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/**
 * Used as field names of the EquipmentInfoNty message.
 */
const kinds = ['qianghua', 'jinglian', 'duanlian', 'gem'];
const GOLD = 7;

/** Slots on their way, half of them with gold pieces, and things for the furnace. */
export function equipRole(): void {
  fillBag();
  const piece = (id: number, itemId: number, quality: number): object => ({ id, itemId, quality, count: 1, equipSrc: EquipSrc_Role });
  const gold = [301, 302, 303, 304, 305].map((itemId, i) => piece(100 + i, itemId, GOLD));
  // Qualities go 1, 2, 3, 4 and start over. The ids begin at 200, clear of the gold pieces at 100
  // to 104.
  const junk = [101, 102, 103, 104, 105, 106, 107, 201, 202, 203].map((itemId, i) => piece(200 + i, itemId, 1 + (i % 4)));
  server.push('EquipmentBagNty', { equipments: [...gold, ...junk] });
  // Slots 1 to 4 are at level 4, the other six at 3, so the lowest level over all slots is 3.
  const lvs = Array.from({ length: 10 }, (_, i) => ({ ck: i + 1, cv: i < 4 ? 4 : 3 }));
  // Worn pieces are named by their id in the bag, not by item: slots 1 to 5 wear the gold pieces
  // 100 to 104 pushed above.
  server.push('EquipmentInfoNty', {
    worn: [100, 101, 102, 103, 104, 6, 7, 8].map((cv, i) => ({ ck: i + 1, cv })),
    shengpin: [1, 2, 3].map((type) => ({ type, lv: 1, star: 2 })),
    ...Object.fromEntries(kinds.map((kind) => [kind, { lvs, masterLv: kind === 'gem' ? 1 : 0 }])),
  });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_EquipUI]: { prepare: equipRole },
  [Panel.Panel_EquipSmelt]: { prepare: equipRole },
  [Panel.Panel_EquipRonglianSelUI]: { prepare: equipRole },
  [Panel.Panel_EquipTipUI]: { data: { equipment: { itemId: 301, quality: 4 } }, prepare: equipRole },
  [Panel.Panel_GoldEquipMaster]: { prepare: equipRole },
};
