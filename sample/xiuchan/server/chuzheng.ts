/*
 * Keeps a short list of expeditions per role. A task goes from new to running to finished, and its
 * reward can then be fetched once; a refresh replaces tasks that are new or done with. No timer
 * runs: tasksOf compares finish times with the clock when the tasks are read, so code that needs
 * the true status must go through it. Requests that succeed send the list again.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { Task_Finished, Task_New, Task_Running } from '../../../src/growth/magic/xiuchan/lists';
import { gain } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, number, rowIds } from '../../../sandbox/server/tables';

const TASKS = 'xc_chuzheng';
/** Expeditions on offer at a time. */
const OFFERED = 5;
const MINUTE = 60;
interface Task {
  id: number;
  status: number;
  finishTime: number;
  rewarded: boolean;
  unitIds: number[];
}
const fresh = (id: number): Task => ({ id, status: Task_New, finishTime: 0, rewarded: false, unitIds: [] });
const own = perRole(() => ({ tasks: rowIds(TASKS).slice(0, OFFERED).map(fresh), refreshTimes: 0, finishTimes: 0 }));

function tasksOf(player: Player): Task[] {
  for (const task of own(player).tasks) if (task.status === Task_Running && task.finishTime <= seconds()) task.status = Task_Finished;
  return own(player).tasks;
}
/**
 * Hands out the stored task itself, so changes to it are kept. A task in another status counts as
 * not found.
 */
const taskOf = (player: Player, id: number, status: number): Task =>
  tasksOf(player).find((task) => task.id === id && task.status === status) ?? refuse('unmet');
/**
 * The tasks outlive the day; the two counters do not.
 */
export const dawned = (player: Player): void => void Object.assign(own(player), { refreshTimes: 0, finishTimes: 0 });
export const entered = (player: Player): void => player.push('XiuchanChuzhengNty', { ...own(player), tasks: tasksOf(player) });

/** The price of a refresh, after as many others that were paid for. */
function refreshPrice(paid: number): number {
  // The last row that is not above paid sets the price: with rows 0, 3 and 6, a paid of 4 reads
  // row 3. The row ids must rise for this to work.
  const row = rowIds('xc_chuzheng_refresh').findLast((from) => from <= paid);
  return row === undefined ? refuse('unmet') : number('xc_chuzheng_refresh', row, 'gold');
}

export const handlers: Handlers = {
  XiuchanChuzhengStartReq: ({ taskId, unitIds }, player) => {
    const task = taskOf(player, taskId, Task_New);
    const out = tasksOf(player).flatMap(({ status, unitIds: ids }) => (status === Task_Running ? ids : []));
    // finishTimes is raised when a task starts, so this limits the starts between two dawns.
    const isFull = own(player).finishTimes >= number('xc_base', 1, 'cz_free_finish');
    if (isFull || unitIds.length < number(TASKS, taskId, 'unit_count') || unitIds.some((id) => out.includes(id))) refuse('unmet');
    Object.assign(task, { status: Task_Running, finishTime: seconds() + number(TASKS, taskId, 'time'), unitIds });
    own(player).finishTimes++;
    entered(player);
  },
  XiuchanChuzhengFinishReq: ({ taskId }, player) => {
    const task = taskOf(player, taskId, Task_Running);
    // A minute begun counts in full: 61 seconds left cost 2 minutes.
    const minutes = Math.ceil((task.finishTime - seconds()) / MINUTE);
    changeAmount(player, AttrType_Gold, -minutes * number('xc_base', 1, 'cz_minute_gold'));
    // With the time set to now, the tasksOf call inside entered turns the task to finished.
    task.finishTime = seconds();
    entered(player);
  },
  XiuchanChuzhengRewardReq: ({ taskId }, player) => {
    const task = taskOf(player, taskId, Task_Finished);
    if (task.rewarded) refuse('unmet');
    // The mark keeps a second request from paying again; the task stays listed until a refresh.
    task.rewarded = true;
    entered(player);
    gain(player, column<[number, number][]>(TASKS, taskId, 'reward'));
  },
  /** Others come in place of all that have not begun or are over. */
  XiuchanChuzhengRefreshReq: (_request, player) => {
    const mine = own(player);
    // With 2 free refreshes, the third has 2 - 2 = 0 and is the first to be paid for.
    const paid = mine.refreshTimes - number('xc_base', 1, 'cz_free_refresh');
    if (paid >= 0) changeAmount(player, AttrType_Gold, -refreshPrice(paid));
    const stay = tasksOf(player).filter(({ status, rewarded }) => status === Task_Running || (status === Task_Finished && !rewarded));
    const others = rowIds(TASKS).filter((id) => !stay.some((task) => task.id === id));
    const shuffled = others.toSorted(() => Math.random() - 0.5);
    // Two tasks kept leave room for three new ones. The kept ids were left out of the draw, so no
    // id is listed twice.
    mine.tasks = [...stay, ...shuffled.slice(0, OFFERED - stay.length).map(fresh)];
    mine.refreshTimes++;
    entered(player);
  },
};
