import { gain } from './common';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { column, number, rowIds } from './server/tables';

/** Types of tasks, as the table has them. */
export const Task_Level = 2;
export const Task_Strengthen = 3;
const Task_Chat = 8;
const line = perRole(() => ({ taskId: 1, param: 0, done: [] as number[] }));

/** The role has done something; `to` is how far it is with what is reached, not counted. */
export function progress(player: Player, type: number, to?: number): void {
  const task = line(player);
  if (number('detailtask', task.taskId, 'type') !== type) return;
  task.param = to ?? task.param + 1;
  if (task.param >= number('detailtask', task.taskId, 'param1')) {
    task.done.push(task.taskId);
    task.taskId = rowIds('detailtask').find((id) => id > task.taskId) ?? -1;
    task.param = 0;
  }
  tell(player);
}
function tell(player: Player): void {
  const { taskId, param, done } = line(player);
  player.push('TaskInfoNty', { taskInfo: { taskId, param, unawardTaskId: done } });
}

export function entered(player: Player): void {
  tell(player);
  progress(player, Task_Level, player.role.lv);
}
export const handlers: Handlers = {
  ClientActionReq: (_message, player) => progress(player, Task_Chat),
  GetTaskRewardReq: ({ taskId }, player) => {
    const task = line(player);
    if (!task.done.includes(taskId)) refuse(1);
    task.done = task.done.filter((id) => id !== taskId);
    gain(player, column('detailtask', taskId, 'awardItems'));
    entered(player);
  },
};
