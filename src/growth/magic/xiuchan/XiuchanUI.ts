/*
 * Sets up the cultivation panel as a hub of five tabs. The hub asks `firstTab` where to begin and
 * `createTabs` for the button, badge, page and guard of each tab.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { SubXcFuzhouUI } from '../fuzhou/SubXcFuzhouUI';
import { SubXcChuzhengUI } from './chuzheng/SubXcChuzhengUI';
import { Dot_Xiuchan } from './dotKinds';
import { SubXcFoqiUI } from './SubXcFoqiUI';
import { SubXcLingnengUI } from './SubXcLingnengUI';
import { SubXcXiuchanUI } from './SubXcXiuchanUI';
import * as Tabs from './tabs';

/** Cultivation with all that belongs to it. */
export class XiuchanUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'xiuchanUISkin';
  declare xiuchanBtn: Button;
  declare foqiBtn: Button;
  declare lingnengBtn: Button;
  declare fuzhouBtn: Button;
  declare chuzhengBtn: Button;

  /**
   * The panel may be opened without data, hence the `?.`; it then begins with the cultivation tab,
   * as it does when `tabType` is left out.
   */
  protected get firstTab(): number {
    return this.data?.tabType ?? Tabs.Tab_Xiuchan;
  }
  protected createTabs(): readonly Tab[] {
    // Returns a check instead of its result, so a function that opens after the tabs were made is
    // noticed the next time the guard is asked.
    const open = (funcId: number) => (): boolean => FuncUtil.checkFuncOpen(funcId);
    // The first tab has no guard, which lets it serve as the default start.
    return [
      { id: Tabs.Tab_Xiuchan, button: this.xiuchanBtn, dot: DotUtil.genXiuchanDotType(Dot_Xiuchan), page: () => new SubXcXiuchanUI() },
      { id: Tabs.Tab_Foqi, button: this.foqiBtn, dot: Badge.XiuchanFoqi, page: () => new SubXcFoqiUI(), guard: open(Func.Func_XiuchanFoqi) },
      {
        id: Tabs.Tab_Lingneng,
        button: this.lingnengBtn,
        dot: Badge.XiuchanLingneng,
        // A factory, so building the list of tabs creates no page yet.
        page: () => new SubXcLingnengUI(),
        guard: open(Func.Func_XiuchanLingneng),
      },
      { id: Tabs.Tab_Fuzhou, button: this.fuzhouBtn, dot: Badge.Fuzhou, page: () => new SubXcFuzhouUI(), guard: open(Func.Func_XiuchanFuzhou) },
      {
        id: Tabs.Tab_Chuzheng,
        button: this.chuzhengBtn,
        dot: Badge.XiuchanChuzheng,
        page: () => new SubXcChuzhengUI(),
        guard: open(Func.Func_XiuchanChuZheng),
      },
    ];
  }
}
