/*
 * Sets up a hub of four tabs, each with its button, its badge and a function that makes its page.
 * Reroll and upstage share one page class and differ by the type they pass. The opening data may
 * name the first tab, and a local message can switch tabs later. For awakening, showing the button
 * and letting the player in are separate questions: `refresh` answers the first, `mayAwake` the
 * second.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { SN } from '../../../boot/SN';
import { Badge } from '../../../ids/badges';
import { Func_GodEquipAwake } from '../../../ids/functions';
import { LocalMsg_GODEQUIP_SwitchTab } from '../../../ids/localMessages';
import type { Button } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { SubGodEquipAwakeUI } from './SubGodEquipAwakeUI';
import { SubGodEquipUI } from './SubGodEquipUI';
import { SubGodEquipUpgradeUI } from './SubGodEquipUpgradeUI';
import { Tab_Awake, Tab_Shengjie, Tab_Upgrade, Tab_Xilian } from './tabs';
import { God_Reroll, God_Upstage } from './values';

/** Levels ahead of its opening at which the tab of awakening is shown. */
const SHOW_AHEAD = 300;

/** God equipment, which takes the place of ordinary pieces: all ways to raise it. */
export class GodEquipUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'godEquipUISkin';
  declare upgradeGodEquipBtn: Button;
  declare xilianGodEquipBtn: Button;
  declare shengjieGodEquipBtn: Button;
  declare awakeBtn: Button;

  protected createTabs(): readonly Tab[] {
    // `page` and `guard` are functions, so listing the tabs neither creates a page nor asks the
    // guard.
    return [
      { id: Tab_Upgrade, button: this.upgradeGodEquipBtn, dot: Badge.GodEquipUpgrade, page: () => new SubGodEquipUpgradeUI() },
      { id: Tab_Xilian, button: this.xilianGodEquipBtn, dot: Badge.GodEquipXilian, page: () => new SubGodEquipUI({ type: God_Reroll }) },
      { id: Tab_Shengjie, button: this.shengjieGodEquipBtn, dot: Badge.GodEquipShengjie, page: () => new SubGodEquipUI({ type: God_Upstage }) },
      { id: Tab_Awake, button: this.awakeBtn, dot: Badge.GodEquipAwake, page: () => new SubGodEquipAwakeUI(), guard: mayAwake },
    ];
  }
  protected get firstTab(): number {
    // The panel can be opened without data, hence `?.`; `??` keeps a tab id of 0 if one is given.
    return this.data?.tabType ?? Tab_Upgrade;
  }
  protected override refresh(): void {
    // The button can appear before the function opens, so its being visible does not mean that the
    // page may be entered.
    this.awakeBtn.visible = FuncMgr.ins().isFuncAdvanceDisplay(Func_GodEquipAwake, SHOW_AHEAD, 0, 0);
  }
  protected override regLocalMsgHdlrs(): void {
    // Lets other code change the tab without holding a reference to this panel.
    this.addLocalMsgListener(LocalMsg_GODEQUIP_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
}

function mayAwake(): boolean {
  // This check comes first, so the hint about the profession appears only once the function itself
  // is open.
  if (!FuncUtil.checkFuncOpen(Func_GodEquipAwake)) return false;
  const isOpen = RoleMgr.ins().hasChangeProfession();
  // The guard shows a message as a side effect, so call it for an attempt to enter and not merely
  // to read the state.
  if (!isOpen) SN.AMTK('changeprofession_to_open');
  return isOpen;
}
