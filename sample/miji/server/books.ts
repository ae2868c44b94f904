/*
 * Keeps which books each xiantong of a player wears and lets books be spent to raise another. The
 * worn map is the shared state: putting on a book changes it, an upgrade consults it so that worn
 * books are not used up, and entered sends it whole to the client. Exp towards the next level
 * travels inside the book's advAttrs.
 */
import { AttrType_Exp } from '../../../src/ids/attrTypes';
import { AuxType_xiantong } from '../../../src/ids/auxTypes';
import { instanceOf } from '../../aux2/server';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';
import { drop, tellThing, type Thing, thingOf } from '../../xiantong/server';

const LEVELS = 'xiantong_books_upgrade';
/** Xiantong to the books that it wears, one of each type. */
const worn = perRole(() => new Map<number, number[]>());
const isWorn = (player: Player, id: number): boolean => [...worn(player).values()].some((ids) => ids.includes(id));
const typeOf = (player: Player, id: number): number => number('xiantong_books', thingOf(player, id).itemId, 'type');

const expOf = ({ advAttrs }: Thing): number => advAttrs.find(({ ck }) => ck === AttrType_Exp)?.cv ?? 0;
const need = (lv: number): number => number(LEVELS, lv, 'exp');
/** The exp that a book gives when it is spent: its own worth, and all that it has taken in. */
const worth = (book: Thing): number =>
  rowIds(LEVELS).reduce((sum, lv) => sum + (lv < book.lv ? need(lv) : 0), number('xiantong_books', book.itemId, 'provide_exp') + expOf(book));

export const entered = (player: Player): void => {
  const wearingInfo = Array.from(worn(player), ([xiantongId, bookUIds]) => ({ xiantongId, bookUIds }));
  player.push('XianTongBookInfoNty', { info: { wearingInfo } });
};

export const handlers: Handlers = {
  XianTongBookPutOnReq: ({ bookUId, xiantongId }, player) => {
    instanceOf(player, AuxType_xiantong, xiantongId);
    const type = typeOf(player, bookUId);
    // A book already worn, by this xiantong or another, is refused, and so is a type above 2.
    if (isWorn(player, bookUId) || type > 2) refuse('unmet');
    // Book 9 of type 1 put on over 5 (type 1) and 6 (type 2) leaves [6, 9].
    const others = (worn(player).get(xiantongId) ?? []).filter((id) => typeOf(player, id) !== type);
    worn(player).set(xiantongId, [...others, bookUId]);
    return { info: { xiantongId, bookUIds: worn(player).get(xiantongId) } };
  },
  XianTongBookUpgradeReq: ({ bookUId, bookUIds }, player) => {
    const book = { ...thingOf(player, bookUId) };
    // A need of 0 marks a book that can rise no further.
    if (!need(book.lv) || !bookUIds.length || bookUIds.some((id) => id === bookUId || isWorn(player, id))) refuse('unmet');
    const spent = bookUIds.map((id) => thingOf(player, id));
    let exp = spent.reduce((sum, one) => sum + worth(one), expOf(book));
    // With needs of 100 and then 200, 350 exp gives two levels and leaves 50. A need of 0 ends the
    // loop, and what is left stays on the book.
    for (; need(book.lv) && exp >= need(book.lv); book.lv++) exp -= need(book.lv);
    for (const one of spent) drop(player, one);
    tellThing(player, { ...book, advAttrs: [{ ck: AttrType_Exp, cv: exp }] });
  },
};
