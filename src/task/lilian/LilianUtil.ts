/*
 * Sends the player from an activity id to the panel where that activity is done. The ways table
 * maps ids to actions; some first check that a function is open, and two lead to tabs of the daily
 * routine itself.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { GuildMgr } from '../../guild/GuildMgr';
import * as Func from '../../ids/functions';
import { LocalMsg_LILIAN_SwitchTab } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Tab_DailyBoss, Tab_WorldBoss } from '../../pve/boss/bossTabs';
import { Tab_Material } from '../../pve/dungeon/fubenTabs';
import { Tab_Arena } from '../../pvp/arena/arenaTabs';
import { Tab_Guaji, Tab_Zhuogui } from './lilianTabs';

/**
 * If the daily routine is already open, LilianUI gets a message and selects the tab itself;
 * otherwise the panel is opened with the tab as its data.
 */
function toTab(tabType: number): void {
  if (UILayerMgr.ins().hasUILayer(Panel.Panel_LilianUI)) SN.DLM(LocalMsg_LILIAN_SwitchTab, { tabType });
  else openPanel(Panel.Panel_LilianUI, { tabType });
}
/**
 * Wraps the action rather than running it, so the check is made at each tap and not once when the
 * table is built.
 */
const whenOpen = (func: number, go: () => void) => (): void => {
  if (FuncUtil.checkFuncOpen(func)) go();
};

/** Where the activities are done that earn practice points. The first one comes by itself. */
const ways: Readonly<Record<number, (() => void) | undefined>> = {
  2: () => openPanel(Panel.Panel_EquipSmelt),
  // Several dungeons count for this one, so the player gets a panel to choose from.
  3: () => openPanel(Panel.Panel_LilianGuanzhiGotoUI),
  4: whenOpen(Func.Func_MaterialFuben, () => openPanel(Panel.Panel_FubenUI, { tabType: Tab_Material })),
  5: () => openPanel(Panel.Panel_ArenaUI, { tabType: Tab_Arena }),
  6: whenOpen(Func.Func_Lilian39, () => openPanel(Panel.Panel_BossUI, { tabType: Tab_WorldBoss })),
  7: () => openPanel(Panel.Panel_BossUI, { tabType: Tab_DailyBoss }),
  8: () => toTab(Tab_Guaji),
  9: () => toTab(Tab_Zhuogui),
  10: whenOpen(Func.Func_Guild, () => openPanel(GuildMgr.ins().hasGuild() ? Panel.Panel_GuildUI : Panel.Panel_GuildListUI)),
};
export class LilianUtil {
  static lilianActivityGoto(activityId: number): void {
    // An id without an entry, such as 1, does nothing.
    ways[activityId]?.();
  }
}
