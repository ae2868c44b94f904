import { AttrType_Atk, AttrType_Defense, AttrType_Gold, AttrType_GoldBind, AttrType_Hp } from '../src/ids/attrTypes';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind } from '../src/ids/costs';
import { countOf, take } from '../sample/common/server';
import { amountOf, changeAmount } from '../sample/role/server/role';
import { priceFactor } from '../sample/kaifuShop/server';
import { refuse } from './server/handlers';
import type { Player } from './server/Player';
import { column, number, rowIds } from './server/tables';

export type Attr = [attrType: number, value: number];

/** A map as messages carry it. */
export const pairs = (map: Iterable<readonly [number, number]>): { ck: number; cv: number }[] => Array.from(map, ([ck, cv]) => ({ ck, cv }));

/** Life, attack and defence of a row, so many times. */
export const basics = (table: string, row: number, times: number, columns = ['hp', 'atk', 'defense']): Attr[] =>
  [AttrType_Hp, AttrType_Atk, AttrType_Defense].map((attrType, i) => [attrType, times * number(table, row, columns[i]!)]);

/** What a row names in `attr_1` to `attr_3`. */
export const named = (table: string, row: number, columns = ['attr_1', 'attr_2', 'attr_3']): Attr[] =>
  columns.map((name) => column<Attr>(table, row, name)).filter((attr) => attr?.length === 2);

/** Kinds of cost that buy missing items: with which money, and the shop's column of their price. */
const buyers: Record<number, readonly [attrType: number, price: string]> = {
  [Cost_AutoBuyGoldBind]: [AttrType_GoldBind, 'goldbind_cost'],
  [Cost_AutoBuyGold]: [AttrType_Gold, 'gold_cost'],
};

/** What buying the items that the role lacks takes of that money; nothing where they are not sold for it. */
function priceOfMissing(player: Player, itemId: number, need: number, price: string): number | undefined {
  const offer = rowIds('goldshop').find((id) => number('goldshop', id, 'itemId') === itemId && number('goldshop', id, price));
  return offer && (need - countOf(player, itemId)) * number('goldshop', offer, price) * priceFactor(player, itemId);
}
/** Takes the items of one step; those that the role lacks are bought, if the kind of cost says so. */
export function pay(player: Player, itemId: number, need: number, costType: number): void {
  const have = Math.min(countOf(player, itemId), need);
  if (have < need) {
    const [money, price] = buyers[costType] ?? refuse('items');
    changeAmount(player, money, -(priceOfMissing(player, itemId, need, price) ?? refuse('items')));
  }
  if (have) take(player, itemId, have);
}
/** The kind of cost where the player only says that missing items be bought: bound gold as long as it suffices. */
export function boundFirst(player: Player, itemId: number, need: number): number {
  const price = priceOfMissing(player, itemId, need, 'goldbind_cost');
  return price !== undefined && price <= amountOf(player, AttrType_GoldBind) ? Cost_AutoBuyGoldBind : Cost_AutoBuyGold;
}
