import { beganOn, serverDay, showsEverything } from '../sample/activity/server/calendar';
import { perRole, type Player } from './server/Player';

/** Amounts by the server's day. */
type Days = Map<number, number>;
/** The gold and yuan of a role. Whoever counts them reads them here, so that no two places differ. */
interface Amounts {
  /** Gold that was spent. */
  spent: Days;
  /** Yuan that were recharged. */
  paid: Days;
  /** Gold that came with them. */
  bought: Days;
  /** Log-ins; the days of the role's life on which there was one. */
  logins: Days;
}
/** Gold that a role has spent on the day before it comes to the server that shows everything, so that whatever rewards that can be tried. */
const HEAD_START = 6000;
const ledgers = perRole(() => ({ amounts: {} as Partial<Amounts>, payments: [] as { day: number; yuan: number }[], firstDay: 0 }));
/** The server's day on which the role came. */
const firstDay = (player: Player): number => (ledgers(player).firstDay ||= serverDay(player));
function daysOf(player: Player, kind: keyof Amounts): Days {
  const hasStart = kind === 'spent' && showsEverything(player);
  return (ledgers(player).amounts[kind] ??= new Map(hasStart ? [[firstDay(player) - 1, HEAD_START]] : []));
}

export function book(player: Player, kind: keyof Amounts, amount: number): void {
  const today = serverDay(player);
  const days = daysOf(player, kind);
  days.set(today, (days.get(today) ?? 0) + amount);
}
/** Notes a payment of an amount that the recharge panel offers. */
export const bookPayment = (player: Player, yuan: number): void => void ledgers(player).payments.push({ day: serverDay(player), yuan });
const total = (days: Days): number => [...days.values()].reduce((sum, amount) => sum + amount, 0);
const today = (player: Player, kind: keyof Amounts): number => daysOf(player, kind).get(serverDay(player)) ?? 0;

export const spentGold = (player: Player): number => total(daysOf(player, 'spent'));
export const spentToday = (player: Player): number => today(player, 'spent');
/** Yuan. */
export const totalRecharge = (player: Player): number => total(daysOf(player, 'paid'));
export const rechargedToday = (player: Player): number => today(player, 'paid');
export const goldBoughtToday = (player: Player): number => today(player, 'bought');
/** Days since the role came; 1 on the first. */
export const createDay = (player: Player): number => serverDay(player) - firstDay(player) + 1;

export const loginsToday = (player: Player): number => today(player, 'logins');
/** On how many days the role has logged in. */
export const loginDays = (player: Player): number => daysOf(player, 'logins').size;

/** The days of an activity; what a role had as it came counts as its first day's. */
function during(player: Player, kind: keyof Amounts, ...activityIds: number[]): Days {
  const from = Math.min(...activityIds.map((id) => beganOn(player, id)));
  return new Map([...daysOf(player, kind)].filter(([day]) => Math.max(day, firstDay(player)) >= from));
}
/** What was spent or recharged since an activity began, in all and by the server's day. Of twins the one that runs counts. */
export const spentIn = (player: Player, ...activityIds: number[]): number => total(during(player, 'spent', ...activityIds));
export const spentDaysIn = (player: Player, activityId: number): Days => during(player, 'spent', activityId);
export const rechargedIn = (player: Player, ...activityIds: number[]): number => total(during(player, 'paid', ...activityIds));
export const rechargedDaysIn = (player: Player, activityId: number): Days => during(player, 'paid', activityId);
/** How often just so many yuan were paid since then. */
export const paymentsIn = (player: Player, activityId: number, yuan: number): number =>
  ledgers(player).payments.filter((payment) => payment.yuan === yuan && payment.day >= beganOn(player, activityId)).length;
/** On how many days since then the role has logged in. */
export const loginDaysIn = (player: Player, activityId: number): number => during(player, 'logins', activityId).size;

/** Days in a row with at least so much: the row that goes on, and the longest. */
export function streaks(player: Player, days: Days, least = 1): { current: number; best: number } {
  const rows = new Map<number, number>();
  for (const day of [...days.keys()].toSorted((a, b) => a - b)) if (days.get(day)! >= least) rows.set(day, (rows.get(day - 1) ?? 0) + 1);
  return { current: rows.get(serverDay(player)) ?? rows.get(serverDay(player) - 1) ?? 0, best: Math.max(0, ...rows.values()) };
}
