import * as Activity from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { runs as isRunning, serverDay } from '../activity/server/calendar';
import { personOf, strangers } from '../../sandbox/people';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';

const { Activity_FestivalConsume: TOTAL, Activity_FestivalContinueConsume: CONTINUOUS, Activity_FestivalConsumeRank: RANK } = Activity;
export const runs = { festival: [TOTAL, CONTINUOUS, RANK] };
export const rewards = { [TOTAL]: 'festival_totalconsume', [CONTINUOUS]: 'festival_continuous_consume' };

/** Gold with which a day counts, and days before this one that do. */
const GOLD_OF_DAY = 100;
const EARLIER_DAYS = 1;
/** What a role has spent before, and the best of the others. */
const EARLIER_GOLD = 120;
const BEST = 12_000;
const spentGold = perRole(() => ({ total: EARLIER_GOLD, byDay: new Map<number, number>() }));

function tell(player: Player): void {
  if (!runs.festival.some((id) => isRunning(player, id))) return;
  const { total, byDay } = spentGold(player);
  const days = EARLIER_DAYS + [...byDay.values()].filter((gold) => gold >= GOLD_OF_DAY).length;
  player.push('HolidayTotalConsumeNty', { infos: [TOTAL, RANK].map((ck) => ({ ck, cv: total })) });
  player.push('HolidayContinuousConsumeNty', { actId: CONTINUOUS, gold: byDay.get(serverDay(player)) ?? 0, day: days, maxDay: days });
}
export const entered = tell;
export function spent(player: Player, gold: number): void {
  const kept = spentGold(player);
  const today = serverDay(player);
  kept.total += gold;
  kept.byDay.set(today, (kept.byDay.get(today) ?? 0) + gold);
  tell(player);
}

type Row = Fields<Messages['ActivityRankRow']>;
function ranksOf(player: Player): Row[] {
  const others = strangers(player).map(({ id, name, fighting = 0 }, i) => ({ roleId: id, name, fc: fighting, score: Math.round(BEST / (i + 1)) }));
  const { roleId, roleName: name } = player.role;
  return [...others, { roleId, name, fc: personOf(player, roleId)?.fighting ?? 0, score: spentGold(player).total }]
    .toSorted((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1, serverId: player.server.id }));
}
export const handlers: Handlers = {
  ViewHolidayRankReq: ({ activityId }, player) => ({ activityId, ranks: activityId === RANK ? ranksOf(player) : [] }),
};
