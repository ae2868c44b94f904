import type { Player } from '../../../sandbox/server/Player';
import { column } from '../../../sandbox/server/tables';
import { dayOf } from './calendar';

type Prizes = readonly (readonly [itemId: number, count: number])[];

/** Rewards that change with the days of an activity: the column names a row of the table with the rewards for each span of days. */
export function shownToday(player: Player, activityId: number, table: string, id: number, name: string): Prizes {
  const day = dayOf(player, activityId);
  const spans = column<readonly (readonly [first: number, last: number, row: number])[]>(table, id, name);
  const row = spans.find(([first, last]) => first <= day && day <= last)?.[2] ?? 1;
  return column(`${table}_reward_display`, row, 'reward');
}
