import { TaskType_AutoFight, TaskType_Chat, TaskType_Level } from '../../src/task/main/taskTypes';
import { count } from '../achieve/server';
import { gain } from '../common/server';
import { countTarget } from '../kaifuTargets/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const NO_TASK = -1;
/** Milliseconds. */
const ASK_AGAIN = 2000;

/** `reached`: by type, how far the role has got. It counts before a task begins, or one who has strengthened all he can would be stuck. */
const line = perRole(() => ({
  taskId: 1,
  param: 0,
  done: [] as number[],
  reached: new Map<number, number>(),
  asks: undefined as NodeJS.Timeout | undefined,
}));
const typeOf = (taskId: number): number => number('detailtask', taskId, 'type');

const today = perRole(() => ({ counts: new Map<number, number>() }));
export const dawned = today.renew;
/** How often the role has done something today. */
export const doneToday = (player: Player, type: number): number => today(player).counts.get(type) ?? 0;

/** The same in all. */
export const doneEver = (player: Player, type: number): number => line(player).reached.get(type) ?? 0;

/** The role has done something once more; or, with `to`, has got that far. */
export function progress(player: Player, type: number, to?: number): void {
  const { counts } = today(player);
  counts.set(type, (counts.get(type) ?? 0) + 1);
  const task = line(player);
  const before = task.reached.get(type) ?? 0;
  const reached = Math.max(to ?? before + 1, before);
  if (reached === before) return;
  task.reached.set(type, reached);
  count(player, type, reached);
  countTarget(player, type, reached);
  if (typeOf(task.taskId) !== type) return;
  task.param = reached;
  while (task.taskId !== NO_TASK && task.param >= number('detailtask', task.taskId, 'param1')) {
    task.done.push(task.taskId);
    task.taskId = rowIds('detailtask').find((id) => id > task.taskId) ?? NO_TASK;
    task.param = task.reached.get(typeOf(task.taskId)) ?? 0;
  }
  tell(player);
}
function tell(player: Player): void {
  const { taskId, param, done } = line(player);
  player.push('TaskInfoNty', { taskInfo: { taskId, param, unawardTaskId: done } });
  if (typeOf(taskId) === TaskType_AutoFight) askAgain(player, taskId);
}
/** The client says only on a push whether the role fights by itself. */
function askAgain(player: Player, taskId: number): void {
  const task = line(player);
  clearTimeout(task.asks);
  task.asks = setTimeout(() => player.state.players.has(player) && task.taskId === taskId && tell(player), ASK_AGAIN);
  task.asks.unref();
}

export function entered(player: Player): void {
  progress(player, TaskType_Level, player.role.lv);
  tell(player);
}
export const handlers: Handlers = {
  /** The client says when the player chats, or lets the role fight by itself: some tasks ask for that. */
  ClientActionReq: ({ taskId }, player) => {
    const type = typeOf(taskId);
    if (type === TaskType_Chat || type === TaskType_AutoFight) progress(player, type);
  },
  GetTaskRewardReq: ({ taskId }, player) => {
    const task = line(player);
    if (!task.done.includes(taskId)) refuse('unmet');
    task.done = task.done.filter((id) => id !== taskId);
    gain(player, column('detailtask', taskId, 'awardItems'));
    tell(player);
  },
};
