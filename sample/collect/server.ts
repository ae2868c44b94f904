import { Activity_KaifuCollectTask, Activity_KaifuContinueSignIn } from '../../src/ids/activities';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuContinueSignIn, Activity_KaifuCollectTask] };
export const rewards = { [Activity_KaifuContinueSignIn]: 'continuous_signIn_reward' };

const TASKS = 'kaifu_collecttasklist';
const PIECES = 16;
/** The first tasks are done, and the last piece comes with the first reward. */
const DONE = 2;
const signIn = perRole(() => ({ received: false, positions: [1, 2, 3, 4, 5], signInDays: 3 }));
const tasks = perRole(() => ({
  positions: Array.from({ length: PIECES - 1 }, (_, i) => i + 1),
  received: false,
  taskData: rowIds(TASKS).map((ck, i) => ({ ck, cv: i < DONE ? number(TASKS, ck, 'condition') : 1 })),
  taskIds: [] as number[],
}));
const tellSignIn = (player: Player): void =>
  player.push('SignInCollectTaskNty', { ...signIn(player), taskIds: taken(player, Activity_KaifuContinueSignIn) });
const tellTasks = (player: Player): void => player.push('CollectTaskNty', tasks(player));
export const dawned = (player: Player): void => {
  const own = signIn(player);
  Object.assign(own, { received: false, signInDays: own.signInDays + 1 });
};
export function entered(player: Player): void {
  tellSignIn(player);
  tellTasks(player);
}

export const handlers: Handlers = {
  SignInCollectTaskFinalRwdReq: (_request, player) => {
    const own = signIn(player);
    if (own.received) refuse('unmet');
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
