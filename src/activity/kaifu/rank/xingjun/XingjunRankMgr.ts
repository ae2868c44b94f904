import { Aux2Mgr } from '../../../../growth/aux2/Aux2Mgr';
import { AuxType_xingjun } from '../../../../ids/auxTypes';
import { singleState } from '../../../../platform/single';
import { RankState } from '../RankState';
import { XingjunLimitCfg } from './xingjunTables';

/** Kinds of targets. */
const Task_Quality = 6;
export const Task_AllTaken = 14;
/** Tasks that ask for so many xingjun that reach two values. */
export const Task_Reached = [11, 15];
/** Tasks that ask for so many steps in all, counted from a level on. */
const Task_Steps = [12, 13, 16];

export class XingjunRankMgr extends RankState {
  static ins = singleState(() => new XingjunRankMgr());

  getLimitParam(id: number): number {
    const cfg = XingjunLimitCfg.ins();
    const taskType = cfg.getTaskType(id);
    const extra = cfg.getExtraParam(id);
    if (taskType === Task_Quality) return this.countOfQuality(extra);
    if (taskType === Task_AllTaken) return Number(this.isAllGot());
    if (Task_Reached.includes(taskType)) return this.countFrom(taskType, cfg.getParam(id) ?? Infinity, extra);
    return Task_Steps.includes(taskType) ? this.sumFrom(taskType, extra) : this.counted(taskType);
  }
  private countOfQuality(from: number): number {
    const quality = Aux2Mgr.ins().getCfg(AuxType_xingjun);
    return Aux2Mgr.ins()
      .getMgr(AuxType_xingjun)
      .getInstIds()
      .filter((typeId) => quality.getQuality(typeId) >= from).length;
  }
  /** The rewards of all other targets of today are taken. */
  isAllGot(): boolean {
    const cfg = XingjunLimitCfg.ins();
    return cfg.getAllIds().every((id) => cfg.getTaskType(id) === Task_AllTaken || this.isGotLimitGifts(id));
  }
}
