import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Push = Messages['XingjundianhuanTaskNty'];

/** The tasks of the xianjun. pending: the progress and state of each */
export class XianjunMgr {
  static ins = singleState(() => new XianjunMgr());
  private tasks = new Map<number, number>();
  private complexTasks: Push['complexTaskData'] = [];
  private readonly taken = new TakenList();

  clear(): void {
    this.initData([], [], []);
  }
  /** Some task types come with a list, from which the client works out how far the player is. */
  initData(taskData: Push['taskData'], giftIds: readonly number[], complexTaskData: Push['complexTaskData']): void {
    this.tasks = PbUtil.KvArray2Map(taskData);
    this.taken.init(giftIds);
    this.complexTasks = complexTaskData;
  }
  setGotStatusById = (id: number): void => this.taken.add(id);
  isGot = (id: number): boolean => this.taken.has(id);
  protected valueOf = (taskType: number): number => this.tasks.get(taskType) ?? 0;
  protected valuesOf = (taskType: number): Push['taskData'] => this.complexTasks.find(({ ck }) => ck === taskType)?.cv ?? [];
}
