/*
 * Serves the exchange, single recharge, total spending and total recharge activities. Only the
 * exchange counts are kept here; the other figures are read from the shared goals, claims and
 * ledger. Every change ends in tell, which sends the state of all four, and the rewards table maps
 * an activity to what happens when a reward is claimed.
 */
import * as Activity from '../../src/ids/activities';
import { perRun } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { forPayments, forRecharges, forSpending, paymentInfos } from '../activity/server/goals';
import { gain, take } from '../common/server';
import { pairs } from '../../sandbox/growth';
import { rechargedIn, spentIn } from '../../sandbox/ledger';
import { refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number } from '../../sandbox/server/tables';

const {
  Activity_BgTjhlExchange: EXCHANGE,
  Activity_BgTjhlSingleRchg: SINGLE,
  Activity_BgTjhlTotalConsume: CONSUME,
  Activity_BgTjhlTotalRchg: RECHARGE,
} = Activity;
const PRICES = 'tjhl_exchange_reward';
const PAYMENTS = 'tjhl_single_recharge';

export const runs = {
  opening: [EXCHANGE, SINGLE, CONSUME, RECHARGE, Activity.Activity_BgTjhlFlyGift, Activity.Activity_BgTjhlMountGift],
};
export const repeats = [EXCHANGE];

/** By row. */
const exchanges = perRun([EXCHANGE], () => new Map<number, number>());
function tell(player: Player): void {
  // One list feeds both fields below, so recharges and draws share the same ids in the same order.
  const payments = paymentInfos(player, SINGLE, PAYMENTS);
  player.push('TianjianghaoliExchangeNty', { infos: pairs(exchanges(player)) });
  player.push('TianjianghaoliSingleRechargeNty', {
    recharges: payments.map(({ id: ck, rechargeTime: cv }) => ({ ck, cv })),
    draws: payments.map(({ id: ck, rewardTime: cv }) => ({ ck, cv })),
  });
  player.push('TianjianghaoliConsumeNty', { gold: spentIn(player, CONSUME), gift: taken(player, CONSUME) });
  player.push('TianjianghaoliRechargeNty', { rmb: rechargedIn(player, RECHARGE), gift: taken(player, RECHARGE) });
}
export const entered = tell;
/**
 * A payment or spending moves the totals, so both send the same full state as entering does.
 */
export const paid = tell;
export const spent = entered;

export const rewards = {
  [EXCHANGE]: (player: Player, id: number): void => {
    const times = exchanges(player).get(id) ?? 0;
    // With a count of 3, the exchanges at 0, 1 and 2 pass and the fourth is refused.
    if (times >= number(PRICES, id, 'count')) refuse('tries');
    const [[itemId, need]] = column<[[number, number]]>(PRICES, id, 'items');
    // The price is taken before the exchange is counted, so a failure here uses up no try.
    take(player, itemId, need);
    exchanges(player).set(id, times + 1);
    tell(player);
    gain(player, column(PRICES, id, 'reward'));
  },
  ...forPayments(SINGLE, PAYMENTS, { tell }),
  ...forSpending(CONSUME, 'tjhl_totalconsume', { tell }),
  ...forRecharges(RECHARGE, 'tjhl_totalrecharge', { tell }),
};
