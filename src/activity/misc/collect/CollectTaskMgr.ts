/*
 * Keeps the last state that the server pushed for the picture and its tasks, and answers what is
 * lit, taken or ready to claim. A full push replaces the whole record, and nothing here marks a
 * reward as taken by itself. Conditions come from the config, so progress and goal meet only in
 * the queries.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { CollectTaskCfg } from './CollectTaskCfg';

type Data = Messages['CollectTaskNty'];
const makeData = (): Data => ({ positions: [], received: false, taskData: [], taskIds: [] });

/** Which pieces of the picture are lit, and how far the tasks are. */
export class CollectTaskMgr {
  static ins = singleState(() => new CollectTaskMgr());
  private data = makeData();

  clear(): void {
    this.data = makeData();
  }
  init(data: Data): void {
    this.data = data;
  }
  initItemPos(position: number): void {
    // Builds a new record and a new list, because init keeps the pushed object itself and
    // appending in place would change that object too.
    this.data = { ...this.data, positions: [...this.data.positions, position] };
  }

  isPosActive = (position: number): boolean => this.data.positions.includes(position);
  isFinalRewardRecv = (): boolean => this.data.received;
  /**
   * Needs all 16 positions: with 1 to 15 lit it is still false. Order and duplicates don't matter.
   */
  canReceiveFinalReward = (): boolean => CollectTaskCfg.ins().GetAllPositions().every(this.isPosActive);
  hasFinalRewardToReceive = (): boolean => this.canReceiveFinalReward() && !this.isFinalRewardRecv();

  getTaskData = (): [taskId: number, progress: number][] => this.data.taskData.map(({ ck, cv }) => [ck, cv]);
  /** -1 for a task that has not begun. */
  getTaskProgress = (taskId: number): number => this.data.taskData.find(({ ck }) => ck === taskId)?.cv ?? -1;
  isTaskRewardRecv = (taskId: number): boolean => this.data.taskIds.includes(taskId);
  /**
   * A missing condition counts as Infinity, so such a task never becomes claimable; one that has
   * not begun has -1 and fails against a goal of 0 too.
   */
  canRecvTaskReward = (taskId: number): boolean => this.getTaskProgress(taskId) >= (CollectTaskCfg.ins().getTaskCond(taskId) ?? Infinity);
  hasTaskRewardToReceive = (): boolean =>
    CollectTaskCfg.ins()
      .getAllTaskIds()
      .some((id) => this.canRecvTaskReward(id) && !this.isTaskRewardRecv(id));
  hasRewardToReceive = (): boolean => this.hasFinalRewardToReceive() || this.hasTaskRewardToReceive();
}
