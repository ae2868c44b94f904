/*
 * Builds the hub of five tabs: one page class serves the four kinds, and a separate page shows the
 * star power. Each tab carries its button, its dot, a guard that asks whether its function is
 * open, and a factory for its page. A caller may name the tab to start on.
 */
import { FuncCfg } from '../../../app/FuncCfg';
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import * as Aux from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import { Func_TiannvStarPower } from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { AuxUtil } from '../AuxUtil';
import { SubTiannvStarPowerUI } from '../starpower/SubTiannvStarPowerUI';
import { AuxTiannvUI } from './AuxTiannvUI';
import * as Tabs from './tabs';

/** The tiannv in her four kinds, and her star power. */
export class TiannvFamilyUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'tiannvFamilyUISkin';
  declare tiannvBtn: Button;
  declare xianqiBtn: Button;
  declare huanianBtn: Button;
  declare lingqiBtn: Button;
  declare xingliBtn: Button;

  protected override get firstTab(): number {
    // Missing data, a missing tab type and 0 lead to the first kind's tab.
    return this.data?.tabType || Tabs.Tab_Tiannv;
  }
  protected override createTabs(): Tab[] {
    const kind = (id: number, button: Button, dot: Badge, auxType: number): Tab => ({
      id,
      button,
      dot,
      // A factory, so the page is built when the hub calls for it and not along with the list of
      // tabs.
      page: () => new AuxTiannvUI({ auxType }),
      guard: () => FuncUtil.checkFuncOpen(AuxUtil.auxType2FuncId(auxType)),
      descKey: 'tiannv',
    });
    // Leaving the layout as well as the view lets the other buttons close up instead of keeping a
    // gap.
    this.xingliBtn.visible = this.xingliBtn.includeInLayout = FuncCfg.ins().isVisible(Func_TiannvStarPower);
    return [
      kind(Tabs.Tab_Tiannv, this.tiannvBtn, Badge.Tiannv, Aux.AuxType_tiannv),
      kind(Tabs.Tab_Xianqi, this.xianqiBtn, Badge.Xianqi, Aux.AuxType_xianqi),
      kind(Tabs.Tab_Huanian, this.huanianBtn, Badge.Huanian, Aux.AuxType_huanian),
      kind(Tabs.Tab_Lingqi, this.lingqiBtn, Badge.Lingqi, Aux.AuxType_lingqi),
      {
        id: Tabs.Tab_StarPower,
        button: this.xingliBtn,
        dot: Badge.StarPower,
        page: () => new SubTiannvStarPowerUI(),
        // Separate from the button's visibility: the button can be shown while this guard still
        // refuses the tab.
        guard: () => FuncUtil.checkFuncOpen(Func_TiannvStarPower),
        descKey: 'tiannv_star',
      },
    ];
  }
}
