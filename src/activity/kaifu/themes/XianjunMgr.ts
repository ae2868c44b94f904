import { PbUtil } from '../../../boot/PbUtil';
import type { ClaimState } from '../../../common/claim/GoalLine';
import { TakenList } from '../../../common/claim/TakenList';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { LEVELS_ONCE, Task_AllOthers, Task_Complex, Task_Levels, Task_Owned, XianjunCfg } from './xiantongTables';

type Push = Messages['XingjundianhuanTaskNty'];
/** The states of rewards, by the numbers that stand for them. */
export const xianjunStates: readonly ClaimState[] = ['locked', 'ready', 'taken'];

/** The tasks of the xianjun: how far the player is in each. */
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

  /** The state of a task: 0 while the goal is not reached, even if the reward was taken before; 1 for a reward that waits, 2 for a taken one. */
  getStatus(id: number): number {
    const need = XianjunCfg.ins().getParam(id);
    if (need === undefined || this.getParam(id) < need) return 0;
    return this.taken.has(id) ? 2 : 1;
  }
  /** All other tasks of today are taken; one task asks for this. */
  isAllGot(): boolean {
    const cfg = XianjunCfg.ins();
    return cfg.getAllIds().every((id) => cfg.getTaskType(id) === Task_AllOthers || this.taken.has(id));
  }
  getParam(id: number): number {
    const kind = XianjunCfg.ins().getTaskType(id);
    if (kind === Task_Owned) return this.countOwned(id);
    if (Task_Complex.includes(kind)) return this.valuesOf(kind).find(({ ck }) => ck >= XianjunCfg.ins().getQuality(id))?.cv ?? 0;
    if (kind === Task_Levels) return this.countLevels(id);
    return kind === Task_AllOthers && this.isAllGot() ? 1 : this.valueOf(kind);
  }
  private countOwned(id: number): number {
    const cfg = XianjunCfg.ins();
    const aux = Aux2Mgr.ins();
    const xiantong = aux.getCfg(AuxType_xiantong);
    const owned = aux.getMgr(AuxType_xiantong);
    const fits = (typeId: number): boolean => xiantong.getQuality(typeId) === cfg.getQuality(id) && owned.getActSkillLv(typeId) >= cfg.getStar(id);
    return owned.getInstIds().filter(fits).length;
  }
  private countLevels(id: number): number {
    const cfg = XianjunCfg.ins();
    const values = this.valuesOf(Task_Levels);
    if (cfg.getQuality(id) === LEVELS_ONCE) return values[0]?.ck ?? 0;
    return values.filter(({ ck }) => ck >= cfg.getParam2(id)).reduce((sum, { cv }) => sum + Number(cv), 0);
  }
  private valueOf = (taskType: number): number => Number(this.tasks.get(taskType) ?? 0);
  private valuesOf = (taskType: number): Push['taskData'] => this.complexTasks.find(({ ck }) => ck === taskType)?.cv ?? [];
}
