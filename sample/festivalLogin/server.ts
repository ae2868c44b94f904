import { Activity_FestivalLogin, Activity_FestivalLoginToken } from '../../src/ids/activities';
import type { Player } from '../../sandbox/server/Player';

export const runs = { festival: [Activity_FestivalLogin, Activity_FestivalLoginToken] };
export const rewards = { [Activity_FestivalLogin]: 'festival_totallogin', [Activity_FestivalLoginToken]: 'guoqing_login_token' };

/** Days of the festival on which a role has logged in. */
const DAYS = 3;
export const entered = (player: Player): void => player.push('HolidayTotalLoginNty', { days: DAYS });
