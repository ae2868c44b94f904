import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import type { AttrPair } from '../../../common/growth/fcSums';
import { sumLevels } from '../../../common/growth/levelSums';
import { DotEvent_HetiChuZheng } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import { withProps } from '../../../platform/withProps';
import { Task_Finished, Task_New, Task_Running } from '../xiuchan/lists';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';

type FuzhouInfo = Messages['XiuchanFuzhouInfoNty'];
type Equiped = FuzhouInfo['infos'][number];
type ChuzhengInfo = Messages['XiuchanChuzhengNty'];
type Task = ChuzhengInfo['tasks'][number];
export type TemperedAttr = Equiped['attrs'][number];

const cfg = (): XiuchanCfg => XiuchanCfg.ins();
const nothing = () => ({
  fuzhouInfos: [] as readonly Equiped[],
  fuzhouLv: 0,
  fuzhouExp: 0,
  /** The attributes before the last tempering. */
  qiangzhouAttrsLast: undefined as readonly TemperedAttr[] | undefined,
  taskInfos: [] as readonly Task[],
  czRefreshTimes: 0,
  czTaskFinishTimes: 0,
});

/** The talismans that are worn, and the expeditions. */
export abstract class FuzhouState {
  private fuzhou = nothing();

  clear(): void {
    this.fuzhou = nothing();
  }
  setFuzhouInfo({ infos, lv, exp }: FuzhouInfo): void {
    withProps(this.fuzhou, { fuzhouInfos: infos, fuzhouLv: lv, fuzhouExp: exp });
  }
  setChuzhengInfo({ tasks, refreshTimes, finishTimes }: ChuzhengInfo): void {
    const taskInfos = tasks.map((one) => ({ ...one }));
    withProps(this.fuzhou, { taskInfos, czRefreshTimes: refreshTimes, czTaskFinishTimes: finishTimes });
  }

  /** The fuzhou level, which opens kinds of talismans. */
  getFuzhouLv(): number {
    return this.fuzhou.fuzhouLv;
  }
  getFuzhouExp(): number {
    return this.fuzhou.fuzhouExp;
  }
  getFuzhouEquipByType(type: number): Equiped | undefined {
    return this.fuzhou.fuzhouInfos.find((one) => one.type === type && one.equipId);
  }
  hasEquipFuzhouByType(type: number): boolean {
    return !!this.getFuzhouEquipByType(type);
  }
  /** The bag id of the worn talisman of a kind; 0 for none. */
  getFuzhouEquipIdByType(type: number): number {
    return this.getFuzhouEquipByType(type)?.equipId ?? 0;
  }
  isFuzhouEquipById(bagId: number): boolean {
    return !!bagId && this.fuzhou.fuzhouInfos.some(({ equipId }) => equipId === bagId);
  }

  /** The tempered attributes of a kind of talisman, by their positions from 1 on. */
  getFuzhouQiangzhouAttrsByType(type: number): readonly TemperedAttr[] {
    return this.getFuzhouEquipByType(type)?.attrs ?? [];
  }
  /** All attributes are at their highest; a talisman that was never tempered has none yet. */
  isQiangzhouMaxAttr(type: number): boolean {
    const attrs = this.getFuzhouQiangzhouAttrsByType(type);
    return attrs.length > 0 && attrs.every(({ cv }, i) => cv >= cfg().getQiangzhouMaxVal(type, i + 1));
  }
  setFuzhouQiangzhouAttrsLast(attrs?: readonly TemperedAttr[]): void {
    this.fuzhou.qiangzhouAttrsLast = attrs;
  }
  getFuzhouQiangzhouAttrsLast(): readonly TemperedAttr[] | undefined {
    return this.fuzhou.qiangzhouAttrsLast;
  }

  getFuzhouZhouyinLvByType(type: number): number {
    return this.getFuzhouEquipByType(type)?.zhouyinLv ?? 0;
  }
  getFuzhouZhouyinExpByType(type: number): number {
    return this.getFuzhouEquipByType(type)?.zhouyinExp ?? 0;
  }
  /** Exact, with the share of unfinished steps. */
  getFuzhouZhouyinAttrListByType(type: number): AttrPair[] {
    const worn = this.getFuzhouEquipByType(type);
    if (!worn) return [];
    const level = Math.min(worn.zhouyinLv, cfg().getZhouyinMaxLv(type));
    return sumLevels(
      { from: cfg().getZhouyinMinLv(type), level, exp: worn.zhouyinExp, need: () => cfg().getZhouyinLimitExp(), steps: 'share' },
      (lv) => cfg().getZhouyinPerAttr(type, lv),
      (lv) => cfg().getZhouyinAttr(type, lv),
    ).filter(([, value]) => value > 0);
  }

  getTaskIds(): number[] {
    return this.fuzhou.taskInfos.map(({ id }) => id);
  }
  private task(id: number): Task | undefined {
    return this.fuzhou.taskInfos.find((one) => one.id === id);
  }
  getTaskStatusByTaskId(id: number): number {
    return this.task(id)?.status ?? Task_New;
  }
  isTaskGotRewardByTaskId(id: number): boolean {
    return !!this.task(id)?.rewarded;
  }
  /** When an expedition ends, in seconds of the server's clock. */
  getTaskFinishTimeByTaskId(id: number): number {
    return this.task(id)?.finishTime ?? 0;
  }
  /** A beast is back once its task is finished. */
  isOutingByUnitId(unitId: number): boolean {
    return this.fuzhou.taskInfos.some(({ status, unitIds }) => status === Task_Running && unitIds.includes(unitId));
  }
  getCzRefreshTimes(): number {
    return this.fuzhou.czRefreshTimes;
  }
  getCzTaskFinishTimes(): number {
    return this.fuzhou.czTaskFinishTimes;
  }

  /** Tells when expeditions have ended, which they do by themselves. */
  update_1s(_dt: number): void {
    const now = NetTimer.ins().getServerTime();
    const over = this.fuzhou.taskInfos.filter(({ status, finishTime }) => status === Task_Running && finishTime <= now);
    for (const task of over) task.status = Task_Finished;
    if (over.length) DotMgr.ins().triggerDotEvent(DotEvent_HetiChuZheng);
  }
}
