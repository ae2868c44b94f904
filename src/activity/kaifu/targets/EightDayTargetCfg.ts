import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TASKS = 'kaifu_eightday_target_task';
const BOXES = 'kaifu_eightday_target_progress';

/** The tasks of the first eight days, and the boxes that come with many of them. */
export class EightDayTargetCfg extends TableCfg {
  static ins = single(() => new EightDayTargetCfg());

  /** What is in a box; boxes count from 1. */
  getReward = (box: number): RewardList => this.col(BOXES, box, 'reward', []);
  /** How many tasks a box asks for; none of a box that is not there is ever enough. */
  getProgressCondition = (box: number): number => (box ? this.col(BOXES, box, 'progress', Infinity) : 0);

  getIdsByOpenDay = (day: number): number[] => this.ids(TASKS).filter((id) => this.col(TASKS, id, 'open_day') === day);
  /** The days that have tasks: 1 to that of the last task. */
  getDays(): number[] {
    const last = this.ids(TASKS).at(-1);
    return Array.from({ length: last === undefined ? 0 : this.col(TASKS, last, 'open_day', 0) }, (_, i) => i + 1);
  }
  getTaskDesc = (taskId: number): string => this.col(TASKS, taskId, 'desc', '');
  getTaskType = (taskId: number): number => this.col(TASKS, taskId, 'taskType', 0);
  /** The task's conditions; the first one is the number that it asks for. */
  getTaskCondition = (taskId: number): readonly number[] => this.col(TASKS, taskId, 'condition', []);
  /** Where the task is done; 0 for none. */
  getTaskSkipId = (taskId: number): number => this.col(TASKS, taskId, 'skip_id', 0);
  /** The level of the role from which it counts. */
  getTaskOpenLv = (taskId: number): number => this.col(TASKS, taskId, 'open_lv', 0);
  getTaskReward = (taskId: number): RewardList => this.col(TASKS, taskId, 'reward', []);
}
