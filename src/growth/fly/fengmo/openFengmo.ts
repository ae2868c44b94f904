import { FuncUtil } from '../../../app/FuncUtil';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { Func_FmSystem } from '../../../ids/functions';
import { Panel_FmChangeJobUI, Panel_FmSystemUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { FmSystemCfg } from './FmSystemCfg';

/** The way in: the change of profession comes first, and for that the change before it. */
export function openFengmo(): void {
  if (!FuncUtil.checkFuncOpen(Func_FmSystem)) return;
  if (RoleMgr.ins().hasFMChangeProfession()) openPanel(Panel_FmSystemUI);
  else if (FmSystemCfg.ins().getFmProfession(RoleMgr.ins().getProfession())) openPanel(Panel_FmChangeJobUI);
  else SN.AMTK('fm_system_change_first');
}
