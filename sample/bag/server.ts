/*
 * Sells coins to a role: one exchange gives 12,000 for a ticket or, without one, for gold.
 * `exchange` counts the times per role, and the client is told of them on entering and after each
 * exchange.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Item_Coin } from '../../src/ids/moneyItems';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { globals, number } from '../../sandbox/server/tables';
import { countOf, gain, take } from '../common/server';
import { vipOf } from '../recharge/server';
import { changeAmount } from '../role/server/role';

const { coin_exchange_ticket_id: TICKET = 0, coin_exchange_gold_cost: TICKET_PRICE = 0 } = globals;
const exchange = perRole(() => ({ times: 0 }));
const COINS = 12_000;
const EXCHANGE_PRIVILEGE = 1;

export const dawned = exchange.renew;
export const entered = (player: Player): void => player.push('CoinExchangeNty', exchange(player));

export const handlers: Handlers = {
  CoinExchangeReq: (_message, player) => {
    // The limit is in the column of the role's VIP level: `vip3` at level 3. It is checked before
    // payment, so a refused exchange costs nothing.
    if (exchange(player).times >= number('vipprivilege', EXCHANGE_PRIVILEGE, `vip${vipOf(player)}`)) refuse('tries');
    if (countOf(player, TICKET) > 0) take(player, TICKET, 1);
    else changeAmount(player, AttrType_Gold, -TICKET_PRICE);
    gain(player, [[Item_Coin, COINS]]);
    exchange(player).times++;
    player.push('CoinExchangeNty', exchange(player));
  },
};
