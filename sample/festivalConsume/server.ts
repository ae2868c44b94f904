/*
 * Rewards and ranks the gold spent during a festival. The amounts come from the ledger and nothing
 * is stored here, so totals, streak and ranking are worked out anew at each call. The same message
 * goes out on entering and after spending.
 */
import { spentDaysIn, spentIn, spentToday, streaks } from '../../sandbox/ledger';
import * as Activity from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { runs as isRunning } from '../activity/server/calendar';
import { forSpending, reach } from '../activity/server/goals';
import { personOf, strangers } from '../../sandbox/people';
import type { Goals, Handlers, Race } from '../../sandbox/server/handlers';
import { type Fields, type Player } from '../../sandbox/server/Player';

const { Activity_FestivalConsume: TOTAL, Activity_FestivalContinueConsume: CONTINUOUS, Activity_FestivalConsumeRank: RANK } = Activity;
export const runs = { festival: [TOTAL, CONTINUOUS, RANK] };
const streak = (player: Player): ReturnType<typeof streaks> => streaks(player, spentDaysIn(player, CONTINUOUS), GOLD_OF_DAY);
/**
 * Goals for days in a row look at the best streak, so a day missed later does not undo one already
 * reached.
 */
export const rewards: Record<number, Goals> = {
  ...forSpending(TOTAL, 'festival_totalconsume'),
  [CONTINUOUS]: reach('festival_continuous_consume', 'day', (player) => streak(player).best),
};

/** Gold with which a day counts. */
const GOLD_OF_DAY = 100;
/** What the best of the others has spent. */
const BEST = 12_000;

function tell(player: Player): void {
  // Silent unless at least one of the three activities is running for this player.
  if (!runs.festival.some((id) => isRunning(player, id))) return;
  const { current: day, best: maxDay } = streak(player);
  player.push('HolidayTotalConsumeNty', { infos: [TOTAL, RANK].map((ck) => ({ ck, cv: spentIn(player, ck) })) });
  player.push('HolidayContinuousConsumeNty', { actId: CONTINUOUS, gold: spentToday(player), day, maxDay });
}
export const entered = tell;
export const spent = tell;

type Row = Fields<Messages['ActivityRankRow']>;
function ranksOf(player: Player): Row[] {
  // The other players get made-up scores that fall with their place: 12,000, 6,000, 4,000 and so
  // on.
  const others = strangers(player).map(({ id, name, fighting = 0 }, i) => ({ roleId: id, name, fc: fighting, score: Math.round(BEST / (i + 1)) }));
  const { roleId, roleName: name } = player.role;
  // The player is added last and the sort is stable, so on equal scores the others stay ahead.
  // Ranks are given after sorting and start at 1.
  return [...others, { roleId, name, fc: personOf(player, roleId)?.fighting ?? 0, score: spentIn(player, RANK) }]
    .toSorted((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1, serverId: player.server.id }));
}
/**
 * There is a match for every player, as ranksOf adds the player's own row.
 */
const ownRank = (player: Player): Row => ranksOf(player).find(({ roleId }) => roleId === player.role.roleId)!;
export const races: Record<number, Race> = {
  [RANK]: { table: 'festival_consume_rankreward', need: 'cond', standing: (player) => [ownRank(player).rank!, ownRank(player).score!] },
};
export const handlers: Handlers = {
  // Other activities get an empty list rather than a refusal.
  ViewHolidayRankReq: ({ activityId }, player) => ({ activityId, ranks: activityId === RANK ? ranksOf(player) : [] }),
};
