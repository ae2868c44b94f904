/*
 * When an activity ends, looks up the role's place in each of its races, picks the row it has
 * earned and mails that row's prizes, one mail for each race that brings any.
 */
import { mailTo } from '../../mail/server';
import { type Race, racesOf } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { endingTonight } from './calendar';
import { holds } from './claims';

type Pair = readonly [itemId: number, count: number];
/**
 * [4, 10] gives 10; a row without a ranking stands for the place that equals its id.
 */
const lastPlace = (table: string, row: number): number => column<number[] | undefined>(table, row, 'ranking')?.at(-1) ?? row;
/** What the role wins: the best row from its place on whose condition it meets. */
function prizesOf(
  player: Player,
  activityId: number,
  { table, need, prizes = 'reward', standing }: Race,
): { place: number; prizes: readonly Pair[] } {
  const [place, value] = standing(player);
  const isOpen = (row: number): boolean => holds(player, activityId, table, row) && place <= lastPlace(table, row);
  // The first fitting row wins, so better places must come first. With last places 1, 3 and 10,
  // place 2 gets the second row, or the third if its value is too low for the second.
  const row = place > 0 ? rowIds(table).find((id) => isOpen(id) && (!need || value >= number(table, id, need))) : undefined;
  if (!row) return { place, prizes: [] };
  // A stage of 0 becomes Infinity, so such a row adds no extra reward.
  const isBeyond = value >= (number(table, row, 'stage') || Infinity);
  return { place, prizes: [...column<Pair[]>(table, row, prizes), ...(isBeyond ? column<Pair[]>(table, row, 'extra_reward') : [])] };
}
/** Races that end tonight pay their places. */
export function dayEnded(player: Player): void {
  for (const activityId of endingTonight(player))
    for (const race of racesOf(activityId)) {
      const { place, prizes } = prizesOf(player, activityId, race);
      const name = column<string>('activitylist', activityId, 'name');
      if (prizes.length) mailTo(player, prizes, name, `道友：<br>「${name}」已经结束，道友名列第${place}名，奖励随信送到。`);
    }
}
