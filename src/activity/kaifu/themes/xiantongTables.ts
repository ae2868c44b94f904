/*
 * Reads the tables behind the xiantong activities: level rewards, ranking places, recharge rewards
 * and the tasks of the xianjun. Each class binds a table name to its activity id and leaves the
 * lookup by plan to its base class. Only the task table needs logic of its own, since the column
 * that holds a task's goal depends on the kind of task.
 */
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import * as Activity from '../../../ids/activities';
import { single } from '../../../platform/single';
import { FamilyTable, LimitTable, PlaceTable, RechargeTable } from '../rank/FamilyTable';

const UP = 'kaifu_xiantong_upgrade';
const TASKS = 'kaifu_xiantong_xingjundianhuan';

/** Rewards for the levels of all xiantong together. */
export class XiantongUpCfg extends FamilyTable {
  static ins = single(() => new XiantongUpCfg(UP, [Activity.Activity_KaifuXiantongUp]));
  getXiantongUpIds = (): number[] => this.getAllIdsByPlan();
  getXiantongLevel = (id: number): number | undefined => this.col(UP, id, 'level');
  getXiantongReward = (id: number): RewardList => this.getReward(id);
  getXiantongDescStr = (id: number): string => this.getDescStr(id);
}
export class XiantongRankCfg extends PlaceTable {
  static ins = single(() => new XiantongRankCfg('kaifu_xiantong_rank', [Activity.Activity_KaifuXiantongRank]));
}
export class XiantongRechargeCfg extends RechargeTable {
  static ins = single(() => new XiantongRechargeCfg('kaifu_xiantong_recharge', [Activity.Activity_KaifuXiantongRecharge]));
}

export const Task_Owned = 2;
export const Task_Complex = [6, 8, 11];
export const Task_Levels = 12;
export const Task_AllOthers = 13;
/** A task of that kind counts how many reach a level; others of it add up. */
export const LEVELS_ONCE = 1;

/** The tasks of the xianjun. */
export class XianjunCfg extends LimitTable {
  static ins = single(() => new XianjunCfg(TASKS, [Activity.Activity_KaifuXianJun], { anyPlan: true, pairs: 'days' }));

  /** The number that the task has to reach. */
  override getParam(id: number): number | undefined {
    const kind = this.getTaskType(id);
    if (kind === Task_AllOthers) return 1;
    // For these kinds param_1 holds something other than the goal, so the goal moves to param_2. A
    // task of kind 12 with param_1 = 1 and param_2 = 5 needs 5, but with param_1 = 3 it needs 3.
    const isSecond = kind === Task_Owned || Task_Complex.includes(kind) || (kind === Task_Levels && this.getQuality(id) === LEVELS_ONCE);
    return SN.CNFVAL(TASKS, id, isSecond ? 'param_2' : 'param_1') ?? undefined;
  }
  /**
   * Reads the same column that getParam takes as the goal for other kinds, so check the kind of
   * task before using it as a quality.
   */
  getQuality = (id: number): number => this.col(TASKS, id, 'param_1', 0);
  getParam2 = (id: number): number => this.col(TASKS, id, 'param_2', 0);
  getStar = (id: number): number => this.col(TASKS, id, 'param_3', 0);
}
