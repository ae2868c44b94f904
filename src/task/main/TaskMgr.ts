import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { Messages } from '../../ids/messages';
import { NetMsg_TASK_ClientAction } from '../../ids/netMessages';
import { singleState } from '../../platform/single';
import { TaskCfg } from './TaskCfg';

type TaskInfo = Messages['TaskInfo'];
/** Where the main line stands before the server has said so. */
const fresh = (): TaskInfo => ({ taskId: 3, param: 0, unawardTaskId: [] });

/** The main line: one task at a time, and finished ones whose reward waits. */
export class TaskMgr {
  static ins = singleState(() => new TaskMgr());
  private info: TaskInfo | null = fresh();

  initTaskInfo(info: TaskInfo | null): void {
    this.info = info;
  }
  clear(): void {
    this.info = fresh();
  }

  isTaskInfoValid = (): boolean => this.info !== null;
  /** The present task of the main line; below 0 for none. */
  getCurTaskId = (): number => this.info?.taskId ?? -1;
  hasCurTask = (): boolean => this.getCurTaskId() > 0;
  /** How far the present task is. */
  getCurTaskParam = (): number => this.info?.param ?? 0;
  getCurTaskType = (): number => (this.getCurTaskId() < 0 ? -1 : TaskCfg.ins().getTaskType(this.getCurTaskId()));

  /** The first finished task whose reward waits; -1 for none. */
  get1stUnawardTask = (): number => this.info?.unawardTaskId[0] ?? -1;
  hasTaskUnaward = (): boolean => !!this.info?.unawardTaskId.length;
  isTaskUnaward = (taskId: number): boolean => !!this.info?.unawardTaskId.includes(taskId);

  /** The player did something that only the client sees. */
  notifyTaskClientAct(param: number): void {
    const taskId = this.getCurTaskId();
    if (taskId >= 0) NetMsgHdlr.ins().requestMsg(NetMsg_TASK_ClientAction, { taskId, param });
  }
}
