import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { TaskUtil } from './TaskUtil';

const TABLE = 'detailtask';
const TYPE = 'tasktype';

/** The tasks of the main line, and the types that they share. */
export class TaskCfg extends TableCfg {
  static ins = single(() => new TaskCfg());

  getTaskType = (taskId: number): number => this.col(TABLE, taskId, 'type', 0);
  getTaskParam1 = (taskId: number): number => this.col(TABLE, taskId, 'param1', 0);
  getTaskParam2 = (taskId: number): number => this.col(TABLE, taskId, 'param2', 0);
  getTaskParam3 = (taskId: number): number => this.col(TABLE, taskId, 'param3', 0);
  getTaskAwardItems = (taskId: number): readonly (readonly [itemId: number, count: number])[] => this.col(TABLE, taskId, 'awardItems', []);
  /** How often, or how far, until it is done. */
  getTaskCntCond(taskId: number): number {
    return TaskUtil.calcTaskCntCond(this.getTaskType(taskId), this.getTaskParam1(taskId), this.getTaskParam2(taskId), this.getTaskParam3(taskId));
  }

  getTaskTypeTitle = (type: number): string => this.col(TYPE, type, 'title', '');
}
