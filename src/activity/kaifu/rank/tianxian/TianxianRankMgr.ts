/*
 * Measures progress on a limit goal: a Task_FromLevel task sums from the level in its extra
 * parameter, and other types take the count kept for their type.
 */
import { singleState } from '../../../../platform/single';
import { RankState } from '../RankState';
import { Task_FromLevel, TianxianLimitCfg } from './tianxianTables';

export class TianxianRankMgr extends RankState {
  static ins = singleState(() => new TianxianRankMgr());

  getLimitParam(id: number): number {
    const cfg = TianxianLimitCfg.ins();
    const taskType = cfg.getTaskType(id);
    return taskType === Task_FromLevel ? this.sumFrom(taskType, cfg.getExtraParam(id)) : this.counted(taskType);
  }
}
