import type { Messages } from '../../../src/ids/messages';
import { named, pairs } from '../../../sandbox/growth';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

export type Hunyu = Fields<Messages['FengmoHunyu']> & { id: number; itemId: number; quality: number };
const TABLE = 'fm_hunyu';
const FIRST_ID = 1_000_000;
/** The hunyu that a role has before it builds any. */
const GIFTS = [12621, 12622, 12623, 12624, 12621, 12625];

const make = (id: number, itemId: number): Hunyu => ({
  id,
  itemId,
  quality: number(TABLE, itemId, 'quality'),
  advAttrs: pairs(named(TABLE, itemId)),
});
const bag = perRole(() => ({ items: GIFTS.map((itemId, i) => make(FIRST_ID + i, itemId)), nextId: FIRST_ID + GIFTS.length }));

/** The item is a hunyu: each lies singly, in a bag of its own. */
export function isHunyu(itemId: number): boolean {
  return number(TABLE, itemId, 'type') > 0;
}
export const hunyusOf = (player: Player): readonly Hunyu[] => bag(player).items;
export function countHunyus(player: Player, itemId: number): number {
  return bag(player).items.filter((item) => item.itemId === itemId).length;
}

export const tellHunyus = (player: Player): void => player.push('FengmoBagNty', { items: bag(player).items });
export function gainHunyus(player: Player, itemId: number, count: number): void {
  const kept = bag(player);
  for (let i = 0; i < count; i++) kept.items.push(make(kept.nextId++, itemId));
  tellHunyus(player);
}
export function dropHunyus(player: Player, ids: readonly number[]): void {
  bag(player).items = bag(player).items.filter(({ id }) => !ids.includes(id));
  tellHunyus(player);
}
/** The hunyu that comes of a build: any, by chance. */
export const luckyHunyu = (): number => rowIds(TABLE)[Math.floor(Math.random() * rowIds(TABLE).length)]!;
