/*
 * Works out what can be done with expeditions, from the counts and states in `XiuchanMgr`, the
 * limits in `XiuchanCfg` and the awakened beasts. The page, its cells and the strip share these
 * answers, so buttons, dots and order agree.
 */
import { NetTimer } from '../../../../app/NetTimer';
import { sortBy } from '../../../../common/lists/sortBy';
import { SyzygyMgr } from '../../../tianming/syzygy/SyzygyMgr';
import { Task_Finished, Task_New, Task_Running } from '../lists';
import { XiuchanCfg } from '../XiuchanCfg';
import { XiuchanMgr } from '../XiuchanMgr';

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();

/** Expeditions of the day that cost nothing. */
export const freeExpeditions = (): number => Math.max(0, cfg().getCzFreeTaskFinishTimes() - mgr().getCzTaskFinishTimes());
export const freeRefreshes = (): number => Math.max(0, cfg().getCzFreeRefreshTimes() - mgr().getCzRefreshTimes());
/**
 * The price depends on the paid refreshes already made: with 2 free and 3 made, it is looked up
 * for 1.
 */
export const refreshPrice = (): number => cfg().getCzRefreshTasksCostCount(Math.max(0, mgr().getCzRefreshTimes() - cfg().getCzFreeRefreshTimes()));
/**
 * Stops at 0 once the finish time has passed, so the price is not asked for negative seconds.
 */
export const secondsLeft = (task: number): number => Math.max(0, mgr().getTaskFinishTimeByTaskId(task) - NetTimer.ins().getServerTime());
export const finishPrice = (task: number): number => cfg().getCzQuickFinishCostCount(secondsLeft(task));

/** Awakened beasts that are at home and good enough. */
export const eligibleBeasts = (task: number): number[] =>
  SyzygyMgr.ins()
    .getAwakeBeastIds()
    .filter((id) => !mgr().isOutingByUnitId(id) && SyzygyMgr.ins().getBeastQualityById(id) >= cfg().getCzTaskMinUnitQualityById(task));
/**
 * Needs a new task, a free expedition and enough beasts at home.
 */
export const canSend = (task: number): boolean =>
  mgr().getTaskStatusByTaskId(task) === Task_New && freeExpeditions() > 0 && eligibleBeasts(task).length >= cfg().getCzTaskUnitCountById(task);
export const canCollect = (task: number): boolean => mgr().getTaskStatusByTaskId(task) === Task_Finished && !mgr().isTaskGotRewardByTaskId(task);
export const canCollectOrSend = (): boolean =>
  mgr()
    .getTaskIds()
    .some((task) => canCollect(task) || canSend(task));

/**
 * The steps are wide enough that the status outweighs difficulty and place for small levels and
 * short lists.
 */
const ORDER: Readonly<Record<number, number>> = { [Task_New]: 1_000_000, [Task_Running]: 100_000, [Task_Finished]: 10_000 };
/** Expeditions in the order of the list: waiting ones before running ones, harder before easier, a later one before an equal one. */
export function sortedTasks(): number[] {
  const ids = mgr().getTaskIds();
  // A new task of level 3 at index 1 gets 1003001, a running one of level 5 at index 2 gets
  // 105002. An unknown status adds 0.
  const order = (id: number): number => ids.indexOf(id) + 1000 * cfg().getCzTaskLvById(id) + (ORDER[mgr().getTaskStatusByTaskId(id)] ?? 0);
  return sortBy(ids, (id) => -order(id));
}
