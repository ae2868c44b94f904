/*
 * Answers calls for xiantong: it checks the type and the limit, takes the price unless the call is
 * free, draws the prizes and hands them out. The free call and the count of ordinary calls are
 * kept per player and pushed after each call.
 */
import { countOf, gain, take } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const CALLS = 'xiantong_treasure';
const ORDINARY = 1;
const ONE_FOR_GOLD = 2;

const state = perRole(() => ({ isFree: true, count: 0 }));
export const dawned = state.renew;
export const entered = (player: Player): void => player.push('XianTongTreasureNty', state(player));

/** A xiantong comes as the item that activates it. */
function prize(table: string, isFree: boolean): { itemId: number; count: number } {
  const rows = rowIds(table);
  // A free call takes the first row, so the order of the table matters; others draw each row with
  // equal chance.
  const row = rows[isFree ? 0 : Math.floor(Math.random() * rows.length)]!;
  return { itemId: number(table, row, 'item_id') || number('xiantong', number(table, row, 'xiantong_id'), 'act_item_id'), count: 1 };
}
/**
 * Items pay the whole price or none of it: with 9 of 10 needed, all 9 stay and the currency is
 * charged.
 */
function pay(player: Player, type: number): void {
  const [itemId, need] = column<[number, number]>(CALLS, type, 'cost_item');
  const [currency, amount] = column<[number, number]>(CALLS, type, 'cost_kvs');
  if (countOf(player, itemId) >= need) take(player, itemId, need);
  else changeAmount(player, currency, -amount);
}

export const handlers: Handlers = {
  XianTongTreasureReq: ({ type }, player) => {
    const mine = state(player);
    // The limit holds for ordinary calls alone.
    if (!rowIds(CALLS).includes(type) || (type === ORDINARY && mine.count >= globals.xiantong_ordinary_call_count!)) refuse('tries');
    const isFree = type === ONE_FOR_GOLD && mine.isFree; // brings the best there is
    if (isFree) mine.isFree = false;
    else pay(player, type);
    // Counts calls, not prizes, so a call that brings several still adds 1.
    if (type === ORDINARY) mine.count++;
    const table = `xiantong_view_${type === ORDINARY ? 'ordinary' : 'advanced'}`;
    const itemList = Array.from({ length: number(CALLS, type, 'count') }, () => prize(table, isFree));
    gain(
      player,
      itemList.map(({ itemId, count }) => [itemId, count] as const),
    );
    player.push('XianTongTreasureNty', mine);
    return { type, itemList };
  },
};
