/*
 * Runs two activities in which a picture fills up piece by piece: one by days of enough activity,
 * the other by finished tasks. Progress is kept for each run and is counted when someone asks, so
 * the counting functions also record what they see. Claims check that count, mark the reward as
 * received, send the new state and then give the items. Entering sends both states.
 */
import { Activity_KaifuCollectTask, Activity_KaifuContinueSignIn } from '../../src/ids/activities';
import { perRun, serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { gain } from '../common/server';
import { activityOf, routinesToday } from '../lilian/server';
import { doneEver } from '../mainTask/server';
import { loginDays } from '../../sandbox/ledger';
import { TaskType_Arena, TaskType_DailyBoss } from '../../src/task/main/taskTypes';
import { type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuContinueSignIn, Activity_KaifuCollectTask] };
export const rewards = {
  [Activity_KaifuContinueSignIn]: reach('continuous_signIn_reward', 'days', signInDays, { tell: tellSignIn }),
};

const TASKS = 'kaifu_collecttasklist';
const PIECES = 16;
/**
 * A set of days, so that asking many times on one day counts it once.
 */
const signIn = perRun([Activity_KaifuContinueSignIn], () => ({ received: false, days: new Set<number>() }));
/** The days on which the role has been active enough. */
function signInDays(player: Player): number {
  const { days } = signIn(player);
  // Counting also records today once the activity suffices, so calling this changes the state.
  if (activityOf(player) >= number('continuous_signIn_reward', 1, 'activity_val')) days.add(serverDay(player));
  return days.size;
}
/** Each task lights a piece; those that there is no task for are lit. */
const tasks = perRun([Activity_KaifuCollectTask], () => ({
  positions: Array.from({ length: PIECES - rowIds(TASKS).length }, (_, i) => i + 1),
  received: false,
  taskIds: [] as number[],
  /** The most rounds of hunting on a day. */
  rounds: 0,
}));
/** What each task counts. */
const counts: Readonly<Record<number, (player: Player) => number>> = {
  1: () => 1,
  // Keeps the best day seen so far: with 5 stored and 3 today, the task still counts 5.
  2: (player) => (tasks(player).rounds = Math.max(tasks(player).rounds, routinesToday(player))),
  3: (player) => doneEver(player, TaskType_DailyBoss),
  4: (player) => doneEver(player, TaskType_Arena),
  5: (player) => loginDays(player),
};
/** A piece of the picture comes with each day. */
function tellSignIn(player: Player): void {
  const days = signInDays(player);
  // Further days add no pieces: after 7 days there are still 5 positions, while signInDays says 7.
  const positions = [1, 2, 3, 4, 5].slice(0, days);
  player.push('SignInCollectTaskNty', {
    received: signIn(player).received,
    positions,
    signInDays: days,
    taskIds: taken(player, Activity_KaifuContinueSignIn),
  });
}
function tellTasks(player: Player): void {
  const { positions, received, taskIds } = tasks(player);
  // Each row of the task table needs an entry in counts, or this call throws.
  const taskData = rowIds(TASKS).map((ck) => ({ ck, cv: counts[ck]!(player) }));
  player.push('CollectTaskNty', { positions, received, taskIds, taskData });
}
/**
 * A last look at the activity of the ending day, which records it even if nothing asked since the
 * role reached the goal.
 */
export const dayEnded = (player: Player): void => void signInDays(player);
export function entered(player: Player): void {
  tellSignIn(player);
  tellTasks(player);
}

export const practised = entered;

/**
 * These claims go through the same handlers as the client's requests, so the same checks apply.
 * The handlers are declared further down, which works because the functions read them when called.
 */
export const ownClaims: OwnClaims = {
  [Activity_KaifuContinueSignIn]: { table: 'continuous_signIn_collect', claim: (player) => handlers.SignInCollectTaskFinalRwdReq!({}, player) },
  [Activity_KaifuCollectTask]: [
    { table: TASKS, claim: (player, taskId) => handlers.CollectTaskRwdReq!({ taskId }, player) },
    { table: 'kaifu_collecttaskactivity', claim: (player) => handlers.CollectTaskFinalRwdReq!({}, player) },
  ],
};
export const handlers: Handlers = {
  SignInCollectTaskFinalRwdReq: (_request, player) => {
    const own = signIn(player);
    // Asks signInDays afresh, so a fifth day reached just now already counts.
    if (own.received || signInDays(player) < 5) refuse('unmet');
    own.received = true;
    tellSignIn(player);
    gain(player, column('continuous_signIn_collect', 1, 'reward'));
  },
  CollectTaskRwdReq: ({ taskId }, player) => {
    const { positions, taskIds } = tasks(player);
    // A task without a counter yields 0 instead of throwing, and is then refused.
    const done = counts[taskId]?.(player) ?? 0;
    // A condition of 0 turns into Infinity, so such a task can't be claimed.
    if (taskIds.includes(taskId) || done < (number(TASKS, taskId, 'condition') || Infinity)) refuse('unmet');
    taskIds.push(taskId);
    // Positions are an unbroken run from 1, so the next piece is one more than their number. With
    // 5 tasks, 11 pieces are lit at the start and the first claim adds 12; after the push, the
    // length is itself the new position.
    if (positions.length < PIECES) {
      positions.push(positions.length + 1);
      player.push('CollectTaskPosNty', { position: positions.length });
    }
    // Comes after both lists have changed, so the notice includes this claim.
    tellTasks(player);
    gain(player, column(TASKS, taskId, 'reward'));
  },
  CollectTaskFinalRwdReq: (_request, player) => {
    const own = tasks(player);
    // Needs the full picture of 16, not a certain list of tasks.
    if (own.received || own.positions.length < PIECES) refuse('unmet');
    own.received = true;
    tellTasks(player);
    gain(player, column('kaifu_collecttaskactivity', 1, 'reward'));
  },
};
