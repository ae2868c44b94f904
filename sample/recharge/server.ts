/*
 * Takes payments and keeps what each role has bought, its VIP rewards and its five-times reward.
 * An order request stores a callback; when that callback runs, the payment is booked, counted,
 * turned into gold and told to the client. Prices, gold and rewards come from the tables, while
 * money totals come from the ledger. The payment counts decide which offers are still open, so
 * gold must be worked out before a new payment is counted.
 */
import { book, bookPayment, goldBoughtToday, rechargedToday, totalRecharge } from '../../sandbox/ledger';
import { Activity_BgRechargeMostone, Activity_KaifuExclusiveRechargeGift, Activity_KaifuRechargeMostone } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { isCommonTier } from '../../src/shop/recharge/rechargeTypes';
import { planOf } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { pairs } from '../../sandbox/growth';
import { changeAmount } from '../role/server/role';
import { type Handlers, multipliedGold, refuse, tellPaid } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

/** Every role has this level from the start, so that what needs the lowest one can be tried. */
const FIRST_VIP = 1;
/**
 * `counts` maps a product to the number of its payments. A product without an entry was never
 * paid, and entries are not removed here.
 */
const account = perRole(() => ({
  counts: new Map<number, number>(),
  vipRewards: [] as number[],
  fiveTimesReward: false,
}));
/**
 * The highest level whose `rmb` the total has reached; with none reached, the lowest level stands.
 */
export const vipOf = (player: Player): number =>
  Math.max(FIRST_VIP, ...rowIds('rechargevip').filter((lv) => number('rechargevip', lv, 'rmb') <= totalRecharge(player)));

/** The role has bought gold, so its offer for the first time is used up. Packs and cards leave that. */
export const hasBoughtGold = (player: Player): boolean => [...account(player).counts.keys()].some(isGold);
const isGold = (rechargeId: number): boolean => isCommonTier(number('rechargedetail', rechargeId, 'type'));

/** How often a product was paid. */
export const timesPaid = (player: Player, rechargeId: number): number => account(player).counts.get(rechargeId) ?? 0;

const OFFERS = 'five_times_first_recharge';
const OFFER_REWARDS = 'five_times_first_recharge_reward';
/** Some of the offer's rewards come with its largest recharge only. */
function hasPaidTopOffer(player: Player): boolean {
  const price = (rechargeId: number): number => number('rechargedetail', rechargeId, 'price');
  // Sorted by price from high to low, so the first product is the dearest. With an empty table
  // `largest` is 0.
  const [largest = 0] = rowIds(OFFERS)
    .map((id) => number(OFFERS, id, 'recharge_id'))
    .sort((a, b) => price(b) - price(a));
  return timesPaid(player, largest) > 0;
}

export function tell(player: Player): void {
  const { counts, fiveTimesReward } = account(player);
  // The row ids of this table are compared with product ids, so a gift's row must bear the id of
  // its product.
  const exclusive = rowIds('exclusive_recharge_gift');
  player.push('RechargeRmbNty', {
    rechargeInfo: {
      totalRmb: totalRecharge(player),
      dailyRmb: rechargedToday(player),
      dailyGold: goldBoughtToday(player),
      counts: pairs(counts),
      directly: [...counts.keys()],
      exclusiveCounts: pairs(counts).filter(({ ck }) => exclusive.includes(ck)),
      exclusiveGifts: taken(player, Activity_KaifuExclusiveRechargeGift),
      fiveTimes: hasBoughtGold(player),
      fiveTimesReward,
    },
  });
}
const tellVip = (player: Player): void => player.push('VipRewardNty', { ids: account(player).vipRewards });

/** The first recharge brings several times its gold, and so do offers; others bring a bonus when their tier is new. */
function goldOf(player: Player, id: number): number {
  const { counts } = account(player);
  const gold = number('rechargedetail', id, 'gold');
  // This comes before all other offers and returns at once: a product of 60 gold with a factor of
  // 5 would bring 300, with no bonus added.
  if (isGold(id) && !hasBoughtGold(player)) return gold * globals.five_times_first_recharge_times!;
  // The bonus belongs to a product not paid before, or to each payment where `forever_double` is
  // set.
  const bonus = !counts.get(id) || number('rechargedetail', id, 'forever_double') ? number('rechargedetail', id, 'first_extra') : 0;
  // An offer's gold replaces the sum of gold and bonus; only when it is 0 does that sum count.
  return multipliedGold(player, id) || gold + bonus;
}
export const runs = { opening: [Activity_KaifuRechargeMostone], merged: [Activity_BgRechargeMostone] };
/** The plan by which stones come with each recharge; 0 while none do. */
export const stonePlan = (player: Player): number => planOf(player, Activity_BgRechargeMostone) || planOf(player, Activity_KaifuRechargeMostone);
const STONES = 'recharge_stone';
export function paid(player: Player, rechargeId: number): void {
  // Both the running plan and the product must match, and a product without such a row brings no
  // stones.
  const row = rowIds(STONES).find((id) => number(STONES, id, 'plan') === stonePlan(player) && number(STONES, id, 'recharge_id') === rechargeId);
  if (row) gain(player, column(STONES, row, 'reward'));
}
/** The platform has heard of the payment. */
function receive(player: Player, id: number): void {
  const kept = account(player);
  const price = number('rechargedetail', id, 'price');
  // Must stay above the change of `counts`: once this payment is counted, the first purchase would
  // no longer look like the first.
  const gold = goldOf(player, id);
  book(player, 'paid', price);
  book(player, 'bought', gold);
  if (isCommonTier(number('rechargedetail', id, 'type'))) bookPayment(player, price);
  kept.counts.set(id, (kept.counts.get(id) ?? 0) + 1);
  changeAmount(player, AttrType_Gold, gold);
  // The level is computed after the bookings, so that it can include this payment.
  player.push('RoleAttrChangedNty', { vip: vipOf(player) });
  tell(player);
  tellPaid(player, id);
}

/** The day's payments are counted anew; `entered` tells it. */
export const dawned = (): void => {};
export const entered = (player: Player): void => {
  tell(player);
  tellVip(player);
};

export const handlers: Handlers = {
  GenPayOrderIdReq: ({ productId }, player) => {
    // A product without a price cannot be ordered, and `refuse` throws, so no order is stored.
    if (!number('rechargedetail', productId, 'price')) refuse('unmet');
    const orderId = crypto.randomUUID();
    // Nothing is credited yet; the payment takes effect when this callback is run.
    player.state.orders.set(orderId, () => receive(player, productId));
    return { orderId, serverId: player.server.id };
  },
  ChangePayOrderIdReq: () => {},
  FiveTimesFstRechargeRwdReq: (_message, player) => {
    const kept = account(player);
    if (!hasBoughtGold(player) || kept.fiveTimesReward) refuse('unmet');
    // Set before `tell`, so that the message already shows the reward as taken.
    kept.fiveTimesReward = true;
    tell(player);
    // Rewards without `max_grade` go to whoever has bought gold; the others also need the dearest
    // offer to have been paid.
    const ids = rowIds(OFFER_REWARDS).filter((id) => !number(OFFER_REWARDS, id, 'max_grade') || hasPaidTopOffer(player));
    gain(
      player,
      ids.map((id) => [number(OFFER_REWARDS, id, 'item_id'), number(OFFER_REWARDS, id, 'num')]),
    );
  },
  VipRewardReq: ({ id }, player) => {
    const { vipRewards } = account(player);
    // A level must be reached and its reward not yet taken; each level's reward is given once.
    if (id > vipOf(player) || vipRewards.includes(id)) refuse('unmet');
    vipRewards.push(id);
    tellVip(player);
    gain(player, column('rechargevip', id, 'reward'));
  },
};
