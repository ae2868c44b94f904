/*
 * Answers requests to wear, raise, take apart and lock neidans, and works out the power they give.
 * The pieces live in the bag module; the state here refers to them by id alone, so a worn piece
 * must not leave the bag, or neidanPower would be refused when it looks the piece up. Changes to a
 * piece go through tellNeidan, which stores and pushes it. Whatever alters power ends with
 * powerChanged, after the new state is stored.
 */
import { EquipSrc_PetNeidan } from '../../../src/common/item/equipSrc';
import { BagType_PetNeidan } from '../../../src/common/item/itemTypes';
import { AuxType_pet } from '../../../src/ids/auxTypes';
import { Lock_On } from '../../../src/common/growth/locks';
import { Exc_Inset, Exc_Upgrade } from '../../../src/pet/neidan/PetNeidanMsgHdlr';
import { neidanFc } from '../../../src/pet/neidan/neidanSteps';
import { PetExcNeidanCfg } from '../../../src/pet/neidan/PetExcNeidanCfg';
import { PetNeidanCfg } from '../../../src/pet/neidan/PetNeidanCfg';
import { powerChanged } from '../../role/server/role';
import { instanceOf } from '../../aux2/server';
import { gain, take } from '../../common/server';
import { pairs } from '../../../sandbox/growth';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';
import { neidanOf, neidansIn, type Piece, tellNeidan } from './bag';

type Cost = [itemId: number, count: number] | [];
type Step = 'lv' | 'stage';

/**
 * worn leads from pet to slot to piece id, exclusive from pet straight to piece id.
 */
const state = perRole(() => ({ worn: new Map<number, Map<number, number>>(), exclusive: new Map<number, number>(), locked: new Set<number>() }));
const isWorn = (player: Player, id: number): boolean => {
  const { worn, exclusive } = state(player);
  // The exclusive map joins the slot maps because its values are piece ids too.
  return [...worn.values(), exclusive].some((slots) => [...slots.values()].includes(id));
};

/**
 * The key is at once a field of the piece and a column of the table. For an ordinary neidan, lv
 * leads to the table pet_neidan_upgrade and stage to pet_neidan_up.
 */
const steps: Readonly<Record<Step, readonly [table: string, costs: readonly string[]]>> = {
  lv: ['upgrade', ['item_cost']],
  stage: ['up', ['item_cost', 'item_cost1', 'item_cost2']],
};
/** One step at the price of its row. */
function raise(player: Player, piece: Piece, step: Step): void {
  const stem = piece.equipSrc === EquipSrc_PetNeidan ? 'pet_neidan' : 'pet_exc_neidan';
  const [line, costs] = steps[step];
  const table = `${stem}_${line}`;
  const type = number(stem, piece.itemId, 'type');
  const quality = number(stem, piece.itemId, 'quality');
  // Rows are found by quality, type and present value together, as one table serves many neidans.
  const rowAt = (value: number): number | undefined =>
    rowIds(table).find((id) => number(table, id, 'quality') === quality && number(table, id, 'type') === type && number(table, id, step) === value);
  const row = rowAt(piece[step]);
  // The price is in the row of the present value, but the next row must exist too. If the last row
  // is for level 5, a piece at 5 is refused although its own row is found.
  if (!row || !rowAt(piece[step] + 1)) refuse('unmet');
  for (const name of costs) {
    // An empty cost cell gives no item id and is passed over.
    const [itemId, count] = column<Cost | undefined>(table, row!, name) ?? [];
    if (itemId) take(player, itemId, count!);
  }
  // A changed copy replaces the stored piece under the same id.
  tellNeidan(player, { ...piece, [step]: piece[step] + 1 });
  powerChanged(player);
}
function wearOwn(player: Player, petId: number): void {
  instanceOf(player, AuxType_pet, petId);
  const itemId = number('pet', petId, 'neidan_id');
  // Takes the first copy that no pet wears. A copy on this very pet counts as worn, so asking
  // again swaps in another one or is refused.
  const free = neidansIn(player, 0).find((piece) => piece.itemId === itemId && !isWorn(player, piece.id));
  state(player).exclusive.set(petId, (free ?? refuse('unmet')).id);
  tellExclusive(player);
  powerChanged(player);
}
const tellExclusive = (player: Player): void => player.push('PetExcNeidanInsetNty', { petExcNeidanInsets: pairs(state(player).exclusive) });

/** What the neidans that pets wear add to the power of their role. */
export function neidanPower(player: Player): number {
  const { worn, exclusive } = state(player);
  // Looks each worn id up in the bag, so a raised level or stage counts without any update here.
  const inSlots = [...worn.values()].flatMap((parts) => [...parts.values()]).map((id) => neidanFc(PetNeidanCfg.ins(), neidanOf(player, id)));
  const own = [...exclusive.values()].map((id) => neidanFc(PetExcNeidanCfg.ins(), neidanOf(player, id)));
  return [...inSlots, ...own].reduce((sum, power) => sum + power, 0);
}

export const entered = (player: Player): void => {
  const { worn, locked } = state(player);
  // Lists the ordinary neidans only; exclusive ones belong to the main bag.
  player.push('BagInfoNty', { bagType: BagType_PetNeidan, items: neidansIn(player, BagType_PetNeidan) });
  player.push('PetNeidanInsetNty', { petNeidanInsets: Array.from(worn, ([petId, parts]) => ({ petId, parts: pairs(parts) })) });
  player.push('LockNeidanNty', { ids: [...locked] });
  tellExclusive(player);
};

export const handlers: Handlers = {
  PetNeidanInsetReq: ({ petId, partType, petNeidanId }, player) => {
    instanceOf(player, AuxType_pet, petId);
    const { itemId } = neidanOf(player, petNeidanId);
    // A piece fits only the slot of its own type, and it can be in one place at a time.
    if (number('pet_neidan', itemId, 'type') !== partType || isWorn(player, petNeidanId)) refuse('unmet');
    const { worn } = state(player);
    // A pet without neidans starts from an empty map. Filling a taken slot replaces the id there,
    // and the former piece stays in the bag, free again.
    worn.set(petId, new Map(worn.get(petId)).set(partType, petNeidanId));
    powerChanged(player);
    return { petId, partType, petNeidanId };
  },
  PetNeidanUpLevelReq: ({ petNeidanId }, player) => raise(player, neidanOf(player, petNeidanId), 'lv'),
  PetNeidanUpStageReq: ({ petNeidanId }, player) => raise(player, neidanOf(player, petNeidanId), 'stage'),
  /** Takes neidans apart; each leaves some of what raises its kind. */
  PetNeidanResolveReq: ({ petNeidanIds }, player) => {
    // All ids are looked up first, so one unknown id refuses the request before any piece is gone.
    const pieces = petNeidanIds.map((id) => neidanOf(player, id));
    if (pieces.some(({ id }) => isWorn(player, id) || state(player).locked.has(id))) refuse('unmet');
    // A count of 0 makes tellNeidan delete the piece and tell the client so.
    for (const piece of pieces) tellNeidan(player, { ...piece, count: 0 });
    // The first piece decides for the whole list, so a request should hold one kind only.
    const stem = pieces[0]?.equipSrc === EquipSrc_PetNeidan ? 'pet_neidan' : 'pet_exc_neidan';
    const left = [1, 2, 3].map((i) => globals[`${stem}_fenjie_item_id${i}`] ?? 0).filter((itemId) => itemId);
    // Two of each item per piece: taking 3 apart leaves 6 of each.
    gain(
      player,
      left.map((itemId) => [itemId, 2 * pieces.length]),
    );
  },
  LockNeidanReq: ({ type, id }, player) => {
    const { locked } = state(player);
    // Repeating a lock or unlock changes nothing, as the ids are in a set.
    if (type === Lock_On) locked.add(id);
    else locked.delete(id);
    return { type, id };
  },
  PetExcNeidanUpgradeReq: ({ petId, opType }, player) => {
    if (opType === Exc_Inset) return wearOwn(player, petId);
    // A pet without an exclusive neidan gives id 0, which no piece has, as bag ids start at
    // 800000; neidanOf then refuses.
    const piece = neidanOf(player, state(player).exclusive.get(petId) ?? 0);
    raise(player, piece, opType === Exc_Upgrade ? 'lv' : 'stage');
  },
};
