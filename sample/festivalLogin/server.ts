/*
 * Sets up two login rewards, one by the number of days logged in and one by a phrase that changes
 * with the day. The count behind the first is also pushed on entering.
 */
import { Activity_FestivalLogin as LOGIN, Activity_FestivalLoginToken as TOKEN } from '../../src/ids/activities';
import { dayOf } from '../activity/server/calendar';
import { reach } from '../activity/server/goals';
import { loginDaysIn } from '../../sandbox/ledger';
import type { Goals } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { rowIds } from '../../sandbox/server/tables';

export const runs = { festival: [LOGIN, TOKEN] };
const PHRASES = 'guoqing_login_token';
const logins = (player: Player): number => loginDaysIn(player, LOGIN);
export const rewards: Record<number, Goals> = {
  [LOGIN]: reach('festival_totallogin', 'day', logins),
  /** Each day has its phrase, and whoever says it is rewarded. */
  [TOKEN]: {
    table: PHRASES,
    // The rows take turns and start over: with 7 rows, day 7 asks for the last and day 8 for the
    // first again.
    earned: (player, id) => rowIds(PHRASES).at((dayOf(player, TOKEN) - 1) % rowIds(PHRASES).length) === id,
    daily: true,
    forfeits: true,
  },
};
export const entered = (player: Player): void => player.push('HolidayTotalLoginNty', { days: logins(player) });
