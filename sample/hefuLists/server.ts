/*
 * Sets out what each activity of the set rewards and when a reward is earned, mostly by comparing
 * a column of its table with a figure from the ledger or the role. The figures are worked out when
 * asked for; the only state kept here is whether the role has bought the growth fund. Buying it
 * sets that flag, which the fund's rewards then require along with a level. The messages are built
 * from the same sources, so they are sent after a change.
 */
import * as Act from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import * as Task from '../../src/task/main/taskTypes';
import { dayOf, planOf, runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { forPayments, paymentInfos, reach } from '../activity/server/goals';
import { routinesToday } from '../lilian/server';
import { doneToday } from '../mainTask/server';
import { loginDaysIn, loginsToday, rechargedDaysIn, spentIn, streaks } from '../../sandbox/ledger';
import { changeAmount, powerGained } from '../role/server/role';
import { type Goals, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number } from '../../sandbox/server/tables';

const SINGLE = 'hefu_single_recharge';
const TASKS = 'hefu_activity_task';
/** What only the head of the guild wins in its war. */
const CHAIRMAN = 1;
const kept = perRole(() => ({ invested: false }));

const tellFund = (player: Player): void =>
  player.push('HefuGrowthFundNty', {
    invested: kept(player).invested,
    planId: planOf(player, Act.Activity_HefuGrowthFund),
    gift: taken(player, Act.Activity_HefuGrowthFund),
  });
const tellRecharges = (player: Player): void =>
  player.push('HefuSingleRechargeNty', { infos: paymentInfos(player, Act.Activity_HefuSingleRecharge, SINGLE) });
export function entered(player: Player): void {
  // The growth fund stands for the whole set here: while it is not running, none of the three
  // messages is sent.
  if (!isRunning(player, Act.Activity_HefuGrowthFund)) return;
  tellFund(player);
  tellRecharges(player);
  player.push('HefuGuildWarNty', { canRecTopGuild: true, canRecParticipate: true });
}
/**
 * Of the messages here, a payment sends only the list of single recharges again.
 */
export const paid = tellRecharges;

/** What a role has done today, by the kind of task; the last one is how often it has logged in. */
const tasks: readonly ((player: Player) => number)[] = [
  (player) => routinesToday(player),
  (player) => doneToday(player, Task.TaskType_DailyBoss),
  (player) => doneToday(player, Task.TaskType_Arena),
  (player) => doneToday(player, Task.TaskType_Treasure),
  (player) => loginsToday(player),
];
/**
 * The numbers count from 1 and follow the order of tasks, which must therefore match the taskType
 * of the table.
 */
export const tasksOf = (player: Player): { ck: number; cv: number }[] => tasks.map((count, i) => ({ ck: i + 1, cv: count(player) }));
function isTaskDone(player: Player, id: number): boolean {
  const today = dayOf(player, Act.Activity_HefuActiveTask_7003);
  // The condition is a list of a day and the amount needed on it. With [[1, 3], [2, 5]], day 2
  // needs 5. A day that is not listed needs Infinity, so the task cannot be done on it.
  const [, need = Infinity] = column<[number, number][]>(TASKS, id, 'condition').find(([day]) => day === today) ?? [];
  // The type counts from 1 and the array from 0.
  return tasks[number(TASKS, id, 'taskType') - 1]!(player) >= need;
}
/** Tables whose rewards stand in the column for the client. */
const shown = { prizes: 'display_reward' };
/**
 * Both login activities count the days within their own run, so the activity is passed along with
 * its table.
 */
const logins = (activityId: number, table: string): Goals => reach(table, 'day', (player) => loginDaysIn(player, activityId), shown);
/**
 * Most entries go through reach, which is given a table, the column to compare and the role's
 * figure. Recharges in a row are measured by the best streak, so a later gap does not take back
 * what was reached. In the guild war every row is earned except the chairman's.
 */
export const rewards: Record<number, Goals> = {
  [Act.Activity_HefuTotalLogin]: logins(Act.Activity_HefuTotalLogin, 'hefu_totallogin_reward'),
  [Act.Activity_HefuDailyLogin]: logins(Act.Activity_HefuDailyLogin, 'hefu_daily_login_reward'),
  [Act.Activity_HefuContinuousRecharge]: reach(
    'hefu_continuous_rechargereward',
    'day',
    (player) => streaks(player, rechargedDaysIn(player, Act.Activity_HefuContinuousRecharge)).best,
  ),
  [Act.Activity_HefuRechargeHaoli]: reach('hefu_consume_gift', 'consume', (player) => spentIn(player, Act.Activity_HefuRechargeHaoli), shown),
  [Act.Activity_HefuFightSprint]: reach('hefu_fighting_sprint', 'ascension_fc', (player) => powerGained(player)),
  [Act.Activity_HefuGuildFight]: { table: 'hefu_guild_fight', earned: (_player, id) => id !== CHAIRMAN, ...shown },
  [Act.Activity_HefuActiveTask_7003]: {
    table: TASKS,
    earned: isTaskDone,
    // Each day has its own column of prizes: day 2 reads display_reward2.
    prizes: (player, id) => column(TASKS, id, `display_reward${dayOf(player, Act.Activity_HefuActiveTask_7003)}`),
    daily: true,
  },
  ...forPayments(Act.Activity_HefuSingleRecharge, SINGLE, { ...shown, tell: tellRecharges }),
  [Act.Activity_HefuGrowthFund]: {
    table: 'hefu_growthfund',
    // Both are needed, the purchase and the level. A role that buys late has earned the rows up to
    // its level at once.
    earned: (player, id) => kept(player).invested && player.role.lv >= number('hefu_growthfund', id, 'level'),
    lasts: true,
    tell: tellFund,
  },
};

export const handlers: Handlers = {
  BuyHefuGrowthFundReq: (_request, player) => {
    // Checked before the gold is taken, so a second purchase costs nothing.
    if (kept(player).invested || !isRunning(player, Act.Activity_HefuGrowthFund)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -globals.hefu_growth_fund_gold!);
    // Set before the client is told, because the message reads this flag.
    kept(player).invested = true;
    tellFund(player);
  },
};
