import * as Act from '../../../src/ids/activities';
import type { Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';
import { beganOn, planOf, serverDay } from './calendar';

type Prizes = readonly (readonly [itemId: number, count: number])[];
const CARNIVAL = 'hefu_reward_carnival';
/** The functions that activities double while they run. */
const tables: Readonly<Record<number, string>> = {
  [Act.Activity_FestivalAdventureDouble]: 'holiday_maoxian_reward_double',
  [Act.Activity_FestivalFubenDouble]: 'holiday_fuben_reward_double',
  [Act.Activity_HefuRewardCarnival]: CARNIVAL,
};

/** The client marks the way to such a function with "double". */
function isDoubled(player: Player, func: number): boolean {
  return Object.entries(tables).some(([activityId, table]) => {
    const plan = planOf(player, Number(activityId));
    const day = serverDay(player) - beganOn(player, Number(activityId)) + 1;
    const isToday = (row: number): boolean => table !== CARNIVAL || number(table, row, 'open_day') === day;
    return plan > 0 && rowIds(table).some((row) => number(table, row, 'plan') === plan && number(table, row, 'func_id') === func && isToday(row));
  });
}
/** What a function brings now; rewards for the first time are not doubled. */
export const doubled = (player: Player, func: number, prizes: Prizes): Prizes =>
  isDoubled(player, func) ? prizes.map(([itemId, count]) => [itemId, 2 * count]) : prizes;
