/*
 * Records, for each role, which reward rows of an activity were taken, and pays out the rows it
 * has earned. A request enters at claim, which either hands the row to the activity's selling
 * function or compares what is earned with the times taken, records the row and gives its prizes.
 * At nightfall dayEnded gathers what is still open, empties the records of the activities that are
 * over and mails the sum. The per-role map is the state that all of this shares.
 */
import { collect, gain, summed } from '../../common/server';
import { mailTo } from '../../mail/server';
import { attempt, dailyClaimsOf, type Goals, type Handlers, isRepeated, ownClaimsOf, refuse, rewardOf } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { dayOf, endingTonight, planOf, running } from './calendar';

type Pair = readonly [itemId: number, count: number];
/**
 * A row id stands in the list once for each time it was taken, so duplicates count: [3, 3, 5]
 * means row 3 twice and row 5 once.
 */
const claimed = perRole(() => new Map<number, number[]>());
/** The rows of an activity that the player has taken. */
export const taken = (player: Player, activityId: number): number[] => claimed(player).get(activityId) ?? [];
export const timesTaken = (player: Player, activityId: number, cfgId: number): number =>
  taken(player, activityId).filter((id) => id === cfgId).length;
/**
 * Sets a new array rather than pushing, because taken gives a fresh empty one for an activity
 * without an entry, and a push to that would be lost.
 */
const note = (player: Player, activityId: number, cfgId: number): void => void claimed(player).set(activityId, [...taken(player, activityId), cfgId]);

/** Rows of a plan or of some days hold on those alone. */
export function holds(player: Player, activityId: number, table: string, row: number): boolean {
  const plan = number(table, row, 'plan') || number(table, row, 'plan_id');
  const days = column<number | number[] | undefined>(table, row, 'open_day');
  const day = dayOf(player, activityId);
  const ofActivity = number(table, row, 'activityId') || activityId; // several share the table
  // Only the first and last entries matter, both inclusive: [1, 3] holds on days 1, 2 and 3.
  // Without a list, or with an empty one, the row holds on any day.
  const isToday = !Array.isArray(days) || !days.length || (days[0]! <= day && day <= days.at(-1)!);
  // A row with plan 0 belongs to every plan.
  return isToday && ofActivity === activityId && [0, planOf(player, activityId)].includes(plan);
}
/**
 * Number() turns a yes or no into 1 or 0, so such a goal pays once, while a count of 3 with one
 * taken leaves 2. Goals that last skip the check of plan and day.
 */
const left = (player: Player, activityId: number, { table, earned, lasts }: Goals, row: number, count = earned): number =>
  lasts || holds(player, activityId, table, row) ? Number(count(player, row)) - timesTaken(player, activityId, row) : 0;
function take(player: Player, activityId: number, { table, prizes = 'reward' }: Goals, row: number): readonly Pair[] {
  // Recorded first, so a prizes function that looks at the taken rows already finds this one among
  // them.
  note(player, activityId, row);
  return typeof prizes === 'string' ? column(table, row, prizes) : prizes(player, row);
}

interface Claim {
  activityId: number;
  cfgId: number;
}
export function claim({ activityId, cfgId }: Claim, player: Player): Claim {
  const reward = rewardOf(activityId);
  const lasts = typeof reward === 'object' && reward.lasts;
  // Only goals that last can be claimed without a current plan; selling functions need one too.
  if (!reward || !(lasts || planOf(player, activityId))) refuse('unmet');
  if (typeof reward === 'function') buy(player, activityId, cfgId, reward);
  else if (left(player, activityId, reward, cfgId) <= 0) refuse('unmet');
  else {
    const prizes = take(player, activityId, reward, cfgId);
    // Comes after the record is made, so that it can report the new state.
    reward.tell?.(player);
    gain(player, prizes);
  }
  return { activityId, cfgId };
}
function buy(player: Player, activityId: number, cfgId: number, sell: (player: Player, cfgId: number) => void): void {
  if (taken(player, activityId).includes(cfgId)) refuse('unmet');
  sell(player, cfgId);
  // The selling function may have recorded the row itself, as markTaken does, and it must not
  // stand twice. Repeated activities get no record here, so the check above lets them buy again.
  if (!isRepeated(activityId) && !taken(player, activityId).includes(cfgId)) note(player, activityId, cfgId);
}
/** Marks a row that money has bought. */
export function markTaken(player: Player, activityId: number, cfgId: number): void {
  note(player, activityId, cfgId);
  entered(player);
}
export const handlers: Handlers = {
  ActivityGetReq: claim,
  KaifuActivityGetReq: claim,
  ActivityLimitGetReq: (request, player) => void claim(request, player),
};

const tryAll = (claims: readonly (() => void)[]): Pair[] => collect(() => claims.forEach(attempt));
/** All that the role could still claim of an activity, at the end of its time or of a day. */
function takeRest(player: Player, activityId: number, ends: boolean): Pair[] {
  const goals = rewardOf(activityId);
  // The number left is read once for each row, then every pass records one claim: 3 earned and 1
  // taken adds the prizes twice. When the activity ends, atEnd replaces earned if it is given.
  const prizes: Pair[] = [];
  if (typeof goals === 'object' && !goals.forfeits)
    for (const row of rowIds(goals.table))
      for (let count = left(player, activityId, goals, row, (ends && goals.atEnd) || goals.earned); count > 0; count--)
        prizes.push(...take(player, activityId, goals, row));
  const own = ends ? ownClaimsOf(activityId) : [];
  return [...prizes, ...own.flatMap(({ table, claim: request }) => tryAll(rowIds(table).map((id) => () => request(player, id))))];
}
/** What is left tonight of the day's claims and of activities that end comes by one mail, and they begin anew. */
export function dayEnded(player: Player): void {
  const ending = endingTonight(player);
  // Daily goals are settled every night, others only when their activity ends. Goals that last are
  // passed over even then, and keep their records.
  const over = [...running(player).keys()].filter((activityId) => {
    const goals = rewardOf(activityId);
    return typeof goals === 'object' ? !goals.lasts && (goals.daily || ending.includes(activityId)) : ending.includes(activityId);
  });
  // Has to come before the lists are emptied, since what is left is counted from them.
  const rest = [...tryAll(dailyClaimsOf(player)), ...over.flatMap((activityId) => takeRest(player, activityId, ending.includes(activityId)))];
  for (const activityId of over) claimed(player).set(activityId, []); // the client forgets only what it is told of
  if (rest.length) mailTo(player, summed(rest), '未领奖励', '道友：<br>昨日尚有奖励未曾领取，现随信送到，请查收附件。');
}

export const entered = (player: Player): void =>
  player.push('HolidayGiftNty', { infos: [...claimed(player)].map(([activityId, gift]) => ({ activityId, gift })) });
