/*
 * Decides whether a feature shared by two activity hubs is running and leads the player to it. The
 * two records below bind each hub's function, panel and tab message, so one pair of helpers serves
 * both. The festival is asked first throughout, so it wins when both run.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../ids/functions';
import { LocalMsg_FESTIVAL_SwitchTab, LocalMsg_WONDERFUL_SwitchTab } from '../../ids/localMessages';
import { Panel_FestivalActivityUI, Panel_WonderfulActivityUI } from '../../ids/panels';
import { act } from './act';
import { ActivityMgr } from './ActivityMgr';
import { tabOf } from './activityTabs';

const festival = { func: Func_FestivalActivity, hub: Panel_FestivalActivityUI, switchTab: LocalMsg_FESTIVAL_SwitchTab };
const wonderful = { func: Func_WonderfulActivity, hub: Panel_WonderfulActivityUI, switchTab: LocalMsg_WONDERFUL_SwitchTab };
type Hub = typeof festival | typeof wonderful;

/** Features that run at a festival, or else among the wonderful activities. */
export class FWActivityUtil {
  /** The wonderful id when neither runs. */
  static getActivityId = (festivalId: number, wonderfulId: number): number => act(festivalId, wonderfulId).id;

  static isOpen(festivalId: number, wonderfulId: number, showTip = false): boolean {
    if (runs(festival, festivalId) || runs(wonderful, wonderfulId)) return true;
    // The second check is reached only when the first passes, so a closed festival function ends
    // the matter there.
    if (showTip && FuncUtil.checkFuncOpen(festival.func)) FuncUtil.checkFuncOpen(wonderful.func);
    return false;
  }
  /** Leads to the activity's tab, in a hub that is open already too; an id of 0 stands for none. */
  static openUI(festivalId: number, wonderfulId: number): void {
    if (runs(festival, festivalId)) openTab(festival, festivalId);
    else if (runs(wonderful, wonderfulId)) openTab(wonderful, wonderfulId);
    else SN.AMT(SN.GS('activity_no_open_tip'));
  }
}

/**
 * The function must be open and the activity must run; either alone is not enough.
 */
const runs = ({ func }: Hub, activityId: number): boolean => FuncMgr.ins().isFuncOpen(func) && ActivityMgr.ins().isActivityOpen(activityId);
function openTab({ hub, switchTab }: Hub, activityId: number): void {
  // An activity without a tab in the hub falls back to tab 0.
  const open = { tabType: tabOf(hub, activityId)?.tab ?? 0 };
  // A hub already on a layer is told to switch by message instead of being opened again.
  if (UILayerMgr.ins().hasUILayer(hub)) LocalMsgDispatcher.ins().dispatchMsg(switchTab, open);
  else openPanel(hub, open);
}
