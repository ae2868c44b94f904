import { isOn } from '../activity/server/calendar';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

type Prizes = readonly (readonly [itemId: number, count: number])[];
interface Progress {
  score: number;
  /** The last row that was claimed, or all of them. */
  curAwardedId?: number;
  awardIds?: readonly number[];
}

/** The hours of an event are over before the role, which has taken part, has brought it to an end. */
export const hasClosed = (player: Player, eventId: number, score: number): boolean => score > 0 && !isOn(player, eventId);
/** What an event brings everybody at its end, whatever the place: the reward that the hall shows for it, and the score prizes not claimed yet. */
export function sharedPrizes(eventId: number, scoreTable = '', { score, curAwardedId = 0, awardIds = [] }: Progress = { score: 0 }): Prizes {
  const isOpen = (row: number): boolean => row > curAwardedId && !awardIds.includes(row) && number(scoreTable, row, 'score') <= score;
  const open = rowIds(scoreTable).filter(isOpen);
  return [...column<Prizes>('playactlist', eventId, 'reward'), ...open.flatMap((row) => column<Prizes>(scoreTable, row, 'reward'))];
}
