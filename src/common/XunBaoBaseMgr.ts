import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../app/FuncMgr';
import type { Messages } from '../ids/messages';
import { singleState } from '../platform/single';

/** The treasure hunts that share one panel: what the server last said of each. */
export class XunBaoBaseMgr {
  static ins = singleState(() => new XunBaoBaseMgr());
  private readonly infos = new Map<number, Messages['XunbaoNty']>();

  clear(): void {
    this.infos.clear();
  }
  initData(info: Messages['XunbaoNty']): void {
    this.infos.set(info.activityId, info);
  }
  /** Nothing before the server has spoken of the hunt. */
  getFreeCount(activityId: number): number | undefined {
    return this.infos.get(activityId)?.remainFree;
  }
  isOpen(funcId: number, activityId: number): boolean {
    return FuncMgr.ins().isFuncOpen(funcId) && KaifuActivityMgr.ins().isActivityOpen(activityId);
  }
}
