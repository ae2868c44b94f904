/*
 * Runs two trades of a festival: exchanging materials for goods, and a star shop whose offer can
 * be renewed. Exchanges are counted by row, while the shop's record holds the current offer, the
 * renewals and the number bought. The count of renewals drives the shop, as it gives the price of
 * the next renewal, the star and the place where an offer starts. Materials or money are taken
 * before a record changes, and the new state is pushed last.
 */
import { Activity_FestivalConvert, Activity_FestivalThanksgivingShop } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Shop_Animals } from '../../src/ids/shops';
import { renewAnimals } from '../animals/server';
import { gain, take } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { perRun } from '../activity/server/calendar';

const EXCHANGES = 'festival_exchange_reward';
const exchanged = perRun([Activity_FestivalConvert], () => new Map<number, number>());
const tellExchanges = (player: Player): void =>
  player.push('HolidayExchangeNty', { exchangeCount: [...exchanged(player)].map(([ck, cv]) => ({ ck, cv })) });

const GOODS = 'ganen_shop_item';
const STARS = 'ganen_shop_star';
const COSTS = 'ganen_shop_reset_cost';
const ON_SALE = 6;
const shop = perRole(() => ({ products: offerOf(1, 0), renewals: 0, bought: 0 }));
/** The row of a table whose range holds the number of a renewal. */
const rowAt = (table: string, renewal: number): number =>
  rowIds(table).find((id) => {
    // Both ends count: [2, 4] holds renewals 2, 3 and 4. A number that no row holds is refused.
    const [from, to] = column<[number, number]>(table, id, 'reset_count');
    return from <= renewal && renewal <= to;
  }) ?? refuse('unmet');
const starOf = (renewals: number): number => number(STARS, rowAt(STARS, renewals), 'star');
/** The shop's offer: some of the goods up to that star, other ones each time. */
function offerOf(star: number, from: number): { id: number; lave: number }[] {
  const ids = rowIds(GOODS).filter((id) => number(GOODS, id, 'star') <= star);
  // Wraps round the end of the list: of 10 goods, a start at 8 gives places 8, 9, 0, 1, 2 and 3.
  // Taking no more places than there are ids keeps one from appearing twice.
  const places = Array.from({ length: Math.min(ON_SALE, ids.length) }, (_, i) => ids[(from + i) % ids.length]!);
  // Goods with a limit_count of 0 get -1 for no limit, so that a lave of 0 can mean sold out.
  return places.map((id) => ({ id, lave: number(GOODS, id, 'limit_count') || -1 }));
}
function tellShop(player: Player): void {
  const { products, renewals, bought } = shop(player);
  player.push('ThanksgivingShopNty', { products, curTimes: renewals, buyTimes: bought, star: starOf(renewals) });
}

/** The first renewal of each day is free. */
export const dawned = (player: Player): void => void Object.assign(shop(player), { renewals: 0 });
export const entered = (player: Player): void => {
  tellExchanges(player);
  tellShop(player);
};
export const runs = { festival: [Activity_FestivalConvert, Activity_FestivalThanksgivingShop] };
export const handlers: Handlers = {
  HolidayExchangeRewardReq: ({ cfgId }, player) => {
    const times = exchanged(player).get(cfgId) ?? 0;
    if (times >= number(EXCHANGES, cfgId, 'count')) refuse('tries');
    // A row without items asks for no materials.
    for (const [itemId, count] of column<[number, number][]>(EXCHANGES, cfgId, 'items') ?? []) take(player, itemId, count);
    exchanged(player).set(cfgId, times + 1);
    gain(player, column(EXCHANGES, cfgId, 'reward'));
    tellExchanges(player);
  },
  ThanksgivingShopRefreshReq: ({ shopId }, player) => {
    if (shopId === Shop_Animals) return renewAnimals(player);
    const own = shop(player);
    // Prices the renewal about to happen, hence the + 1, as the count is raised only afterwards.
    changeAmount(player, AttrType_Gold, -number(COSTS, rowAt(COSTS, own.renewals + 1), 'cost'));
    own.renewals++;
    // The start moves on by 2 each time: place 2 after the first renewal, 4 after the second.
    own.products = offerOf(starOf(own.renewals), own.renewals * 2);
    tellShop(player);
  },
  ThanksgivingShopBuyReq: ({ id, count }, player) => {
    const product = shop(player).products.find((one) => one.id === id) ?? refuse('unmet');
    // A lave of -1 skips both this stock test and the deduction below, so goods without a limit
    // stay at -1.
    if (count < 1 || (product.lave >= 0 && product.lave < count)) refuse('tries');
    changeAmount(player, number(GOODS, id, 'attr_type'), -number(GOODS, id, 'price') * count);
    gain(player, [[number(GOODS, id, 'itemId'), number(GOODS, id, 'count') * count]]);
    if (product.lave > 0) product.lave -= count;
    shop(player).bought += count;
    tellShop(player);
  },
};
