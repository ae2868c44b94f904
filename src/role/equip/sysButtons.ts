import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { openPanel } from '../../common/openPanel';
import { Tab_Wear } from '../../growth/tianming/talisman/tabs';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { Tab_Fashion, Tab_Title } from '../skin/skinTabs';

/** The divine artifacts show this many levels before they open. */
const SHOW_AHEAD = 10;

export interface SysButton {
  name: `${'fashion' | 'talisman' | 'godEquip' | 'goldEquipMaster' | 'shenqi' | 'magic' | 'magicDevice' | 'tianming' | 'destiny'}Btn`;
  dotType?: number;
  /** The button is hidden until this function is open. */
  funcId?: number;
  /** The function that its panel needs; a tap tells the player what is missing. */
  guard?: number;
  hiddenInReview?: true;
  open: () => void;
}
const panel = (id: number, data?: object) => (): void => openPanel(id, data);
/** The function that both shows the button and guards its panel. */
const comesWith = (funcId: number): Pick<SysButton, 'funcId' | 'guard'> => ({ funcId, guard: funcId });

/** The buttons above the equipment, from left to right. */
export const sysButtons: readonly SysButton[] = [
  { name: 'fashionBtn', dotType: Badge.Looks, hiddenInReview: true, open: openSkins },
  { name: 'talismanBtn', dotType: Badge.Talisman, guard: Func.Func_Talisman, open: panel(Panel.Panel_TalismanUI, { tabType: Tab_Wear }) },
  { name: 'godEquipBtn', dotType: Badge.GodEquip, guard: Func.Func_GodEquip, hiddenInReview: true, open: panel(Panel.Panel_GodEquipUI) },
  { name: 'goldEquipMasterBtn', open: panel(Panel.Panel_GoldEquipMaster) },
  { name: 'shenqiBtn', dotType: Badge.ShenqiHub, ...comesWith(Func.Func_Shenqi), open: panel(Panel.Panel_ShenqiUI) },
  { name: 'magicBtn', dotType: Badge.Magic, ...comesWith(Func.Func_Devilring), open: panel(Panel.Panel_MagicUI) },
  { name: 'magicDeviceBtn', dotType: Badge.MagicDevice, ...comesWith(Func.Func_MagicDevice), open: panel(Panel.Panel_MagicDeviceUI) },
  { name: 'tianmingBtn', dotType: Badge.Tianming, ...comesWith(Func.Func_Tianming), open: panel(Panel.Panel_Tianming) },
  { name: 'destinyBtn', dotType: Badge.Destiny, ...comesWith(Func.Func_PetDestiny), open: panel(Panel.Panel_DestinyUI) },
];

export function isShown({ funcId, hiddenInReview }: SysButton): boolean {
  if (hiddenInReview && PlatformUtil.isShenhe()) return false;
  if (funcId === Func.Func_Shenqi) return FuncMgr.ins().isFuncAdvanceDisplay(funcId, SHOW_AHEAD, 0, 0);
  return !funcId || FuncMgr.ins().isFuncOpen(funcId);
}

export function openSystem({ guard, open }: SysButton): void {
  if (!guard || FuncUtil.checkFuncOpen(guard)) open();
}

/** Opens the skins. In versions for store reviews there are none to see. */
function openSkins(): void {
  if (!FuncUtil.checkFuncOpenInShenhe() || !FuncUtil.checkFuncOpen(Func.Func_Title)) return;
  const type = FuncMgr.ins().isFuncOpen(Func.Func_Fashion) ? Tab_Fashion : Tab_Title;
  openPanel(Panel.Panel_SkinFashionTitleUI, { type });
}
