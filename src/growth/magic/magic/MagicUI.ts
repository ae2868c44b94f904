/*
 * Describes four tabs to the hub it extends, which does the switching. Each entry ties an id to
 * its button, the badge for its dot and a function that makes its page. Pages are given as
 * functions, so building the table creates none of them. The level page is the one named as first.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import { Func_MagicPower } from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { SubMagicRingUI } from '../ring/SubMagicRingUI';
import { SubMagicPowerUI } from './SubMagicPowerUI';
import { SubMagicUI } from './SubMagicUI';
import { SubMagicZhenfaUI } from './SubMagicZhenfaUI';
import { Tab_Magic, Tab_Power, Tab_Ring, Tab_Zhenfa } from './tabs';

/** Magic: its level, formations, rings and power. */
export class MagicUI extends TabHubUI {
  readonly pskinName = 'magicUISkin';
  declare magicBtn: Button;
  declare zhenfaBtn: Button;
  declare ringBtn: Button;
  declare powerBtn: Button;

  protected get firstTab(): number {
    return Tab_Magic;
  }
  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Magic, button: this.magicBtn, dot: Badge.MagicPage, page: () => new SubMagicUI() },
      { id: Tab_Zhenfa, button: this.zhenfaBtn, dot: Badge.MagicZhenfa, page: () => new SubMagicZhenfaUI() },
      { id: Tab_Ring, button: this.ringBtn, dot: Badge.MagicRing, page: () => new SubMagicRingUI() },
      {
        id: Tab_Power,
        button: this.powerBtn,
        dot: Badge.MagicPower,
        page: () => new SubMagicPowerUI(),
        // The power tab alone has a condition: its function must be open. The check runs when the
        // guard is called, not when the table is built.
        guard: () => FuncUtil.checkFuncOpen(Func_MagicPower),
      },
    ];
  }
}
