import { serverDay, showsEverything } from '../sample/activity/server/calendar';
import { perRole, type Player } from './server/Player';

/** Amounts by the server's day. */
type Days = Map<number, number>;
/** The gold and yuan of a role. Whoever counts them reads them here, so that no two places differ. */
interface Ledger {
  /** Gold that was spent. */
  spent: Days;
  /** Yuan that were recharged. */
  paid: Days;
  /** Gold that came with them. */
  bought: Days;
}
/** Gold and yuan that a role has spent on the day before it comes to the server that shows everything, so that whatever rewards that can be tried. */
const HEAD_START = 6000;
const ledgers = perRole((): Partial<Ledger> => ({}));
function daysOf(player: Player, kind: keyof Ledger): Days {
  const hasStart = kind === 'spent' && showsEverything(player);
  return (ledgers(player)[kind] ??= new Map(hasStart ? [[serverDay(player) - 1, HEAD_START]] : []));
}

export function book(player: Player, kind: keyof Ledger, amount: number): void {
  const today = serverDay(player);
  const days = daysOf(player, kind);
  days.set(today, (days.get(today) ?? 0) + amount);
}
const total = (days: Days): number => [...days.values()].reduce((sum, amount) => sum + amount, 0);
const today = (player: Player, kind: keyof Ledger): number => daysOf(player, kind).get(serverDay(player)) ?? 0;

export const spentGold = (player: Player): number => total(daysOf(player, 'spent'));
export const spentToday = (player: Player): number => today(player, 'spent');
export const spentByDay = (player: Player): ReadonlyMap<number, number> => daysOf(player, 'spent');
/** Yuan. */
export const totalRecharge = (player: Player): number => total(daysOf(player, 'paid'));
export const rechargedToday = (player: Player): number => today(player, 'paid');
export const rechargedByDay = (player: Player): ReadonlyMap<number, number> => daysOf(player, 'paid');
export const goldBoughtToday = (player: Player): number => today(player, 'bought');

/** Days on which at least so much was spent or recharged. */
export const daysWith = (days: ReadonlyMap<number, number>, least = 1): number => [...days.values()].filter((amount) => amount >= least).length;
