import { SERVER_ZONE } from '../../../src/app/values';
import { DAY } from '../../../src/common/timeUnits';
import type { Messages } from '../../../src/ids/messages';
import { planned, type ServerKind } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { tables } from '../../../sandbox/server/tables';

/** By their numbers; the last one is offered to new players. */
const servers: Record<number, { kind: ServerKind; day: number }> = {
  1: { kind: 'merged', day: 60 },
  2: { kind: 'festival', day: 20 },
  3: { kind: 'opening', day: 3 },
};
/** Days that an activity still lasts. */
const LASTS = 7;

/** Days since the player's server opened; 1 on the first. */
export const serverDay = ({ server, state }: Player): number => servers[server.id]!.day + state.switches.days;
/** By activity, the plan that runs. */
function running({ server, state }: Player): Map<number, number> {
  const plans = new Map(planned(servers[server.id]!.kind));
  for (const [id, plan] of Object.entries(state.switches.activities)) {
    if (plan === false) plans.delete(Number(id));
    else plans.set(Number(id), plan);
  }
  return plans;
}
export const runs = (player: Player, activityId: number): boolean => running(player).has(activityId);
/** 0 while it does not run. */
export const planOf = (player: Player, activityId: number): number => running(player).get(activityId) ?? 0;

/** All began with the day on which the sandbox started; moving the day leaves that where it is. */
function timesOf(player: Player): Messages['ActivityTime'][] {
  const today = Math.floor((seconds() + SERVER_ZONE) / DAY) * DAY - SERVER_ZONE;
  const startTime = today - player.state.switches.days * DAY;
  const endTime = today + LASTS * DAY;
  return [...running(player)].map(([activityId, planId]) => ({ activityId, planId, startTime, endTime }));
}
const isKaifu = (id: number): boolean => (id >= 1000 && id < 4000) || (id >= 10000 && id < 11000);
const isLimit = (id: number): boolean => id >= 11000 && id < 12000;

/** The rows of a limited activity come with it; here they stand in a table with its number. */
const withRows = (time: Messages['ActivityTime']): Messages['LimitActivityTime'] => ({
  ...time,
  config: JSON.stringify(tables.getConfig(`limitactivity_${time.activityId}`) ?? {}),
});

function tell(player: Player): void {
  const infos = timesOf(player);
  player.push('KaifuTimeNty', { openServerDays: serverDay(player) });
  player.push('KaifuActivityTimeNty', { infos: infos.filter(({ activityId }) => isKaifu(activityId)) });
  player.push('ActivityTimeNty', { infos: infos.filter(({ activityId }) => !isKaifu(activityId) && !isLimit(activityId)) });
  player.push('ActivityLimitTimeNty', { info: infos.filter(({ activityId }) => isLimit(activityId)).map(withRows) });
}
export const entered = tell;
export const switched = tell;
