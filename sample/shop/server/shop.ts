/*
 * Lists what a shop sells and sells it, keeping for each role how much of a row was bought. A
 * request goes through shopKinds to the table of its shop; rowsOf picks the rows, priceOf and
 * pointsOf give the cost, leftOf the amount still allowed, and pay takes the money. Some shops
 * have code of their own and are handed on before that lookup. A sale made here raises the count
 * in bought, and dawned drops counts again. On its first entry a role also gets points to spend.
 */
import { AttrType_GoldBind, AttrType_HaoliPoints, AttrType_LingshiPoints } from '../../../src/ids/attrTypes';
import {
  Shop_Animals,
  Shop_AwakeEquip,
  Shop_Expedition,
  Shop_Fly,
  Shop_Gold,
  Shop_GoldBind,
  Shop_Haoli,
  Shop_JZWD,
  Shop_ResidentMystery,
  Shop_WeeklyDiscount,
  Shop_Yaoshendian,
} from '../../../src/ids/shops';
import { isMonday } from '../../activity/server/calendar';
import { shopKinds, SLOT_SHOPS } from '../../../src/shop/base/shopKinds';
import { animalsOffer, buyAnimals } from '../../animals/server';
import { gain, take } from '../../common/server';
import { gainPieces } from '../../equipment/server/equip';
import { priceFactor } from '../../kaifuShop/server';
import { buyOnSale, SALE } from '../../miscShop/server/sale';
import { buyMystery } from './mysteryShop';
import { buyAwakened } from '../../profession/server';
import { changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';

/** Of one thing for all players of shops that show it. */
const STOCK = 500;
const GOLD_SHOPS = new Set([Shop_Gold, Shop_GoldBind]);
/**
 * Keys are shop and row, as in 12/345, so a row sold in two shops is counted for each of them
 * apart.
 */
const bought = perRole(() => new Map<string, number>());
/** What is sold out there comes back each day, or on Mondays. */
const DAILY_SHOPS = new Set([Shop_Expedition, Shop_Fly, Shop_Yaoshendian, Shop_JZWD]);
const WEEKLY_SHOPS = new Set([Shop_WeeklyDiscount]);
export function dawned(player: Player): void {
  for (const key of bought(player).keys()) {
    // parseInt stops at the slash: 12/345 gives shop 12. A Map may lose its current key while its
    // keys are walked, so no copy is needed.
    const shopId = parseInt(key);
    if (DAILY_SHOPS.has(shopId) || (WEEKLY_SHOPS.has(shopId) && isMonday())) bought(player).delete(key);
  }
}
/**
 * Expects a shop that shopKinds knows; rowsOf and the buying handler refuse others before they
 * call this.
 */
const priceOf = (shopId: number, id: number): number => {
  const { table } = shopKinds[shopId]!;
  // A cost of 0 counts as none and falls back to the price column. If that is 0 too, the row is
  // listed only if it takes points.
  return number(table, id, shopId === Shop_GoldBind ? 'goldbind_cost' : 'gold_cost') || number(table, id, 'price');
};
/** Points that one shop takes beside the money, or in its place. */
const pointsOf = (shopId: number, id: number): number => (shopId === Shop_Haoli ? number(shopKinds[shopId]!.table, id, 'price2') : 0);
/** A table of several shops names the shop of each row. */
const rowsOf = (shopId: number): number[] => {
  const { table } = shopKinds[shopId] ?? refuse('unmet');
  // A row needs a cost in money or points, and its type must be the shop. A row without a type
  // suits whichever shop is asked for, but in the goldshop table only those of GOLD_SHOPS.
  return rowIds(table).filter(
    (id) =>
      (priceOf(shopId, id) || pointsOf(shopId, id)) &&
      (number(table, id, 'type') || (GOLD_SHOPS.has(shopId) || table !== 'goldshop' ? shopId : 0)) === shopId,
  );
};
/** -1 for what can be bought without end. */
function leftOf(player: Player, shopId: number, id: number): number {
  const limit = number(shopKinds[shopId]!.table, id, 'limit_count');
  // With a limit of 5 and 2 bought, 3 are left.
  return limit ? limit - (bought(player).get(`${shopId}/${id}`) ?? 0) : -1;
}
const tokens: Record<number, string> = { 1: 'gold_equip_item_id', 2: 'pet_token_item_id', 3: 'partner_token_item_id' };
function pay(player: Player, shopId: number, id: number, amount: number): void {
  const { table, money = 0, purse = money } = shopKinds[shopId]!;
  const token = tokens[money];
  // Money 1 to 3 is an item whose id stands in globals. Other money is an amount of the role, and
  // the row's attr_type goes before the purse of the shop.
  if (token) take(player, globals[token]!, amount);
  else changeAmount(player, number(table, id, 'attr_type') || purse, -amount);
}

/** Something of every currency, and of what was ever earned of it. */
const START_POINTS = 1000;
const points = new Set(
  Object.values(shopKinds)
    .flatMap(({ money = 0, purse = 0 }) => [money, purse])
    .concat(AttrType_LingshiPoints)
    .filter((type) => type > AttrType_GoldBind),
);
const started = perRole(() => ({ done: false }));
export const entered = (player: Player): void => {
  // The flag keeps a role that enters again from getting the points twice, while the message below
  // goes out at each entry.
  if (!started(player).done) for (const attrType of points) changeAmount(player, attrType, START_POINTS);
  started(player).done = true;
  player.push('ShopAddScoreNty', { attr: Array.from(points, (ck) => ({ ck, cv: START_POINTS })) });
};

export const handlers: Handlers = {
  ShopListReq: ({ shopId }, player) => {
    if (shopId === Shop_Animals) return animalsOffer(player);
    return { products: rowsOf(shopId).map((id) => ({ id, lave: leftOf(player, shopId, id), allLave: STOCK })) };
  },
  ShopBuyingReq: ({ shopId, id: wanted, count }, player) => {
    if (shopId === Shop_ResidentMystery) return buyMystery(player, wanted, count);
    if (shopId === Shop_Animals) return buyAnimals(player, wanted, count);
    if (shopId === SALE) return buyOnSale(player, wanted, count);
    const { table } = shopKinds[shopId] ?? refuse('unmet');
    // In a slot shop the client sends a position in the list, counted from 0, and not a row id. A
    // position beyond the list becomes 0.
    const id = SLOT_SHOPS.has(shopId) ? (rowsOf(shopId)[wanted] ?? 0) : wanted;
    const price = priceOf(shopId, id);
    const score = pointsOf(shopId, id);
    const left = leftOf(player, shopId, id);
    // Without a limit left is -1, so it is compared only from 0 up: with 2 left, a count of 3 is
    // refused.
    if (!(price || score) || count < 1 || (left >= 0 && left < count)) refuse('tries');
    if (shopId === Shop_AwakeEquip) buyAwakened(player, id);
    else {
      const factor = GOLD_SHOPS.has(shopId) ? priceFactor(player, number(table, id, 'itemId')) : 1;
      pay(player, shopId, id, price * count * factor);
      // The score is 0 but for Shop_Haoli, so elsewhere this takes nothing.
      changeAmount(player, AttrType_HaoliPoints, -score * count);
      // A row with equip_id gives pieces of equipment. Another gives its item: a row count of 10
      // bought 3 times makes 30, and a row count of 0 is taken as 1.
      const [piece] = column<number[] | undefined>(table, id, 'equip_id') ?? [];
      if (piece) gainPieces(player, piece, count);
      else gain(player, [[number(table, id, 'itemId'), (number(table, id, 'count') || 1) * count]]);
    }
    // Counted under the row id, not the slot, because leftOf looks it up by that id.
    bought(player).set(`${shopId}/${id}`, (bought(player).get(`${shopId}/${id}`) ?? 0) + count);
    return { lave: leftOf(player, shopId, id) };
  },
};
