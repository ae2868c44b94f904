/*
 * Sells pieces of one daily prize from a limited stock. saleOf picks the sale of the day, through
 * which stock, price, limit and reward are read, while sale keeps what was sold, what the player
 * bought and the log. A purchase is checked, paid and entered in the record before the goods are
 * given and the new stock is pushed. The 6 sold at the start match the log entries of 3, 2 and 1
 * made for strangers.
 */
import { HOUR } from '../../src/common/timeUnits';
import { Activity_FestivalLuckyPurchase } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { dayOf } from '../activity/server/calendar';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { strangers } from '../world/server';

const SALES = 'luck_buy_big_reward';
const DAYS = 'luck_buy_base';
/** The sale of today. */
function saleOf(player: Player): number {
  // A day without a row of its own falls back on row 1.
  const row = rowIds(DAYS).find((id) => number(DAYS, id, 'act_day') === dayOf(player, Activity_FestivalLuckyPurchase)) ?? 1;
  return column<number[]>(DAYS, row, 'sell_plan')[0]!;
}
/** Strangers have bought a few already. */
const sale = perRole(() => ({
  sold: 6,
  bought: 0,
  log: strangers.slice(0, 3).map(({ name }, i) => ({ tick: seconds() - (i + 1) * HOUR, name, num: 3 - i })),
}));
const left = (player: Player): number => number(SALES, saleOf(player), 'repertory') - sale(player).sold;
const tell = (player: Player): void => player.push('LuckyPurchaseInfoNty', { sellPlan: saleOf(player), limitCount: left(player) });

export const dawned = sale.renew;
export const entered = tell;
export const runs = { festival: [Activity_FestivalLuckyPurchase] };
export const handlers: Handlers = {
  LuckypurchaseInfoReq: (_request, player) => ({ boughtCount: sale(player).bought }),
  LuckypurchaseBuyReq: ({ count }, player) => {
    const own = sale(player);
    const today = saleOf(player);
    // A negative count would pass the other two tests and turn the charge into a credit, so it is
    // refused too. With a limit of 10 and 8 bought, 3 more are refused.
    if (count <= 0 || left(player) < count || own.bought + count > number(SALES, today, 'limit')) refuse('tries');
    changeAmount(player, AttrType_Gold, -count * number(SALES, today, 'cost'));
    own.sold += count;
    own.bought += count;
    own.log.push({ tick: seconds(), name: player.role.roleName, num: count });
    // The reward column describes one piece, so it is given once for each piece bought.
    for (let i = 0; i < count; i++) gain(player, column(SALES, today, 'reward'));
    tell(player);
    return { boughtCount: own.bought };
  },
  LuckypurchaseLogReq: (_request, player) => ({ logs: sale(player).log }),
  // The ticks are counted back from now, so the entries are 24 and 20 hours old whenever they are
  // asked for.
  LuckypurchaseHistoryReq: () => {
    const [first] = strangers;
    return {
      logs: [
        { index: 0, name: first!.name, roleId: first!.id, serverId: 1, tick: seconds() - 24 * HOUR },
        { index: 1, name: '', roleId: 0, serverId: 0, tick: seconds() - 20 * HOUR },
      ],
    };
  },
};
