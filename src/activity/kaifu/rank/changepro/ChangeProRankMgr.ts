import type { Messages } from '../../../../ids/messages';
import { singleState } from '../../../../platform/single';
import { RankState } from '../RankState';
import { ChangeProLimitCfg } from './changeproTables';

type Task = Messages['RankActivityTaskNty'];
/** Targets that are reached or not. */
export const yesNoTasks: readonly number[] = [7, 8, 10, 14];

export class ChangeProRankMgr extends RankState {
  static ins = singleState(() => new ChangeProRankMgr());
  innerComplexTaskData: Task['innerComplexTaskData'] = [];

  override clear(): void {
    super.clear();
    this.innerComplexTaskData = [];
  }
  override initLimitInfo(
    taskData: Task['taskData'],
    gotGiftIds: readonly number[],
    complexTaskData: Task['complexTaskData'],
    innerComplexTaskData: Task['innerComplexTaskData'] = [],
  ): void {
    super.initLimitInfo(taskData, gotGiftIds, complexTaskData);
    this.innerComplexTaskData = innerComplexTaskData;
  }
  /** The server counts most targets itself; of the others it tells what there is, and the row says what of that counts. */
  getLimitParam(id: number): number {
    const cfg = ChangeProLimitCfg.ins();
    const taskType = cfg.getTaskType(id);
    if (!this.special(taskType)) return this.counted(taskType);
    const extra = cfg.getExtraParam(id);
    return yesNoTasks.includes(taskType) ? this.countFrom(taskType, cfg.getParam(id) ?? Infinity, extra) : this.sumFrom(taskType, extra);
  }
}
