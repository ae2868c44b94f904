import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { Func_ChangeProfession, Func_Fly, Func_PartnerBtn, Func_Tiannv, Func_TownBtn } from '../../ids/functions';
import { LocalMsg_MainUI_Switch } from '../../ids/localMessages';
import { Panel_PartnerChoiceUI, Panel_PartnerUI, Panel_RoleChoiceUI, Panel_RoleUI, Panel_TiannvFamily } from '../../ids/panels';
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { Main_Field, Main_Town } from '../../app/values';

const show = (view: number): void => SN.DLM(LocalMsg_MainUI_Switch, { id: view });
/** Whether there was something to close. */
function closePanels(): boolean {
  const used = UILayerMgr.ins().getUsedUILayers();
  for (const panel of used) UILayerMgr.ins().releaseUILayer(panel);
  return used.length > 0;
}

/** The second tap on a button leaves what the first one opened. */
export function openOrLeave(panelId: number, func = 0): void {
  if (UILayerMgr.ins().hasUILayer(panelId)) closePanels();
  else if (!func || FuncUtil.checkFuncOpen(func)) openPanel(panelId);
}

/** To the battles on the map, whatever lies over them. */
export function toField(view: number): void {
  closePanels();
  if (view === Main_Town) show(Main_Field);
}

/** From the town back to the field, but first out of the panels that the town has opened. */
export function onTownBtnTab(view: number): void {
  if (!FuncUtil.checkFuncOpen(Func_TownBtn)) return;
  const closed = closePanels();
  if (view === Main_Field) show(Main_Town);
  else if (!closed) show(Main_Field);
}

/** A role with a second profession or the ascension ahead chooses between them and the role itself. */
export function onRoleBtnTab(): void {
  const isAhead = [Func_ChangeProfession, Func_Fly].some((func) => FuncMgr.ins().isFuncOpen(func));
  const chooses = isAhead && !UILayerMgr.ins().hasUILayer(Panel_RoleUI);
  openOrLeave(chooses ? Panel_RoleChoiceUI : Panel_RoleUI);
}

/** Who has a heavenly maid chooses between her and the partners. */
export function onPartnerBtnTab(): void {
  const isOpen = (func: number): boolean => FuncMgr.ins().isFuncOpen(func);
  const panels = UILayerMgr.ins();
  if (isOpen(Func_Tiannv) && !isOpen(Func_PartnerBtn)) return panels.loadUILayer(Panel_TiannvFamily);
  if (!FuncUtil.checkFuncOpen(Func_PartnerBtn)) return;
  if (!isOpen(Func_Tiannv)) openOrLeave(Panel_PartnerUI);
  else if (panels.hasUILayer(Panel_PartnerChoiceUI)) panels.releaseUILayerById(Panel_PartnerChoiceUI);
  else panels.loadUILayer(Panel_PartnerChoiceUI);
}
