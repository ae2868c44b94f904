import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { LocalMsg_CHAT_autoEditChat } from '../../ids/localMessages';
import { Panel_EquipUI, Panel_GuanqiaGo, Panel_RoleUI } from '../../ids/panels';
import { ChatCfg } from '../../social/chat/ChatCfg';
import { TaskCfg } from './TaskCfg';

/** Types of tasks; others are shown and counted, and done by whoever knows how. */
const TaskType_Stage = 1;
const TaskType_Level = 2;
const TaskType_Strengthen = 3;
export const TaskType_Chat = 8;

const ways: Readonly<Record<number, () => void>> = {
  [TaskType_Stage]: () => UILayerMgr.ins().loadUILayer(Panel_GuanqiaGo),
  [TaskType_Level]: () => UILayerMgr.ins().loadUILayer(Panel_RoleUI),
  [TaskType_Strengthen]: () => UILayerMgr.ins().loadUILayer(Panel_EquipUI),
  [TaskType_Chat]: () => SN.DLM(LocalMsg_CHAT_autoEditChat, { msg: ChatCfg.ins().getRandBriefMsg() }),
};

export class TaskUtil {
  /** On the dark ground of the HUD. */
  static readonly TASK_COMPLETE_COL = 0x7dff6e;
  static readonly TASK_INCOMPLETE_COL = 0xffd86b;

  /** The first parameter of every type is how often, or how far. */
  static calcTaskCntCond(_type: number, param1: number, _param2: number, _param3: number): number {
    return param1;
  }
  /** The title of its type with the task's parameters. */
  static fmtTitleStrById(taskId: number): string {
    const cfg = TaskCfg.ins();
    const params = [cfg.getTaskParam1(taskId), cfg.getTaskParam2(taskId), cfg.getTaskParam3(taskId)];
    return cfg.getTaskTypeTitle(cfg.getTaskType(taskId)).replace(/PARAM([123])/g, (_, n: string) => String(params[Number(n) - 1]));
  }
  /** Leads the player to where the task is done. */
  static doItById(taskId: number): void {
    ways[TaskCfg.ins().getTaskType(taskId)]?.();
  }
}
