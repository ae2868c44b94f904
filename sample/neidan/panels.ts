/*
 * Builds one state that all the neidan panels here share. Pets come first, then the pieces in the
 * bag, then the messages on what is worn and locked, which refer to those pieces by id. Panels
 * that need a choice of pet or item get it through data.
 */
import { EquipSrc_PetExcNeidan, EquipSrc_PetNeidan } from '../../src/common/item/equipSrc';
import { BagType_PetNeidan } from '../../src/common/item/itemTypes';
import * as Panel from '../../src/ids/panels';
import { Tab_ExcNeidanStage } from '../../src/pet/tabs';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playPets } from '../pet/panels';

/** The kylin wears five neidans and its own; some more are in the bag. */
function playNeidans(): void {
  playPets();
  // Without further arguments a piece is at level 1 and stage 0, so the spare ones show both
  // raised and untouched pieces.
  const neidan = (id: number, itemId: number, lv = 1, stage = 0): object => ({ id, itemId, lv, stage, count: 1, equipSrc: EquipSrc_PetNeidan });
  const worn = [neidan(1, 11821, 3, 2), neidan(2, 11812, 5), neidan(3, 11823, 2, 1)];
  const spare = [neidan(11, 11811, 2), neidan(12, 11814), neidan(13, 11815), neidan(14, 11821), neidan(15, 11826, 1, 3), neidan(16, 11821, 4, 1)];
  server.push('BagInfoNty', { bagType: BagType_PetNeidan, items: [...worn, ...spare] });
  // ck is the slot and cv the id of the piece in it. They are equal only because the worn pieces
  // were given the ids 1 to 3 in the order of their slots.
  server.push('PetNeidanInsetNty', { petNeidanInsets: [{ petId: 2, parts: [1, 2, 3].map((ck) => ({ ck, cv: ck })) }] });
  // The ids run from 21 to 24 and the levels are 3, 2, 1 and 3.
  const own = [11832, 11831, 11833, 11831].map((itemId, i) => ({
    id: 21 + i,
    itemId,
    lv: 3 - (i % 3),
    stage: 1,
    count: 1,
    equipSrc: EquipSrc_PetExcNeidan,
  }));
  // Sent one at a time, because the list above is for the neidan bag and these do not lie there.
  for (const item of own) server.push('BagItemChangeNty', item);
  // Pet 2, the same that wears the slots above, has the first of these, id 21.
  server.push('PetExcNeidanInsetNty', { petExcNeidanInsets: [{ ck: 2, cv: 21 }] });
  // One locked piece of each kind, neither of them worn.
  server.push('LockNeidanNty', { ids: [14, 23] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_PetExcNeidanDetailUI]: { data: { typeId: 2 }, prepare: playNeidans },
  [Panel.Panel_PetExcNeidanFenjie]: { prepare: playNeidans },
  [Panel.Panel_PetExcNeidanTipUI]: { data: { itemId: 11831, isInBag: true }, prepare: playNeidans },
  [Panel.Panel_PetExcNeidanUI]: { data: { typeId: 2, tabType: Tab_ExcNeidanStage }, prepare: playNeidans },
  [Panel.Panel_PetNeidanFenjie]: { prepare: playNeidans },
  [Panel.Panel_PetNeidanSelUI]: { data: { petIdSel: 2, selIndex: 1 }, prepare: playNeidans },
  [Panel.Panel_PetNeidanTipUI]: { data: { itemId: 11826, lv: 3, stage: 2 }, prepare: playNeidans },
  [Panel.Panel_PetNeidanUI]: { data: { typeId: 2 }, prepare: playNeidans },
};
