import { FuncUtil } from '../../../app/FuncUtil';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { Func_FmSystem } from '../../../ids/functions';
import { Panel_FmChangeJobUI, Panel_FmSystemUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { FmSystemCfg } from './FmSystemCfg';

/** Opens fengmo. Who has not changed profession for it is led to that, or to the change before. */
export function openFengmo(): void {
  if (!FuncUtil.checkFuncOpen(Func_FmSystem)) return;
  if (RoleMgr.ins().hasFMChangeProfession()) openPanel(Panel_FmSystemUI);
  else if (FmSystemCfg.ins().getFmProfession(RoleMgr.ins().getProfession())) openPanel(Panel_FmChangeJobUI);
  else SN.AMTK('fm_system_change_first');
}
