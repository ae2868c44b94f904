/*
 * Keeps a role's bag of books, fragments and soul jades. The item tables decide what belongs in it
 * and what a new role starts with. Later changes pass through tellThing, which writes the bag and
 * tells the client in one step, so the two stay alike. A count of 0 means that the thing is gone.
 */
import { EquipSrc_Miji, EquipSrc_OtherBag, EquipSrc_Yuhun } from '../../src/common/item/equipSrc';
import { BagType_Xiantong, ItemType_Miji, ItemType_Yuhun } from '../../src/common/item/itemTypes';
import { refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { yuhunAttrs } from '../yuhun/server/yuhunAttrs';

export interface Thing {
  id: number;
  itemId: number;
  count: number;
  lv: number;
  quality: number;
  equipSrc: number;
  advAttrs: { ck: number; cv: number }[];
}
const FIRST_ID = 700_000;
/** Copies that a new role has of each book that is only there to be spent. */
const SPARE_BOOKS = 4;
const EXP_BOOK = 3;

/**
 * A book without frag_items adds nothing to the set.
 */
const fragments = new Set(
  rowIds('xiantong_books').flatMap((id) =>
    (column<[number, number][] | undefined>('xiantong_books', id, 'frag_items') ?? []).map(([itemId]) => itemId),
  ),
);
/**
 * Gives 0 for an item that does not belong in this bag, which isXiantongThing relies on.
 */
function kindOf(itemId: number): number {
  const type = number('item', itemId, 'type');
  if (type === ItemType_Miji) return EquipSrc_Miji;
  if (type === ItemType_Yuhun) return EquipSrc_Yuhun;
  return fragments.has(itemId) ? EquipSrc_OtherBag : 0;
}
/** Books with their fragments, and soul jades, lie in a bag of their own. */
export const isXiantongThing = (itemId: number): boolean => kindOf(itemId) > 0;

const make = (id: number, itemId: number, count = 1): Thing => ({
  id,
  itemId,
  count,
  lv: 0,
  quality: number('item', itemId, 'quality'),
  equipSrc: kindOf(itemId),
  advAttrs: kindOf(itemId) === EquipSrc_Yuhun ? yuhunAttrs(itemId, 0) : [],
});
/** A new role has one of each, and of some books more; each book lacks its last fragment. */
const bag = perRole(() => {
  const lasts = new Set(
    rowIds('xiantong_books').map((id) => column<[number, number][] | undefined>('xiantong_books', id, 'frag_items')?.at(-1)?.[0]),
  );
  // A book of type 3 gives 4 entries, which become 4 things with ids of their own.
  const itemIds = rowIds('item')
    .filter((itemId) => isXiantongThing(itemId) && !lasts.has(itemId))
    .flatMap((itemId) => Array.from({ length: number('xiantong_books', itemId, 'type') === EXP_BOOK ? SPARE_BOOKS : 1 }, () => itemId));
  return new Map(itemIds.map((itemId, i) => [FIRST_ID + i, make(FIRST_ID + i, itemId)]));
});

export const countThings = (player: Player, itemId: number): number =>
  [...bag(player).values()].reduce((sum, thing) => sum + (thing.itemId === itemId ? thing.count : 0), 0);
export const thingOf = (player: Player, id: number): Thing => bag(player).get(id) ?? refuse('unmet');
/**
 * The object handed in replaces the one in the bag, so a Thing fetched earlier can be out of date
 * after a change.
 */
export function tellThing(player: Player, thing: Thing): void {
  if (thing.count > 0) bag(player).set(thing.id, thing);
  else bag(player).delete(thing.id);
  player.push('BagItemChangeNty', { ...thing, bagType: BagType_Xiantong });
}
/**
 * Works on a copy, so the caller's thing keeps its count.
 */
export const drop = (player: Player, thing: Thing): void => tellThing(player, { ...thing, count: 0 });

/** Fragments lie on one stack, all others singly. */
export function changeThings(player: Player, itemId: number, by: number): void {
  // One above the highest id in the bag; an empty bag gives 700001.
  const nextId = Math.max(FIRST_ID, ...bag(player).keys()) + 1;
  if (kindOf(itemId) !== EquipSrc_OtherBag) {
    for (let i = 0; i < by; i++) tellThing(player, make(nextId + i, itemId));
    return;
  }
  // A missing stack starts at 0. A stack of 3 changed by -3 comes to 0, and tellThing removes it.
  const stack = [...bag(player).values()].find((thing) => thing.itemId === itemId) ?? make(nextId, itemId, 0);
  tellThing(player, { ...stack, count: stack.count + by });
}

export const entered = (player: Player): void => player.push('BagInfoNty', { bagType: BagType_Xiantong, items: [...bag(player).values()] });
