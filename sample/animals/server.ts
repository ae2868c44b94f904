/*
 * Plays the server for four linked activities: awakening kuns by draws, rewards for recharges,
 * targets, and a shop. One kept state holds the draws made, the rate of each kun, the offer and
 * its renewals. A kun is first opened with an item, then raised by draws, and awakened by a second
 * request; the targets read the same draws and recharges. `tell` sends everything but the shop,
 * which has its own message and reply.
 */
import { rechargedIn, rechargedToday } from '../../sandbox/ledger';
import * as Activity from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { forRecharges, reach } from '../activity/server/goals';
import { gain, take } from '../common/server';
import { activeKuns, awakenKun } from '../kun/server';
import { changeAmount } from '../role/server/role';
import { type Goals, type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const { Activity_KaifuAnimalsAwake: AWAKENING, Activity_KaifuHuaKunRecharge: RECHARGE, Activity_KaifuHuaKunTarget: TARGETS } = Activity;
export const runs = { opening: [AWAKENING, RECHARGE, Activity.Activity_KaifuAnimalsShop, TARGETS] };

const GOODS = 'animals_shop';
const PRICES = 'animals_shop_refresh_cost';
const ON_SALE = 6;
const AWAKE = 100;
/** By how many per cent one draw awakens a kun. */
const STEP = 35;
/** Draws that everybody has at first. */
const GIVEN = 4;
/** Six goods in a row of the table, from another one on each time. */
const offerOf = (from: number): { id: number; lave: number }[] => {
  // The index wraps at the end of the table: with 8 goods, an offer from 6 on takes the indices 6,
  // 7, 0, 1, 2 and 3. Each call makes new objects with the full stock, so purchases can lower
  // `lave` without touching the table.
  const ids = rowIds(GOODS);
  return Array.from({ length: ON_SALE }, (_, i) => ids[(from + i) % ids.length]!).map((id) => ({ id, lave: number(GOODS, id, 'limit_count') }));
};
const kept = perRun([AWAKENING], () => ({ draws: 0, rates: new Map<number, number>(), products: offerOf(0), renewals: 0 }));
/**
 * Recharges add draws by whole units. With a unit of 100, 250 recharged and 3 draws made, 4 + 2 -
 * 3 = 3 are left.
 */
const drawsLeft = (player: Player): number =>
  GIVEN + Math.floor(rechargedIn(player, AWAKENING) / globals.animal_awake_up_recharge_rmb_unit!) - kept(player).draws;

/** What the targets count, by their types from 1 on. */
const counts = (player: Player): number[] => [rechargedToday(player), kept(player).draws, activeKuns(player).length];
function tell(player: Player): void {
  // This runs for every role that enters or pays, so it has to stop when the activity is not on.
  if (!isRunning(player, AWAKENING)) return;
  const awakeUpRate = [...kept(player).rates].map(([ck, cv]) => ({ ck, cv }));
  const rmb = rechargedIn(player, AWAKENING);
  player.push('AnimalsAwakeUpNty', { gifts: taken(player, AWAKENING), lotteryTimes: drawsLeft(player), awakeUpRate, rmb });
  player.push('GenerateTotalRechargeNty', { actId: RECHARGE, rmb: rechargedIn(player, RECHARGE), gifts: taken(player, RECHARGE) });
  player.push('HuakunMubiaoNty', { gifts: taken(player, TARGETS), infos: counts(player).map((cv, i) => ({ ck: i + 1, cv })) });
}
export const entered = tell;
export const paid = tell;
const GOALS = 'huakun_mubiao';
/** The last target asks for all others. */
function isTargetReached(player: Player, id: number): boolean {
  // Types start at 1, so a type of 0 marks the target that waits for the others. Their rewards
  // must have been taken; reaching them is not enough.
  const type = number(GOALS, id, 'type');
  if (!type) return rowIds(GOALS).every((other) => other === id || taken(player, TARGETS).includes(other));
  // Type 1 reads index 0 of `counts`. A condition of 0 would hold at once, so it counts as 1.
  return counts(player)[type - 1]! >= (number(GOALS, id, 'cond') || 1);
}
export const rewards: Record<number, Goals> = {
  [AWAKENING]: reach(
    'animals_wake_up_reward',
    'percent',
    (player, id) => kept(player).rates.get(number('animals_wake_up_reward', id, 'kun_id')) ?? 0,
    {
      tell,
    },
  ),
  ...forRecharges(RECHARGE, 'huakun_total_recharge', { tell }),
  [TARGETS]: { table: GOALS, earned: isTargetReached, tell },
};

/** What the shop of the animals sells now. */
export const animalsOffer = (player: Player): { products: { id: number; lave: number }[]; curTimes: number } => {
  const { products, renewals } = kept(player);
  return { products, curTimes: renewals };
};
/** `place` in the offer; the reply tells how many are left there. */
export function buyAnimals(player: Player, place: number, count: number): { lave: number } {
  // A place outside the offer finds no product and is refused.
  const product = kept(player).products[place] ?? refuse('unmet');
  // Without the lower bound a negative count would turn the price into a gain and raise the stock.
  if (count < 1 || product.lave < count) refuse('tries');
  changeAmount(player, number(GOODS, product.id, 'attr_type'), -number(GOODS, product.id, 'price') * count);
  gain(player, [[number(GOODS, product.id, 'itemId'), number(GOODS, product.id, 'count') * count]]);
  // `product` is the kept object, so the lower stock lasts until a renewal replaces the offer.
  product.lave -= count;
  return { lave: product.lave };
}
export function renewAnimals(player: Player): void {
  const shop = kept(player);
  // Both ends of a range count: a row of [1, 3] sets the price when 1, 2 or 3 renewals have been
  // made. Past the last range no row is found, which is what limits the renewals.
  const row = rowIds(PRICES).find((id) => {
    const [from, to] = column<[number, number]>(PRICES, id, 'count');
    return from <= shop.renewals && shop.renewals <= to; // the first one is free
  });
  changeAmount(player, AttrType_Gold, -number(PRICES, row ?? refuse('tries'), 'cost'));
  shop.renewals++;
  // The first renewal starts at index 6, right after the six goods of the opening offer.
  shop.products = offerOf(shop.renewals * ON_SALE);
  player.push('AnimalsawakeAnimalsShopNty', animalsOffer(player));
}

export const handlers: Handlers = {
  // Serves both ends of an awakening. The first request pays the item and sets the rate to 0; a
  // later one awakens the kun once its rate is 100, and is refused before that.
  AwakeUpKunReq: ({ kunId }, player) => {
    const { rates } = kept(player);
    // The first kun has no row before it, so `before` is undefined and nothing has to be active;
    // any later one needs its predecessor active.
    const before = rowIds('the_kun')[rowIds('the_kun').indexOf(kunId) - 1];
    const active = activeKuns(player);
    if (active.includes(kunId) || (before && !active.includes(before))) refuse('unmet');
    if (!rates.has(kunId)) {
      take(player, number('huakun_active_cost', kunId, 'itemId'), 1);
      rates.set(kunId, 0);
    } else if (rates.get(kunId)! >= AWAKE) awakenKun(player, kunId);
    else refuse('unmet');
    tell(player);
  },
  LotteryAwakeUpRateReq: ({ kunId }, player) => {
    const { rates } = kept(player);
    // A rate of 0 passes here, since `??` refuses only a kun that has not been opened.
    const rate = rates.get(kunId) ?? refuse('unmet');
    if (rate >= AWAKE || drawsLeft(player) <= 0) refuse('tries');
    kept(player).draws++;
    // The rate goes 0, 35, 70 and then 100 instead of 105, so three draws are enough for a kun.
    rates.set(kunId, Math.min(rate + STEP, AWAKE));
    tell(player);
    return { rate: rates.get(kunId)! };
  },
};
