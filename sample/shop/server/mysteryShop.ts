/*
 * Runs a shop with a small changing offer for each role. The offer is a window on the goods table
 * that moves on when the list is asked for after the interval has passed, or when the player
 * refreshes it. Purchases address a place in the current offer and lower the stock there, so what
 * is left lasts only until the next renewal.
 */
import { HOUR } from '../../../src/common/timeUnits';
import { AttrType_Gold, AttrType_MysteryShopPoints } from '../../../src/ids/attrTypes';
import { gain } from '../../common/server';
import { vipOf } from '../../recharge/server';
import { changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { globals, number, rowIds } from '../../../sandbox/server/tables';

const GOODS = 'resident_mystery_shop';
const SLOTS = 6;
/**
 * Row of the privilege table whose vip columns cap the paid refreshes.
 */
const PRIVILEGE = 31;
/** What the points shop is paid with, for each purchase. */
const POINTS = 10;

/** Six goods in a row of the table, from another one on each time. */
const draw = (from: number): { id: number; lave: number }[] => {
  const ids = rowIds(GOODS);
  // The window wraps round: with ten rows, starting at 7 gives indexes 7, 8, 9, 0, 1 and 2. A
  // limit of 0 becomes -1, which means unlimited when buying.
  return Array.from({ length: SLOTS }, (_, i) => ids[(from + i) % ids.length]!).map((id) => ({ id, lave: number(GOODS, id, 'limit_count') || -1 }));
};
const offer = perRole(() => ({ products: draw(0), refreshTime: seconds(), curTimes: 0, drawn: 0 }));
function renew(player: Player): void {
  const shop = offer(player);
  // One more than the window, so offers start at 0, 7, 14 and so on, with a row skipped between
  // them.
  shop.drawn += SLOTS + 1;
  shop.products = draw(shop.drawn);
}
/**
 * Only the count of refreshes starts again; the offer and its time stay.
 */
export const dawned = (player: Player): void => void Object.assign(offer(player), { curTimes: 0 });
export const entered = (player: Player): void => player.push('MysteryShopNty', offer(player));

/** `place` in the offer; the reply tells how many are left there. */
export function buyMystery(player: Player, place: number, count: number): { lave: number } {
  const product = offer(player).products[place] ?? refuse('unmet');
  // A negative stock passes for any count from 1 up, and it is never lowered below.
  if (count < 1 || (product.lave >= 0 && product.lave < count)) refuse('tries');
  changeAmount(player, number(GOODS, product.id, 'attr_type'), -number(GOODS, product.id, 'price') * count);
  gain(player, [[number(GOODS, product.id, 'itemId'), number(GOODS, product.id, 'count') * count]]);
  changeAmount(player, AttrType_MysteryShopPoints, POINTS * count);
  if (product.lave > 0) product.lave -= count;
  return { lave: product.lave };
}

export const handlers: Handlers = {
  MysteryShopListReq: (_message, player) => {
    const shop = offer(player);
    // Time is checked only on this request, so several missed intervals still bring a single
    // renewal.
    if (seconds() >= shop.refreshTime + (globals.mystery_refresh_interval! * HOUR) / 60) {
      renew(player);
      shop.refreshTime = seconds();
    }
    return shop;
  },
  MysteryShopRefreshReq: (_message, player) => {
    const shop = offer(player);
    // Zero or less means the refresh is free: with two free ones the first gives -1 and the third
    // gives 1, which pays the price in row 1.
    const paid = shop.curTimes + 1 - globals.mystery_free_refresh_cnt!;
    if (paid > number('vipprivilege', PRIVILEGE, `vip${vipOf(player)}`)) refuse('unmet');
    if (paid > 0) changeAmount(player, AttrType_Gold, -number('resident_mystery_shop_refresh_cost', paid, 'cost'));
    shop.curTimes++;
    renew(player);
    player.push('MysteryShopNty', shop);
  },
};
