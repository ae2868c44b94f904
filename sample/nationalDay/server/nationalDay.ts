/*
 * Runs four national day activities: two give points for recharging, one of these for tasks as
 * well, one grants a random blessing a day, and one sells packs. Points are not stored but summed
 * afresh from the recharge ledger, the tables and the day's spending. What is kept here, spending
 * and blessing, is stamped with its day, so a new day makes it stale without a reset. Payments and
 * spending arrive through paid and spent, which push the new totals.
 */
import * as Activity from '../../../src/ids/activities';
import { dayOf, runs as isRunning, serverDay } from '../../activity/server/calendar';
import { taken } from '../../activity/server/claims';
import { soldPacks } from '../../activity/server/soldPacks';
import { gain } from '../../common/server';
import { rechargedIn } from '../../../sandbox/ledger';
import { refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';
import { reach } from '../../activity/server/goals';

const { Activity_FestivalNationalDayCarnival: CARNIVAL, Activity_FestivalNationalDayHigh: HIGH } = Activity;
const { Activity_FestivalNationalDayBless: BLESS, Activity_FestivalNationalDayGift: GIFT } = Activity;
export const runs = { festival: [CARNIVAL, HIGH, BLESS, GIFT] };
/**
 * The test passes a pack only on the day of the activity that its row names.
 */
const packs = soldPacks(GIFT, 'guoqing_gift', (player, id) => number('guoqing_gift', id, 'activity_open_day') === dayOf(player, GIFT));
/**
 * The functions named here are hoisted declarations and may stand below; packs is a const and must
 * be set before this table is built.
 */
export const rewards = {
  [CARNIVAL]: reach('guoqing_kuanghuan_reward', 'point', carnivalPoints, { tell }),
  [HIGH]: reach('guoqing_haidian_reward', 'point', highPoints, { tell }),
  [BLESS]: bless,
  [GIFT]: packs.claim,
};
export const repeats = [BLESS];

const Task_Login = 1;
const Task_Spend = 2;
/**
 * Day 0 means never, which holds as long as serverDay does not return 0.
 */
const kept = perRole(() => ({ spent: { day: 0, times: 0 }, blessed: { day: 0, line: 0 } }));
/**
 * Reads 0 as soon as the stored day is not today.
 */
const spentToday = (player: Player): number => (kept(player).spent.day === serverDay(player) ? kept(player).spent.times : 0);

/**
 * Adds up the points of the rows that pass: of rows worth 10, 20 and 30 with the first two done,
 * it gives 30.
 */
const pointsOf = (table: string, isDone: (row: number) => boolean): number =>
  rowIds(table).reduce((sum, row) => sum + (isDone(row) ? number(table, row, 'point') : 0), 0);
/** Points for recharging while an activity runs. */
const pointsFor = (player: Player, activityId: number, table: string): number =>
  pointsOf(table, (row) => rechargedIn(player, activityId) >= number(table, row, 'rmb'));
function carnivalPoints(player: Player): number {
  return pointsFor(player, CARNIVAL, 'guoqing_kuanghuan_recharge');
}
/**
 * Progress by task type; login is 1 without a check, since whoever asks is online.
 */
const tasksOf = (player: Player): Map<number, number> =>
  new Map([
    [Task_Login, 1],
    [Task_Spend, spentToday(player)],
  ]);
function highPoints(player: Player): number {
  const tasks = tasksOf(player);
  // A task type that the map lacks counts as 0 done.
  const isDone = (row: number): boolean =>
    (tasks.get(number('guoqing_haidian_task', row, 'task_type')) ?? 0) >= number('guoqing_haidian_task', row, 'cond');
  return pointsFor(player, HIGH, 'guoqing_haidian_recharge') + pointsOf('guoqing_haidian_task', isDone);
}
function tell(player: Player): void {
  // HIGH decides for both messages: while it is closed, neither goes out.
  if (!isRunning(player, HIGH)) return;
  player.push('GuoqingKuanhuanNty', { rmb: rechargedIn(player, CARNIVAL), receiveIds: taken(player, CARNIVAL) });
  player.push('GuoqingHaidianNty', {
    actId: HIGH,
    rmb: rechargedIn(player, HIGH),
    receiveIds: taken(player, HIGH),
    task: [...tasksOf(player)].map(([ck, cv]) => ({ ck, cv })),
    count: highPoints(player),
  });
}

function tellBlessing(player: Player): void {
  const { day, line } = kept(player).blessed;
  // count is 1 if the blessing was taken today, else 0; stateIdx keeps the last line chosen, even
  // from an earlier day.
  player.push('GuoqingZhufuNty', { stateIdx: line, count: Number(day === serverDay(player)) });
}
function bless(player: Player, line: number): void {
  // This check alone keeps the blessing to one a day in this code.
  if (kept(player).blessed.day === serverDay(player)) refuse('unmet');
  kept(player).blessed = { day: serverDay(player), line };
  tellBlessing(player);
  const prizes = rowIds('guoqing_zhufu_jiangchi');
  // Every row has the same chance, whatever it holds; the table must not be empty.
  const prize = prizes[Math.floor(Math.random() * prizes.length)]!;
  gain(player, [[number('guoqing_zhufu_jiangchi', prize, 'item_id'), number('guoqing_zhufu_jiangchi', prize, 'item_count')]]);
}

export function entered(player: Player): void {
  tell(player);
  tellBlessing(player);
  packs.tell(player);
}
export const switched = entered;
export function paid(player: Player, rechargeId: number): void {
  packs.paid(player, rechargeId);
  tell(player);
}
export function spent(player: Player, gold: number): void {
  // Counts occasions, not gold: spending 500 adds 1, as does spending 5. spentToday is read before
  // the record is replaced, so the first spending of a day starts from 0.
  kept(player).spent = { day: serverDay(player), times: spentToday(player) + Math.sign(gold) };
  tell(player);
}
