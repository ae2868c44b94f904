/*
 * Runs the activities of a returned player: login days, recharges, an investment that pays out by
 * day, and a carnival of daily tasks with a score. Progress is mostly read from other modules when
 * it is needed; only the time of the investment and the score gifts taken are kept here. The
 * tellers send each activity's state and also serve the reward goals, while entered sends those of
 * the running activities and is used again after payments, deeds and switches.
 */
import * as Act from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { DAY } from '../../src/common/timeUnits';
import { TaskType_Arena, TaskType_DailyBoss } from '../../src/task/main/taskTypes';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { forRecharges, reach } from '../activity/server/goals';
import { materialsToday } from '../dungeon/server';
import { routinesToday } from '../lilian/server';
import { doneToday } from '../mainTask/server';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { loginDaysIn, rechargedIn } from '../../sandbox/ledger';
import { changeAmount } from '../role/server/role';
import { type Goals, type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { seconds, startOfToday } from '../../sandbox/server/state';
import { column, number } from '../../sandbox/server/tables';

const {
  Activity_HuiguiTotalLogin: LOGIN,
  Activity_HuiguiFestivalRecharge: RECHARGE,
  Activity_HuiguiInvestment: INVESTMENT,
  Activity_HuiguiNationalDouble: CARNIVAL,
} = Act;
const TASKS = 'huigui_kuanghuan_task_reward';
/** Who plays on the merged server has been away for long. */
export const runs = {
  merged: [
    Act.Activity_HuiguiTotalLogin,
    Act.Activity_HuiguiFestivalRecharge,
    Act.Activity_HuiguiInvestment,
    Act.Activity_HuiguiNationalDouble,
    Act.Activity_HuiguiBuffActivity_10004,
  ],
};
/** What a role has done today, by the kind of task. */
const tasks: readonly ((player: Player) => number)[] = [
  (player) => routinesToday(player),
  (player) => materialsToday(player),
  (player) => doneToday(player, TaskType_Arena),
  (player) => doneToday(player, TaskType_DailyBoss),
];
/**
 * Both fields last for the run of INVESTMENT, although scoreGifts belongs to the carnival. A
 * buyTime of 0 means that nothing was bought.
 */
const returned = perRun([INVESTMENT], () => ({ buyTime: 0, scoreGifts: [] as number[] }));
/** The score of the tasks whose rewards are taken. */
const scoreOf = (player: Player): number => taken(player, CARNIVAL).reduce((sum, id) => sum + number(TASKS, id, 'score'), 0);

/**
 * Keyed by activity id, so that entered can go through them and the goals below can pick their
 * own.
 */
const tellers: Record<number, (player: Player) => void> = {
  [LOGIN]: (player) => player.push('HuiguiTotalLoginNty', { gifts: taken(player, LOGIN), loginDays: loginDaysIn(player, LOGIN) }),
  [RECHARGE]: (player) =>
    player.push('GenerateTotalRechargeNty', { actId: RECHARGE, rmb: rechargedIn(player, RECHARGE), gifts: taken(player, RECHARGE) }),
  [INVESTMENT]: (player) => player.push('HuiguiInvestmentNty', { gifts: taken(player, INVESTMENT), buyTime: returned(player).buyTime }),
  // A task's ck is its place in tasks plus one, the same number as taskType in the table, so the
  // order of that list must not change.
  [CARNIVAL]: (player) =>
    player.push('HuiguiKuanghuanNty', {
      taskDict: tasks.map((count, i) => ({ ck: i + 1, cv: count(player) })),
      taskGifts: taken(player, CARNIVAL),
      scoreGifts: returned(player).scoreGifts,
      score: scoreOf(player),
    }),
};
/**
 * Counts calendar days, with the day of purchase as day 1. Bought at 10:00, it gives ceil(-10/24)
 * + 1 = 1 on that day and ceil(14/24) + 1 = 2 from the next midnight.
 */
const daysInvested = (player: Player): number => Math.ceil((startOfToday() - returned(player).buyTime) / DAY) + 1;
export const rewards: Record<number, Goals> = {
  [LOGIN]: reach('huigui_total_login', 'days', (player) => loginDaysIn(player, LOGIN), { tell: tellers[LOGIN]! }),
  ...forRecharges(RECHARGE, 'huigui_total_recharge', { tell: tellers[RECHARGE]! }),
  [INVESTMENT]: {
    table: 'huigui_investment_reward',
    // The purchase is tested first, because a buyTime of 0 would count as a very long investment
    // and earn every day's reward.
    earned: (player, id) => returned(player).buyTime > 0 && daysInvested(player) >= number('huigui_investment_reward', id, 'day'),
    // Having bought is enough here, whatever day has been reached.
    atEnd: (player) => returned(player).buyTime > 0,
    tell: tellers[INVESTMENT]!,
  },
  [CARNIVAL]: reach(TASKS, 'condition', (player, id) => tasks[number(TASKS, id, 'taskType') - 1]!(player), { tell: tellers[CARNIVAL]! }),
};

export function entered(player: Player): void {
  // Object.entries turns the ids into strings, hence Number before asking the calendar.
  for (const [id, tell] of Object.entries(tellers)) if (isRunning(player, Number(id))) tell(player);
}
/**
 * Payments, deeds and switches can each change what the tellers report, so all three simply send
 * the state again.
 */
export const paid = entered;
export const practised = entered;
export const switched = entered;

/**
 * Claims for the score rewards go through the same handler as the client's request and so meet the
 * same checks. handlers is defined further down, which works because it is looked up when a claim
 * is made.
 */
export const ownClaims: OwnClaims = {
  [CARNIVAL]: { table: 'huigui_kuanghuan_score_reward', claim: (player, cfgId) => handlers.RecKuanghuanScoreAwardReq!({ cfgId }, player) },
};
export const handlers: Handlers = {
  BuyHuiguiInvestmentReq: (_request, player) => {
    const price = number('huigui_investment_cost', 1, 'cost');
    // One purchase in a run: any buyTime other than 0 refuses the next.
    if (returned(player).buyTime) refuse('unmet');
    changeAmount(player, AttrType_Gold, -price);
    // Set before entered, so that the message already carries the purchase.
    returned(player).buyTime = seconds();
    entered(player);
  },
  RecKuanghuanScoreAwardReq: ({ cfgId }, player) => {
    const kept = returned(player);
    if (kept.scoreGifts.includes(cfgId) || scoreOf(player) <= number('huigui_kuanghuan_score_reward', cfgId, 'score')) refuse('unmet');
    // Noted before the state is sent, so the client sees the gift as taken and a repeated request
    // is refused.
    kept.scoreGifts.push(cfgId);
    entered(player);
    gain(player, column('huigui_kuanghuan_score_reward', cfgId, 'reward'));
  },
};
