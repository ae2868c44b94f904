/*
 * Answers the requests about books: composing, wearing, raising stars, cultivating, turning into a
 * sky book, locking and resolving. The books themselves live in the bag module; here are kept just
 * the ids of the worn and locked ones. A handler checks its request first, then takes the cost,
 * changes the book and ends in told, which sends the book, renews the role's attributes and builds
 * the answer. The drawing rules of the treasure activity stand at the end.
 */
import { Lock_On } from '../../../src/common/growth/locks';
import { FiveLineBookTypeList } from '../../../src/growth/fly/fiveLineBook/FiveLineBookTypeList';
import { Activity_KaifuTianshuTreasure } from '../../../src/ids/activities';
import { Cost_ItemOnly } from '../../../src/ids/costs';
import { gain, take } from '../../common/server';
import { type Attr, pay } from '../../../sandbox/growth';
import { attrsChanged } from '../../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { globals, number, rowIds } from '../../../sandbox/server/tables';
import { type Book, bookOf, drop, tellBag, tellBook } from './bag';

/**
 * worn leads from an aux type to a book id, and locked holds book ids. Both must point at books in
 * the bag, which is why worn or locked books cannot be used up.
 */
const state = perRole(() => ({ worn: new Map<number, number>(), locked: new Set<number>() }));
const isWorn = (player: Player, id: number): boolean => [...state(player).worn.values()].includes(id);
const chipOf = ({ itemId }: Book): number => number('tianshu', itemId, 'chip_id');
const chipExp = (chipId: number): number => number('tianshu_cailiao', chipId, 'exp');
/**
 * Exp needed to leave the given star, found by quality and star. No fitting row gives 0, which the
 * callers take as the top star.
 */
const needOf = ({ itemId }: Book, star: number): number => {
  const quality = number('item', itemId, 'quality');
  const row = rowIds('tianshu_star').find((id) => number('tianshu_star', id, 'quality') === quality && number('tianshu_star', id, 'star') === star);
  return row ? number('tianshu_star', row, 'exp') : 0;
};
/** All star exp that a book has taken in. */
function eaten(book: Book): number {
  // With min_star 1, star 3, needs of 100 and 200 and 20 exp towards the next star, this comes to
  // 320.
  let sum = book.exp;
  for (let star = number('tianshu', book.itemId, 'min_star'); star < book.star; star++) sum += needOf(book, star);
  return sum;
}

const info = (player: Player, auxType: number) => {
  // An aux type without a book asks for id 0, which lies below the ids of the bag and is refused.
  const { id, star, exp, attrs } = bookOf(player, state(player).worn.get(auxType) ?? 0);
  return {
    auxType,
    bookId: id,
    bookStar: star,
    StarExp: exp,
    infos: attrs.map(([secondAttrId, secondAttrNum]) => ({ secondAttrId, secondAttrNum })),
  };
};
/** The worn book that a request is about. */
function wornBook(player: Player, auxType: number, id: number): Book {
  if (state(player).worn.get(auxType) !== id) refuse('unmet');
  return bookOf(player, id);
}
/** Those of the books that can be used up. */
function spare(player: Player, ids: readonly number[]): Book[] {
  // The set drops repeated ids, so that a book named twice is not counted twice.
  const books = [...new Set(ids)].map((id) => bookOf(player, id));
  // One unfit book refuses the whole request, before the callers have dropped anything.
  if (books.some(({ id, isSky }) => isSky || isWorn(player, id) || state(player).locked.has(id))) refuse('unmet');
  return books;
}
/** What the worn books give. */
export const roleAttrs = (player: Player): Attr[] => [...state(player).worn.values()].flatMap((id) => bookOf(player, id).attrs);
/**
 * Call it after the book has changed, since both the messages and the answer read its present
 * state.
 */
function told(player: Player, auxType: number, book: Book) {
  tellBook(player, book);
  attrsChanged(player);
  return { info: info(player, auxType) };
}

function feed(book: Book, exp: number): void {
  book.exp += exp;
  // The need is read anew after each star. From 250 exp with needs of 100 and then 120, the book
  // rises two stars and keeps 30. At the top star the need is 0, the loop ends and the remaining
  // exp stays on the book.
  for (let need = needOf(book, book.star); need && book.exp >= need; need = needOf(book, book.star)) {
    book.exp -= need;
    book.star++;
  }
}
/** A cultivation brings a missing attribute, or raises all of them by this part of their top value. */
const PARTS = 5;
const maxOf = ({ itemId }: Book, attrType: number): number => number('tianshu_attr', attrType, `max_${number('tianshu', itemId, 'line')}`);
function cultivate(book: Book): void {
  const missing = rowIds('tianshu_attr').find((attrType) => !book.attrs.some(([known]) => known === attrType));
  const hasRoom = book.attrs.length < number('tianshu', book.itemId, 'attr_num');
  // With a top value of 1000, a new attribute comes in at 200 and four raises bring it to 1000,
  // where the minimum holds it. Raising starts once no attribute is missing or attr_num is
  // reached.
  if (missing && hasRoom) book.attrs.push([missing, maxOf(book, missing) / PARTS]);
  else book.attrs = book.attrs.map(([attrType, value]) => [attrType, Math.min(value + maxOf(book, attrType) / PARTS, maxOf(book, attrType))]);
}

export const entered = (player: Player): void => {
  const { worn, locked } = state(player);
  tellBag(player);
  player.push('TianShuNty', { infos: [...worn.keys()].map((auxType) => info(player, auxType)), lockIds: [...locked] });
};

export const handlers: Handlers = {
  // bookId is an item id here, whereas LockTianShuBookReq uses the same name for the id of a
  // single book.
  ComposeTianShuReq: ({ bookId }, player) => {
    take(player, number('tianshu', bookId, 'chip_id'), number('tianshu', bookId, 'chip_num'));
    gain(player, [[bookId, 1]]);
  },
  SlotTianShuReq: ({ bookUid, auxType }, player) => {
    // A book can be worn in one place at a time. Setting a taken aux type replaces the former
    // book, which stays in the bag.
    if (!FiveLineBookTypeList.includes(auxType) || isWorn(player, bookUid)) refuse('unmet');
    const book = bookOf(player, bookUid);
    state(player).worn.set(auxType, bookUid);
    return told(player, auxType, book);
  },
  UpTianShuStarReq: ({ bookUid, auxType, bookCipDict, bookDict }, player) => {
    const book = wornBook(player, auxType, bookUid);
    // The book being raised is worn, so spare also keeps it from being its own food.
    const food = spare(
      player,
      bookDict.map(({ ck }) => ck),
    );
    // Chips of another kind, or with a count of 0 or less, are left out rather than refused.
    const chips = bookCipDict.filter(({ ck, cv }) => ck === chipOf(book) && cv > 0);
    if (!needOf(book, book.star) || !(chips.length + food.length)) refuse('unmet');
    for (const { ck, cv } of chips) take(player, ck, cv);
    for (const eatenBook of food) drop(player, eatenBook);
    // A fed book is worth its star exp and the chips that it costs to compose: 320 eaten plus 10
    // chips of 5 exp make 370.
    const ofBooks = food.reduce((sum, it) => sum + eaten(it) + number('tianshu', it.itemId, 'chip_num') * chipExp(chipOf(it)), 0);
    feed(
      book,
      chips.reduce((sum, { ck, cv }) => sum + cv * chipExp(ck), ofBooks),
    );
    return told(player, auxType, book);
  },
  TianShuSecondAttrDevelopReq: ({ bookUid, auxType, costType }, player) => {
    const book = wornBook(player, auxType, bookUid);
    if (book.isSky) refuse('unmet');
    pay(player, globals.tianshu_cultivate_item_id!, globals.tianshu_cultivate_item_cnt!, costType);
    take(player, chipOf(book), globals.tianshu_cultivate_chip_cnt!);
    cultivate(book);
    return told(player, auxType, book);
  },
  /** Makes a sky book of a full one. */
  TianShuBreakReq: ({ bookType, auxType }, player) => {
    // bookType carries the id of the worn book here.
    const book = wornBook(player, auxType, bookType);
    // Full means that the number of attributes reaches attr_num and that none is below its top
    // value.
    const isFull =
      book.attrs.length === number('tianshu', book.itemId, 'attr_num') && book.attrs.every(([type, value]) => value >= maxOf(book, type));
    if (book.isSky || !isFull) refuse('unmet');
    pay(player, globals.tianshu_break_item_id!, globals.tianshu_break_item_cnt!, Cost_ItemOnly);
    book.isSky = true;
    return told(player, auxType, book);
  },
  LockTianShuBookReq: ({ bookId, type }, player) => {
    const { locked } = state(player);
    if (type === Lock_On) locked.add(bookId);
    else locked.delete(bookId);
    return { bookId, type };
  },
  BookResolveReq: ({ bookIds }, player) => {
    const books = spare(player, bookIds);
    const chips = new Map<number, number>();
    for (const book of books) {
      // The composing chips come back whole, the star exp in part and rounded down: 320 exp at 5
      // per chip is 64 chips, 80 percent of that gives 51, and with 10 for composing the player
      // gets 61.
      const refund = Math.floor((eaten(book) / chipExp(chipOf(book))) * (globals.tianshu_resolve_percent! / 100));
      chips.set(chipOf(book), (chips.get(chipOf(book)) ?? 0) + number('tianshu', book.itemId, 'chip_num') + refund);
      drop(player, book);
    }
    gain(player, [...chips]);
  },
};

export const runs = { opening: [Activity_KaifuTianshuTreasure] };
export const draws: Record<number, DrawRules> = {
  [Activity_KaifuTianshuTreasure]: {
    table: 'tianshu_xunbao',
    ticket: 'tianshuling_itemId',
    // The number of draws is itself the row that holds the price and the score.
    gold: (count) => number('tianshu_xunbao_consume', count, 'cost'),
    drawn: (player, count) => gain(player, [[globals.tianshu_xunbao_score_id!, number('tianshu_xunbao_consume', count, 'score')]]),
  },
};
