/*
 * Joins three pages under one row of tabs. createTabs ties each tab to its button, its badge and a
 * function that makes its page, and firstTab picks the one to open with. The enchantment tab has a
 * guard, as its page works on worn devices.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { SN } from '../../../boot/SN';
import { Badge } from '../../../ids/badges';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button } from '../../../platform/ui/controls';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { SubMagicDeviceEnchantUI } from './SubMagicDeviceEnchantUI';
import { SubMagicDeviceSlotUI } from './SubMagicDeviceSlotUI';
import { SubMagicDeviceStarUI } from './SubMagicDeviceStarUI';

/**
 * The tabType in the panel's data takes one of these ids.
 */
const Tab_Star = 580;
const Tab_Slot = 581;
const Tab_Enchant = 582;

/** Magic devices: their stars, the levels of the parts that wear them, and their enchantments. */
export class MagicDeviceUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'magicDeviceUISkin';
  declare starBtn: Button;
  declare slotBtn: Button;
  declare enchantBtn: Button;
  protected override readonly descKey = 'magicdevice_desc';
  protected override readonly descSound = Sound_BtnTap;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Star, button: this.starBtn, dot: Badge.MagicDeviceStar, page: () => new SubMagicDeviceStarUI(), tellAgain: true },
      { id: Tab_Slot, button: this.slotBtn, dot: Badge.MagicDeviceSlot, page: () => new SubMagicDeviceSlotUI(), tellAgain: true },
      {
        id: Tab_Enchant,
        button: this.enchantBtn,
        dot: Badge.MagicDeviceEnchant,
        page: () => new SubMagicDeviceEnchantUI(),
        tellAgain: true,
        guard: wearsAny,
      },
    ];
  }
  protected get firstTab(): number {
    // A tabType of 0 counts as absent too and leads to the star tab.
    return this.data?.tabType || Tab_Star;
  }
}

/**
 * Shows its message as a side effect, so it suits a real attempt to open the tab, not a silent
 * query.
 */
function wearsAny(): boolean {
  const any = MagicDeviceMgr.ins().getWornIds().length > 0;
  if (!any) SN.AMTK('magic_device_weizhuangbeimoqi');
  return any;
}
