/*
 * Gathers the four ways to grow in fengmo, zhuling, lingqiao, juexue and hunyu, as tabs of one
 * panel. Each tab pairs a button with its badge and a function that makes its page. The panel
 * keeps no state of its own and leaves the switching to the hub.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import type { Button } from '../../../platform/ui/controls';
import { SubFmSystemhyUI } from './SubFmSystemhyUI';
import { SubFmSystemjxUI } from './SubFmSystemjxUI';
import { SubFmSystemlqUI } from './SubFmSystemlqUI';
import { SubFmSystemzlUI } from './SubFmSystemzlUI';
import { Tab_Hunyu, Tab_Juexue, Tab_Lingqiao, Tab_Zhuling } from './tabs';

/** What grows after the fengmo change of profession. */
export class FmSystemUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'fmSystemUISkin';
  declare zhulingBtn: Button;
  declare lingqiaoBtn: Button;
  declare juexueBtn: Button;
  declare hunyuBtn: Button;
  protected override readonly descKey = 'fm_system_desc';

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Zhuling, button: this.zhulingBtn, dot: Badge.FmSystemZhuling, page: () => new SubFmSystemzlUI() },
      { id: Tab_Lingqiao, button: this.lingqiaoBtn, dot: Badge.FmSystemLingqiao, page: () => new SubFmSystemlqUI() },
      { id: Tab_Juexue, button: this.juexueBtn, dot: Badge.FmSystemJuexue, page: () => new SubFmSystemjxUI() },
      { id: Tab_Hunyu, button: this.hunyuBtn, dot: Badge.FmSystemHunyu, page: () => new SubFmSystemhyUI() },
    ];
  }
  protected get firstTab(): number {
    // An opener may name a tab to land on, for example Tab_Hunyu. Without data, or without a tab
    // in it, zhuling comes first.
    return this.data?.tabType ?? Tab_Zhuling;
  }
}
