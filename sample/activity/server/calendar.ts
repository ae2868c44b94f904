import { SERVER_ZONE } from '../../../src/app/values';
import { DAY, HOUR, MINUTE } from '../../../src/common/timeUnits';
import type { Messages } from '../../../src/ids/messages';
import { playKinds } from '../../../src/task/play/playKinds';
import { type ServerKind, tellEvents } from '../../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../../sandbox/server/Player';
import { seconds, startOfToday } from '../../../sandbox/server/state';
import { column, number, rowIds, tables } from '../../../sandbox/server/tables';
import { mapOf } from '../../world/server';
import { everything, type Run, runOf, scheduled } from './programme';

/** The servers by their numbers; the third one is offered to new players, and the last has the activities of all at once. */
const servers: Record<number, { kind?: ServerKind; day: number }> = {
  1: { kind: 'merged', day: 60 },
  2: { kind: 'festival', day: 20 },
  3: { kind: 'opening', day: 3 },
  4: { day: 90 },
};
export const showsEverything = ({ server }: Pick<Player, 'server'>): boolean => !servers[server.id]!.kind;
/** Days since the player's server opened; 1 on the first. */
export const serverDay = ({ server, state }: Player): number => servers[server.id]!.day + state.days;
/** By kind of server and day. */
const programmes = new Map<string, ReadonlyMap<number, Run>>();
export function running({ server, state }: Player): ReadonlyMap<number, Run> {
  const { kind } = servers[server.id]!;
  const key = `${kind} ${state.days}`;
  const planned = programmes.get(key) ?? (kind ? scheduled(kind, state.days) : everything(state.days));
  programmes.set(key, planned);
  const switched = Object.entries(state.switches.activities);
  if (!switched.length) return planned;
  const activities = new Map(planned);
  for (const [id, plan] of switched) {
    if (plan === false) activities.delete(Number(id));
    else activities.set(Number(id), { ...(activities.get(Number(id)) ?? runOf(plan, state.days)), plan });
  }
  return activities;
}
export const runs = (player: Player, activityId: number): boolean => running(player).has(activityId);
/** The plan of an activity; 0 while it does not run. */
export const planOf = (player: Player, activityId: number): number => running(player).get(activityId)?.plan ?? 0;
/** The server's day on which the run of an activity began. */
export const beganOn = (player: Player, activityId: number): number =>
  serverDay(player) - player.state.days + (running(player).get(activityId)?.from ?? Infinity);
/** The seconds in which the run of an activity begins and ends; 0 for none. */
export const startOf = (player: Player, activityId: number): number => player.state.midnight(running(player).get(activityId)?.from ?? NaN) || 0;
export const endOf = (player: Player, activityId: number): number => player.state.midnight(running(player).get(activityId)?.to ?? NaN) || 0;
/** The day of an activity, 1 on its first. */
export const dayOf = (player: Player, activityId: number): number => serverDay(player) - beganOn(player, activityId) + 1;
/** What a feature remembers of each role as long as an activity runs; the next run begins anew. Of several the one that runs counts. */
export function perRun<Kept extends object>(activityIds: readonly number[], make: () => Kept): (player: Player) => Kept {
  const first = (): { since: number; kept: Kept } => ({ since: 0, kept: make() });
  let runsOf: ((player: Player) => ReturnType<typeof first>) | undefined;
  return (player) => {
    runsOf ??= perRole(first); // features are made while this file may still be loading
    const own = runsOf(player);
    const since = Math.min(...activityIds.map((id) => beganOn(player, id)));
    if (Number.isFinite(since) && since !== own.since) Object.assign(own, { since, kept: own.since ? make() : own.kept });
    return own.kept;
  };
}
/** Activities that are over at midnight. */
export const endingTonight = (player: Player): number[] =>
  [...running(player)].filter(([, { to }]) => to === player.state.days + 1).map(([activityId]) => activityId);

/** Whether a daily event runs: at its hours of the week, and always on the server that shows everything. */
export function isOn(player: Player, eventId: number): boolean {
  if (showsEverything(player)) return true;
  const now = seconds() + SERVER_ZONE;
  const isToday =
    hasFinals(eventId) || column<number[]>(EVENTS, eventId, 'week')?.includes(weekday()) || playKinds[eventId]?.serverDay === serverDay(player);
  const [start, close] = hoursOf(eventId);
  return isToday && now % DAY >= start && now % DAY < close;
}
const EVENTS = 'playactlist';
/** From Monday, 1, to Sunday, 7. */
const weekday = (): number => ((Math.floor((seconds() + SERVER_ZONE) / DAY) + EPOCH_WEEKDAY - 1) % 7) + 1;
/** The first of January 1970 was a Thursday. */
const EPOCH_WEEKDAY = 4;
export const isMonday = (): boolean => weekday() === 1;
export const isSunday = (): boolean => weekday() === 7;
const hasFinals = (eventId: number): boolean => number(EVENTS, eventId, 'finals_week') === weekday();
/** Seconds after today's midnight. */
const hoursOf = (eventId: number): number[] =>
  ['start_time', 'close_time'].map((name) => {
    const [hours = 0, minutes = 0] = column<string>(EVENTS, eventId, hasFinals(eventId) ? `finals_${name}` : name)!
      .split(':')
      .map(Number);
    return hours * HOUR + minutes * MINUTE;
  });
/** Players who were on a map of an event when another one began or ended. */
const behind = new WeakSet<Player>();
/** The role has left its map. */
export function catchUp(player: Player): void {
  if (behind.delete(player)) tellEvents(player);
}

/** The seconds of today at which an event begins and ends: on the server that shows everything it lasts all day. */
export const hoursToday = (player: Player, eventId: number): [open: number, close: number] => {
  const [open = 0, close = 0] = showsEverything(player) ? [0, DAY - 1] : hoursOf(eventId);
  return [startOfToday() + open, startOfToday() + close];
};
export const closesAt = (player: Player, eventId: number): number => hoursToday(player, eventId)[1];
/** Tells again of the daily events whenever one begins or ends, unless the role is in the midst of one. */
function followEvents(player: Player): void {
  const now = (seconds() + SERVER_ZONE) % DAY;
  const changes = rowIds(EVENTS)
    .flatMap(hoursOf)
    .map((at) => (at > now ? at : at + DAY));
  if (showsEverything(player)) return;
  later(player, Math.min(...changes) - now + 1, () => {
    if (mapOf(player)) behind.add(player);
    else tellEvents(player);
    followEvents(player);
  });
}

const timesOf = (player: Player): Messages['ActivityTime'][] =>
  [...running(player)].map(([activityId, { plan: planId, from, to }]) => ({
    activityId,
    planId,
    startTime: player.state.midnight(from),
    endTime: player.state.midnight(to),
  }));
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
export function entered(player: Player): void {
  tell(player);
  followEvents(player);
}
export const switched = tell;
