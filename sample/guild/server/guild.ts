/*
 * Runs a player's two map tasks, collecting and fighting, each with a count, an award to claim and
 * a number of resets. stepMapTask counts one act and passes it on to the guild's activity; the
 * other handlers claim the award, buy completion or start the task over. The client is told of
 * both tasks together, even when only one has changed.
 */
import { AttrType_Gold, AttrType_GoldBind } from '../../../src/ids/attrTypes';
import { gain } from '../../common/server';
import { guildTask } from './progress';
import { changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number } from '../../../sandbox/server/tables';

const TASKS = 'guild_maptask';
/** By the kind of task: 1 collects, 2 fights. */
interface Task {
  count: number;
  resets: number;
  awarded: boolean;
}
/** What a map task counts as in the guild's activity, by its kind. */
const counted: Readonly<Record<number, number>> = { 1: 5, 2: 8 };
/**
 * Makes a new object each time, so the two kinds never share a count.
 */
const fresh = (): Task => ({ count: 0, resets: 0, awarded: false });
const tasks = perRole((): Record<number, Task> => ({ 1: fresh(), 2: fresh() }));

function tell(player: Player): void {
  const { 1: collects, 2: fights } = tasks(player);
  player.push('GuildMapTaskNty', {
    collectionCount: collects!.count,
    collectionReset: collects!.resets,
    isCollectionAward: collects!.awarded,
    littleMonsterCount: fights!.count,
    littleMonsterReset: fights!.resets,
    isLittleAward: fights!.awarded,
  });
}
export const dawned = tasks.renew;
export const entered = tell;

/** Counts a map task as done once more. */
export function stepMapTask(player: Player, kind: number): void {
  const task = tasks(player)[kind]!;
  // The count stops at the schedule, but guildTask is still told of acts beyond it.
  task.count = Math.min(task.count + 1, number(TASKS, kind, 'schedule'));
  tell(player);
  guildTask(player, counted[kind]!);
}

export const handlers: Handlers = {
  GetCollectionAwardReq: (_request, player) => stepMapTask(player, 1),
  GuildMapTaskAwardReq: ({ type }, player) => {
    const task = tasks(player)[type];
    if (!task || task.awarded || task.count < number(TASKS, type, 'schedule')) refuse('unmet');
    // Marked before the award is handed out, so a further claim is refused until the task is
    // reset.
    task.awarded = true;
    gain(player, column(TASKS, type, 'award')!);
    tell(player);
  },
  GuildMapTaskCompleteReq: ({ type }, player) => {
    changeAmount(player, AttrType_Gold, -number(TASKS, type, 'complete_cost'));
    // Fills the count without giving the award, which still has to be claimed by
    // GuildMapTaskAwardReq.
    tasks(player)[type]!.count = number(TASKS, type, 'schedule');
    tell(player);
  },
  GuildMapTaskResetReq: ({ type }, player) => {
    changeAmount(player, AttrType_GoldBind, -number(TASKS, type, 'reset_cost'));
    // Only the resets carry over: a claimed task with count 5 and 1 reset becomes an unclaimed one
    // with count 0 and 2 resets.
    tasks(player)[type] = { ...fresh(), resets: tasks(player)[type]!.resets + 1 };
    tell(player);
  },
};
