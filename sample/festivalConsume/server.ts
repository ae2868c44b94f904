import { daysWith, spentByDay, spentGold, spentToday } from '../../sandbox/ledger';
import * as Activity from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { runs as isRunning } from '../activity/server/calendar';
import { personOf, strangers } from '../../sandbox/people';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Fields, type Player } from '../../sandbox/server/Player';

const { Activity_FestivalConsume: TOTAL, Activity_FestivalContinueConsume: CONTINUOUS, Activity_FestivalConsumeRank: RANK } = Activity;
export const runs = { festival: [TOTAL, CONTINUOUS, RANK] };
export const rewards = { [TOTAL]: 'festival_totalconsume', [CONTINUOUS]: 'festival_continuous_consume' };

/** Gold with which a day counts. */
const GOLD_OF_DAY = 100;
/** What the best of the others has spent. */
const BEST = 12_000;

function tell(player: Player): void {
  if (!runs.festival.some((id) => isRunning(player, id))) return;
  const days = daysWith(spentByDay(player), GOLD_OF_DAY);
  player.push('HolidayTotalConsumeNty', { infos: [TOTAL, RANK].map((ck) => ({ ck, cv: spentGold(player) })) });
  player.push('HolidayContinuousConsumeNty', { actId: CONTINUOUS, gold: spentToday(player), day: days, maxDay: days });
}
export const entered = tell;
export const spent = tell;

type Row = Fields<Messages['ActivityRankRow']>;
function ranksOf(player: Player): Row[] {
  const others = strangers(player).map(({ id, name, fighting = 0 }, i) => ({ roleId: id, name, fc: fighting, score: Math.round(BEST / (i + 1)) }));
  const { roleId, roleName: name } = player.role;
  return [...others, { roleId, name, fc: personOf(player, roleId)?.fighting ?? 0, score: spentGold(player) }]
    .toSorted((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1, serverId: player.server.id }));
}
export const handlers: Handlers = {
  ViewHolidayRankReq: ({ activityId }, player) => ({ activityId, ranks: activityId === RANK ? ranksOf(player) : [] }),
};
