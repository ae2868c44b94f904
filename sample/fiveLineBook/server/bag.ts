/*
 * Keeps the books of a player in a map by id and tells the client about them. Other modules get a
 * book through bookOf and change that very object, so they must call tellBook afterwards to make
 * the change visible. Adding and dropping send their own message.
 */
import { EquipSrc_FiveLineBook } from '../../../src/common/item/equipSrc';
import { BagType_FiveLineBook } from '../../../src/common/item/itemTypes';
import { AttrType_Exp } from '../../../src/ids/attrTypes';
import { refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

export interface Book {
  id: number;
  itemId: number;
  star: number;
  /** The exp towards the next star. */
  exp: number;
  /**
   * Holds the gained attributes without the exp, which record puts in front of them for the
   * client.
   */
  attrs: [attrType: number, value: number][];
  isSky: boolean;
}
const FIRST_ID = 900_000;
/** Copies that a new role has of each book, so that one can be fed to the other. */
const COPIES = 2;

/** Books lie singly in a bag of their own. */
export const isBook = (itemId: number): boolean => number('tianshu', itemId, 'line') > 0;
/**
 * A new book starts at the lowest star of its item, which need not be the first.
 */
const make = (id: number, itemId: number): Book => ({ id, itemId, star: number('tianshu', itemId, 'min_star'), exp: 0, attrs: [], isSky: false });
const bag = perRole(() => {
  const itemIds = rowIds('item')
    .filter(isBook)
    .flatMap((itemId) => Array.from({ length: COPIES }, () => itemId));
  return new Map(itemIds.map((itemId, i) => [FIRST_ID + i, make(FIRST_ID + i, itemId)]));
});

const record = ({ id, itemId, star, exp, attrs, isSky }: Book) => ({
  id,
  itemId,
  count: 1,
  lv: star,
  stage: Number(isSky),
  quality: number('item', itemId, 'quality'),
  equipSrc: EquipSrc_FiveLineBook,
  advAttrs: [[AttrType_Exp, exp] as const, ...attrs].map(([ck, cv]) => ({ ck, cv })),
});
export const tellBag = (player: Player): void =>
  player.push('BagInfoNty', { bagType: BagType_FiveLineBook, items: [...bag(player).values()].map(record) });
/**
 * Refuses an unknown id, so callers can use the result without a check.
 */
export const bookOf = (player: Player, id: number): Book => bag(player).get(id) ?? refuse('unmet');
export const countBooks = (player: Player, itemId: number): number => [...bag(player).values()].filter((book) => book.itemId === itemId).length;

export const tellBook = (player: Player, book: Book): void => player.push('BagItemChangeNty', { ...record(book), bagType: BagType_FiveLineBook });
/**
 * The object itself stays intact, so a caller may still read its stars and exp after the drop. The
 * count of 0 tells the client that the book is gone.
 */
export function drop(player: Player, book: Book): void {
  bag(player).delete(book.id);
  player.push('BagItemChangeNty', { ...record(book), count: 0, bagType: BagType_FiveLineBook });
}
export function gainBooks(player: Player, itemId: number, count: number): void {
  // Taken once, before the loop adds to the map: with 900003 as the highest id, two new books get
  // 900004 and 900005.
  const nextId = Math.max(FIRST_ID, ...bag(player).keys()) + 1;
  for (let i = 0; i < count; i++) {
    const book = make(nextId + i, itemId);
    bag(player).set(book.id, book);
    tellBook(player, book);
  }
}
