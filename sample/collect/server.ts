import { Activity_KaifuCollectTask, Activity_KaifuContinueSignIn } from '../../src/ids/activities';
import { perRun, serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { gain } from '../common/server';
import { activityOf } from '../lilian/server';
import { type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuContinueSignIn, Activity_KaifuCollectTask] };
export const rewards = {
  [Activity_KaifuContinueSignIn]: reach('continuous_signIn_reward', 'days', signInDays, { tell: tellSignIn }),
};

const TASKS = 'kaifu_collecttasklist';
const PIECES = 16;
/** The first tasks are done, and the last piece comes with the first reward. */
const DONE = 2;
const signIn = perRun([Activity_KaifuContinueSignIn], () => ({ received: false, days: new Set<number>() }));
/** The days on which the role has been active enough. */
function signInDays(player: Player): number {
  const { days } = signIn(player);
  if (activityOf(player) >= number('continuous_signIn_reward', 1, 'activity_val')) days.add(serverDay(player));
  return days.size;
}
const tasks = perRun([Activity_KaifuCollectTask], () => ({
  positions: Array.from({ length: PIECES - 1 }, (_, i) => i + 1),
  received: false,
  taskData: rowIds(TASKS).map((ck, i) => ({ ck, cv: i < DONE ? number(TASKS, ck, 'condition') : 1 })),
  taskIds: [] as number[],
}));
/** A piece of the picture comes with each day. Whoever moves the role's activity on calls this. */
export function tellSignIn(player: Player): void {
  const days = signInDays(player);
  const positions = [1, 2, 3, 4, 5].slice(0, days);
  player.push('SignInCollectTaskNty', {
    received: signIn(player).received,
    positions,
    signInDays: days,
    taskIds: taken(player, Activity_KaifuContinueSignIn),
  });
}
const tellTasks = (player: Player): void => player.push('CollectTaskNty', tasks(player));
export const dayEnded = (player: Player): void => void signInDays(player);
export function entered(player: Player): void {
  tellSignIn(player);
  tellTasks(player);
}

export const ownClaims: OwnClaims = {
  [Activity_KaifuContinueSignIn]: { table: 'continuous_signIn_collect', claim: (player) => handlers.SignInCollectTaskFinalRwdReq!({}, player) },
  [Activity_KaifuCollectTask]: { table: TASKS, claim: (player, taskId) => handlers.CollectTaskRwdReq!({ taskId }, player) },
};
export const handlers: Handlers = {
  SignInCollectTaskFinalRwdReq: (_request, player) => {
    const own = signIn(player);
    if (own.received || signInDays(player) < 5) refuse('unmet');
    own.received = true;
    tellSignIn(player);
    gain(player, column('continuous_signIn_collect', 1, 'reward'));
  },
  CollectTaskRwdReq: ({ taskId }, player) => {
    const { positions, taskData, taskIds } = tasks(player);
    const done = taskData.find(({ ck }) => ck === taskId)?.cv ?? 0;
    if (taskIds.includes(taskId) || done < (number(TASKS, taskId, 'condition') || Infinity)) refuse('unmet');
    taskIds.push(taskId);
    if (positions.length < PIECES) {
      positions.push(positions.length + 1);
      player.push('CollectTaskPosNty', { position: positions.length });
    }
    tellTasks(player);
    gain(player, column(TASKS, taskId, 'reward'));
  },
  CollectTaskFinalRwdReq: (_request, player) => {
    const own = tasks(player);
    if (own.received || own.positions.length < PIECES) refuse('unmet');
    own.received = true;
    tellTasks(player);
    gain(player, column('kaifu_collecttaskactivity', 1, 'reward'));
  },
};
