import * as Activity from '../../src/ids/activities';
import { taken } from '../activity/server/claims';
import { gain, take } from '../common/server';
import { pairs } from '../../sandbox/growth';
import { spentGold, totalRecharge } from '../../sandbox/ledger';
import { refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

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
export const repeats = [EXCHANGE, SINGLE];

/** By row: exchanges, payments of its amount, and rewards for those. */
const kept = perRole(() => ({
  exchanged: new Map<number, number>(),
  paid: new Map<number, number>(),
  drawn: new Map<number, number>(),
}));
const count = (counts: Map<number, number>, id: number): void => void counts.set(id, (counts.get(id) ?? 0) + 1);

/** `now` is a claim that is being answered. */
function tell(player: Player, now?: { activityId: number; cfgId: number }): void {
  const { exchanged, paid: payments, drawn } = kept(player);
  const gift = (activityId: number): number[] => [...taken(player, activityId), ...(now?.activityId === activityId ? [now.cfgId] : [])];
  player.push('TianjianghaoliExchangeNty', { infos: pairs(exchanged) });
  player.push('TianjianghaoliSingleRechargeNty', { recharges: pairs(payments), draws: pairs(drawn) });
  player.push('TianjianghaoliConsumeNty', { gold: spentGold(player), gift: gift(CONSUME) });
  player.push('TianjianghaoliRechargeNty', { rmb: totalRecharge(player), gift: gift(RECHARGE) });
}
export const entered = (player: Player): void => tell(player);
export function paid(player: Player, rechargeId: number): void {
  const price = number('rechargedetail', rechargeId, 'price');
  for (const id of rowIds(PAYMENTS)) if (number(PAYMENTS, id, 'rmb') === price) count(kept(player).paid, id);
  tell(player);
}
export const spent = entered;

const total =
  (activityId: number, table: string) =>
  (player: Player, cfgId: number): void => {
    tell(player, { activityId, cfgId });
    gain(player, column(table, cfgId, 'reward'));
  };
export const rewards = {
  [EXCHANGE]: (player: Player, id: number): void => {
    const { exchanged } = kept(player);
    if ((exchanged.get(id) ?? 0) >= number(PRICES, id, 'count')) refuse('tries');
    const [[itemId, need]] = column<[[number, number]]>(PRICES, id, 'items');
    take(player, itemId, need);
    count(exchanged, id);
    tell(player);
    gain(player, column(PRICES, id, 'reward'));
  },
  [SINGLE]: (player: Player, id: number): void => {
    const { paid: payments, drawn } = kept(player);
    if ((drawn.get(id) ?? 0) >= Math.min(payments.get(id) ?? 0, number(PAYMENTS, id, 'times'))) refuse('tries');
    count(drawn, id);
    tell(player);
    gain(player, column(PAYMENTS, id, 'rewards'));
  },
  [CONSUME]: total(CONSUME, 'tjhl_totalconsume'),
  [RECHARGE]: total(RECHARGE, 'tjhl_totalrecharge'),
};
