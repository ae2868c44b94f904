/*
 * Describes the three tabs of the destiny panel to TabHubUI, which gets for each an id, a button,
 * a badge and a way to make its page. The beasts and the holy artifacts are separate functions
 * with two checks: one decides whether the button is seen, the other guards the page.
 */
import { FuncCfg } from '../../../app/FuncCfg';
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { show } from '../../../common/item/cellParts';
import { Badge } from '../../../ids/badges';
import { Func_Qishou, Func_Shengqi } from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { SubQishouUI } from '../qishou/SubQishouUI';
import { SubShengqiUI } from '../shengqi/SubShengqiUI';
import { SubTianmingUI } from './SubTianmingUI';
import { Tab_Qishou, Tab_Shengqi, Tab_Tianming } from './tabs';

/** Destiny (tianming), its beasts (qishou) and the holy artifacts (shengqi). */
export class TianmingUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'tianmingUISkin';
  declare tianmingBtn: Button;
  declare qishouBtn: Button;
  declare shengqiBtn: Button;

  protected get firstTab(): number {
    // The panel may be opened without data. A tabType of 586 starts with the beasts instead.
    return this.data?.tabType ?? Tab_Tianming;
  }
  protected createTabs(): readonly Tab[] {
    // Hiding a button does not take its tab off the list below.
    show(FuncCfg.ins().isVisible(Func_Qishou), this.qishouBtn);
    show(FuncCfg.ins().isVisible(Func_Shengqi), this.shengqiBtn);
    return [
      { id: Tab_Tianming, button: this.tianmingBtn, dot: Badge.TianmingPage, page: () => new SubTianmingUI() },
      {
        id: Tab_Qishou,
        button: this.qishouBtn,
        dot: Badge.Qishou,
        // A function, so listing the tabs does not yet build the page.
        page: () => new SubQishouUI(),
        guard: () => FuncUtil.checkFuncOpen(Func_Qishou),
      },
      {
        id: Tab_Shengqi,
        button: this.shengqiBtn,
        dot: Badge.Shengqi,
        page: () => new SubShengqiUI(),
        guard: () => FuncUtil.checkFuncOpen(Func_Shengqi),
      },
    ];
  }
}
