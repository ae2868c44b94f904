/*
 * Works out how far the player is with the targets and growth steps of the ascension; both go
 * through progressOf, fed by their own tables.
 */
import { singleState } from '../../../../platform/single';
import { RankState } from '../RankState';
import { FlyLimitCfg, FlyUpCfg, Task_FromLevel } from './flyTables';

export class FlyRankMgr extends RankState {
  static ins = singleState(() => new FlyRankMgr());

  getLimitParam(id: number): number {
    return this.progressOf(FlyLimitCfg.ins().getTaskType(id), FlyLimitCfg.ins().getExtraParam(id));
  }
  /** The server counts these together with the targets of limited time. */
  override getUpParam(id: number): number {
    return this.progressOf(FlyUpCfg.ins().getTaskType(id), FlyUpCfg.ins().getExtraParam(id));
  }
  /**
   * From 5 on, entries 4:3, 5:6 and 6:2 give 6 + 2 = 8.
   */
  private progressOf(taskType: number, from: number): number {
    return taskType === Task_FromLevel ? this.sumFrom(taskType, from) : this.counted(taskType);
  }
}
