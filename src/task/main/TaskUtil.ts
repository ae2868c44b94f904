/*
 * Turns a task id into what the player sees and does: its goal count, its title and the jump to
 * the place where it is done. Both fmtTitleStrById and doItById first read the task's type from
 * TaskCfg; the type then picks a title template or an entry of the ways table. TaskCfg in turn
 * calls calcTaskCntCond, so the two modules import each other, which works because neither needs
 * the other while it loads.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { GuildUtil } from '../../guild/GuildUtil';
import * as Func from '../../ids/functions';
import { LocalMsg_CHAT_autoEditChat, LocalMsg_GUAJI_refreshAutoFight } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Tab_DailyBoss, Tab_WorldBoss } from '../../pve/boss/bossTabs';
import { Tab_LongWang } from '../../pve/dungeon/fubenTabs';
import { Tab_Equip, Tab_Mount } from '../../role/roleTabs';
import { ChatCfg } from '../../social/chat/ChatCfg';
import { Tab_Resources } from '../advice/adviceTabs';
import { TaskCfg } from './TaskCfg';
import * as Type from './taskTypes';

/** Leads to where a task is done, by its type. */
const ways: Readonly<Record<number, () => void>> = {
  [Type.TaskType_Stage]: () => openPanel(Panel.Panel_GuanqiaGo),
  [Type.TaskType_Level]: open(Func.Func_Strengthen, () => openPanel(Panel.Panel_StrengthenUI, { tabType: Tab_Resources })),
  [Type.TaskType_Strengthen]: () => openPanel(Panel.Panel_EquipUI),
  [Type.TaskType_Chat]: () => SN.DLM(LocalMsg_CHAT_autoEditChat, { msg: ChatCfg.ins().getRandBriefMsg() }),
  [Type.TaskType_AutoFight]: open(Func.Func_AutoFight, () => {
    // The flag is set before the message goes out, so a listener that reads it finds the new
    // value.
    GuajiTrigger.ins().setAutoFight(true);
    SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
  }),
  [Type.TaskType_Mount]: open(Func.Func_Mount, () => openPanel(Panel.Panel_RoleUI, { tabType: Tab_Mount })),
  [Type.TaskType_DailyBoss]: open(Func.Func_DailyBoss, () => openPanel(Panel.Panel_BossUI, { tabType: Tab_DailyBoss })),
  [Type.TaskType_Treasure]: open(Func.Func_LongWang, () => openPanel(Panel.Panel_FubenUI, { tabType: Tab_LongWang })),
  [Type.TaskType_TreasureBox]: open(Func.Func_LongWang, () => openPanel(Panel.Panel_FubenUI, { tabType: Tab_LongWang, isTaskRewardSkip: true })),
  [Type.TaskType_WorldBoss]: open(Func.Func_Lilian39, () => openPanel(Panel.Panel_BossUI, { tabType: Tab_WorldBoss })),
  [Type.TaskType_Arena]: () => openPanel(Panel.Panel_ArenaUI),
  [Type.TaskType_Wear]: () => openPanel(Panel.Panel_RoleUI, { tabType: Tab_Equip }),
  [Type.TaskType_Guild]: open(Func.Func_Guild, () => GuildUtil.openGuildUI()),
};
/**
 * Wraps a way so that the function check runs at each call, not when the table is built; go is
 * skipped if the check fails. The table above can already use it because function declarations are
 * hoisted.
 */
function open(func: number, go: () => void): () => void {
  return () => FuncUtil.checkFuncOpen(func) && go();
}

export class TaskUtil {
  /** The colour of a finished task on the HUD's dark ground. */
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
    // PARAM numbers count from 1 and the array from 0: with parameters 5, 20 and 0, PARAM2 reads
    // params[1] and becomes 20.
    return cfg.getTaskTypeTitle(cfg.getTaskType(taskId)).replace(/PARAM([123])/g, (_, n: string) => String(params[Number(n) - 1]));
  }
  /** Leads the player to where the task is done. */
  static doItById(taskId: number): void {
    // A type without an entry, such as 4, does nothing.
    ways[TaskCfg.ins().getTaskType(taskId)]?.();
  }
}
