import { paymentsIn, rechargedIn, spentIn } from '../../../sandbox/ledger';
import type { Goals } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';
import { timesTaken } from './claims';

type More = Partial<Goals>;
type Have = (player: Player, cfgId: number) => number;

/** Goals that are reached with as much as a column of their table says. */
export function reach(table: string, column: string, have: Have, more: More = {}): Goals {
  return { table, earned: (player, id) => have(player, id) >= number(table, id, column), ...more };
}
/** For the `rewards` of a feature: what is recharged while the activity runs, in yuan. */
export function forRecharges(activityId: number, table: string, more: More = {}, column = 'money'): Record<number, Goals> {
  return { [activityId]: reach(table, column, (player) => rechargedIn(player, activityId), more) };
}
/** The same for the gold that is spent. */
export function forSpending(activityId: number, table: string, more: More = {}): Record<number, Goals> {
  return { [activityId]: reach(table, 'gold', (player) => spentIn(player, activityId), more) };
}
/** The same for each payment of just the amount in "rmb". */
export function forPayments(activityId: number, table: string, more: More = {}): Record<number, Goals> {
  const earned: Have = (player, id) => Math.min(paymentsIn(player, activityId, number(table, id, 'rmb')), number(table, id, 'times') || Infinity);
  return { [activityId]: { table, earned, prizes: 'rewards', ...more } };
}
/** How often each amount was paid, and rewarded. */
export function paymentInfos(player: Player, activityId: number, table: string): { id: number; rechargeTime: number; rewardTime: number }[] {
  return rowIds(table).map((id) => ({
    id,
    rechargeTime: paymentsIn(player, activityId, number(table, id, 'rmb')),
    rewardTime: timesTaken(player, activityId, id),
  }));
}
