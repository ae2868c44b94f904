/*
 * Keeps a bag of mingge for each role and tells the client about it. Gained items are resolved to
 * the mingge they contain, stored under fresh ids and announced; adding and dropping push just the
 * entries they touch, while tellAll sends the whole bag. The lookups hand out the stored objects
 * themselves, so whoever changes lv or stage has to call tell afterwards.
 */
import { EquipSrc_GoldenMingge, EquipSrc_Mingge } from '../../../src/common/item/equipSrc';
import { ItemType_GoldenMingge, ItemType_MinggePack } from '../../../src/common/item/itemTypes';
import type { Messages } from '../../../src/ids/messages';
import { refuse } from '../../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { column, number } from '../../../sandbox/server/tables';

export interface Mingge {
  id: number;
  itemId: number;
  lv: number;
  stage: number;
}
const FIRST_ID = 900_001;
/**
 * A row of mingge_golden with a type above 0 makes an item golden, and qualityOf and record choose
 * their table and equipSrc by this.
 */
export const isGolden = ({ itemId }: { itemId: number }): boolean => number('mingge_golden', itemId, 'type') > 0;
export const qualityOf = (one: { itemId: number }): number => number(isGolden(one) ? 'mingge_golden' : 'mingge', one.itemId, 'quality');

const kept = perRole(() => ({ all: new Map<number, Mingge>(), nextId: FIRST_ID }));
export const minggesOf = (player: Player): Mingge[] => [...kept(player).all.values()];
export const minggeOf = (player: Player, id: number): Mingge => kept(player).all.get(id) ?? refuse('unmet');

const record = (mingge: Mingge, count = 1): Fields<Messages['ItemRecord']> => ({
  ...mingge,
  count,
  quality: qualityOf(mingge),
  equipSrc: isGolden(mingge) ? EquipSrc_GoldenMingge : EquipSrc_Mingge,
});
export const tellAll = (player: Player): void => player.push('MinggeBagNty', { isAll: true, mingges: minggesOf(player).map((one) => record(one)) });
export const tell = (player: Player, ...changed: Mingge[]): void => player.push('MinggeBagNty', { mingges: changed.map((mingge) => record(mingge)) });

export function addMingges(player: Player, itemIds: readonly number[]): Mingge[] {
  const state = kept(player);
  // Dropping does not lower the counter, so ids are not used again: after 900001 and 900002 are
  // dropped, the next is 900003.
  const added = itemIds.map((itemId) => ({ id: state.nextId++, itemId, lv: 1, stage: 0 }));
  for (const mingge of added) state.all.set(mingge.id, mingge);
  tell(player, ...added);
  return added;
}
export function dropMingges(player: Player, ids: readonly number[]): void {
  // All ids are looked up before the first delete, so a missing one is refused while the bag is
  // still whole. The removed entries then go out with count 0.
  const gone = ids.map((id) => minggeOf(player, id));
  for (const { id } of gone) kept(player).all.delete(id);
  player.push('MinggeBagNty', { mingges: gone.map((mingge) => record(mingge, 0)) });
}

/** Items that are a golden mingge, or a pack with one of several others, go into the bag of the mingge. */
const contents = (itemId: number): number[] =>
  number('item', itemId, 'type') === ItemType_GoldenMingge ? [itemId] : column<[number][]>('item', itemId, 'reward').map(([id]) => id);
export const isMinggeItem = (itemId: number): boolean => [ItemType_MinggePack, ItemType_GoldenMingge].includes(number('item', itemId, 'type'));
export const countMingges = (player: Player, itemId: number): number =>
  minggesOf(player).filter((mingge) => contents(itemId).includes(mingge.itemId)).length;
/**
 * Each pick is drawn anew, so one pack item with a count of 2 may give the same mingge twice.
 */
export function gainMingges(player: Player, itemId: number, count: number): void {
  const from = contents(itemId);
  addMingges(
    player,
    Array.from({ length: count }, () => from[Math.floor(Math.random() * from.length)]!),
  );
}
