/*
 * Describes the four tabs of the formation to the tab hub. The data the panel is opened with picks
 * the tab to start on, and createTabs hands over a button, a badge and a page factory for each.
 * Three of the tabs also carry a guard that asks whether their function is open.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { SubShenyinUI } from './SubShenyinUI';
import { SubShenyinZhenlingUI } from './SubShenyinZhenlingUI';
import { SubZhenlingUI } from './SubZhenlingUI';
import { SubZhenqiUI } from './SubZhenqiUI';
import { Tab_Shenyin, Tab_Zhenling, Tab_Zhenqi, Tab_Zhenwei } from './tabs';

/** The formation (zhenfa): its seals, their positions, spirits and altars. */
export class ShenyinUI extends TabHubUI<{ tabType: number } | undefined> {
  readonly pskinName = 'shenyinUISkin';
  declare shenyinBtn: Button;
  declare zhenweiBtn: Button;
  declare zhenlingBtn: Button;
  declare zhenqiBtn: Button;

  protected get firstTab(): number {
    // Opened without data, the panel starts on the seals; a tabType of 0 would be kept, since only
    // null and undefined fall through.
    return this.data?.tabType ?? Tab_Shenyin;
  }
  protected createTabs(): readonly Tab[] {
    // Gives back a function, so the check is made when a guard is called and not once for good
    // when the tabs are created.
    const needs = (func: number) => (): boolean => FuncUtil.checkFuncOpen(func);
    return [
      { id: Tab_Shenyin, button: this.shenyinBtn, dot: Badge.ShenyinPage, page: () => new SubShenyinUI(), descKey: 'shenyin_desc' },
      {
        id: Tab_Zhenwei,
        button: this.zhenweiBtn,
        dot: Badge.ShenyinZhenwei,
        // This page draws the positions; the page for the spirits is SubZhenlingUI.
        page: () => new SubShenyinZhenlingUI(),
        guard: needs(Func.Func_ShenyinZhenwei),
      },
      {
        id: Tab_Zhenling,
        button: this.zhenlingBtn,
        dot: Badge.ShenyinZhenling,
        page: () => new SubZhenlingUI(),
        guard: needs(Func.Func_ShenyinZhenling),
      },
      {
        id: Tab_Zhenqi,
        button: this.zhenqiBtn,
        dot: Badge.ShenyinZhenqi,
        page: () => new SubZhenqiUI(),
        guard: needs(Func.Func_ShenyinZhenqi),
        descKey: 'shenyin_zhenqi_desc',
      },
    ];
  }
}
