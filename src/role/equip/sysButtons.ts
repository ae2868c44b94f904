import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';

/** Tabs of the skin panel and of the talisman panel. */
const Tab_Fashion = 50;
const Tab_Title = 51;
const Tab_Talisman = 123;
/** A button shows this many levels before its function opens. */
const SHOW_AHEAD = 10;

export interface SysButton {
  dotType?: number;
  /** The function that its panel needs; a tap tells the player what is missing. */
  guard?: number;
  shown?: () => boolean;
  open: () => void;
}
const open = (funcId: number) => (): boolean => FuncMgr.ins().isFuncOpen(funcId);
const panel = (id: number, data?: object) => (): void => UILayerMgr.ins().loadUILayer(id, data);

/** What lies one step away from the equipment, by the name of the button, in the order of the row. */
export const sysButtons = {
  fashionBtn: { dotType: 100, open: openSkins },
  talismanBtn: { dotType: 103, guard: Func.Func_Talisman, open: panel(Panel.Panel_TalismanUI, { tabType: Tab_Talisman }) },
  godEquipBtn: { dotType: 130, guard: Func.Func_GodEquip, open: panel(Panel.Panel_GodEquipUI) },
  goldEquipMasterBtn: { open: panel(Panel.Panel_GoldEquipMaster) },
  shenqiBtn: {
    dotType: 142,
    guard: Func.Func_Shenqi,
    shown: () => FuncMgr.ins().isFuncAdvanceDisplay(Func.Func_Shenqi, SHOW_AHEAD, 0, 0),
    open: panel(Panel.Panel_ShenqiUI),
  },
  magicBtn: { dotType: 143, guard: Func.Func_Devilring, shown: open(Func.Func_Devilring), open: panel(Panel.Panel_MagicUI) },
  magicDeviceBtn: { dotType: 1375, guard: Func.Func_MagicDevice, shown: open(Func.Func_MagicDevice), open: panel(Panel.Panel_MagicDeviceUI) },
  tianmingBtn: { dotType: 145, guard: Func.Func_Tianming, shown: open(Func.Func_Tianming), open: panel(Panel.Panel_Tianming) },
} satisfies Record<string, SysButton>;

/** In store-review versions there are no skins to see. */
function openSkins(): void {
  if (!FuncUtil.checkFuncOpenInShenhe() || !FuncUtil.checkFuncOpen(Func.Func_Title)) return;
  const type = FuncMgr.ins().isFuncOpen(Func.Func_Fashion) ? Tab_Fashion : Tab_Title;
  UILayerMgr.ins().loadUILayer(Panel.Panel_SkinFashionTitleUI, { type });
}
