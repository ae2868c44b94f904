import { EquipSrc_PetExcNeidan, EquipSrc_PetNeidan } from '../../../src/common/item/equipSrc';
import { BagType_Main, BagType_PetNeidan, ItemType_PetExcNeidan, ItemType_PetNeidan } from '../../../src/common/item/itemTypes';
import { refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

export interface Piece {
  id: number;
  itemId: number;
  count: number;
  lv: number;
  stage: number;
  equipSrc: number;
}
const FIRST_ID = 800_000;
/** Copies that a new role has of each neidan, so that one can be taken apart. */
const COPIES = 2;
const kinds: Readonly<Record<number, number>> = { [ItemType_PetNeidan]: EquipSrc_PetNeidan, [ItemType_PetExcNeidan]: EquipSrc_PetExcNeidan };
const kindOf = (itemId: number): number => kinds[number('item', itemId, 'type')] ?? 0;

/** The item is a neidan: each lies singly, with a level of its own; the exclusive ones in the main bag. */
export const isNeidan = (itemId: number): boolean => kindOf(itemId) > 0;
const bagOf = ({ equipSrc }: Piece): number => (equipSrc === EquipSrc_PetNeidan ? BagType_PetNeidan : BagType_Main);

const make = (id: number, itemId: number): Piece => ({ id, itemId, count: 1, lv: 1, stage: 0, equipSrc: kindOf(itemId) });
const bag = perRole(() => {
  const itemIds = rowIds('item')
    .filter(isNeidan)
    .flatMap((itemId) => Array.from({ length: COPIES }, () => itemId));
  return new Map(itemIds.map((itemId, i) => [FIRST_ID + i, make(FIRST_ID + i, itemId)]));
});
export const neidansIn = (player: Player, bagType: number): Piece[] => [...bag(player).values()].filter((piece) => bagOf(piece) === bagType);
export const neidanOf = (player: Player, id: number): Piece => bag(player).get(id) ?? refuse('unmet');
export const countNeidans = (player: Player, itemId: number): number => [...bag(player).values()].filter((piece) => piece.itemId === itemId).length;

export function tellNeidan(player: Player, piece: Piece): void {
  if (piece.count) bag(player).set(piece.id, piece);
  else bag(player).delete(piece.id);
  player.push('BagItemChangeNty', { ...piece, bagType: bagOf(piece) });
}
/** Adds neidans, one by one; they go only by being taken apart. */
export function gainNeidans(player: Player, itemId: number, count: number): void {
  const nextId = Math.max(FIRST_ID, ...bag(player).keys()) + 1;
  for (let i = 0; i < count; i++) tellNeidan(player, make(nextId + i, itemId));
}
