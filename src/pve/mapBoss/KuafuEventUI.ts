/*
 * Joins the boss event and the fishery event in one window, a tab for each. The caller may name
 * the tab to start with, and each tab has a guard that asks whether its function is open.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Func_KuafuFishery, Func_PlayActivityOpenNotice } from '../../ids/functions';
import type { Button } from '../../platform/ui/controls';
import { SubKuafuFisheryUI } from '../fishery/SubKuafuFisheryUI';
import { SubKuafuBossUI } from './SubKuafuBossUI';

export const Tab_KuafuBoss = 1;
export const Tab_KuafuFishery = 2;

/** What there is to win in the events of all servers, and when. */
export class KuafuEventUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'kuafuEventUISkin';
  declare bossBtn: Button;
  declare fisheryBtn: Button;

  protected override get firstTab(): number {
    // Without data, without a tabType or with a tabType of 0, the boss tab comes first.
    return this.data?.tabType || Tab_KuafuBoss;
  }
  protected override createTabs(): Tab[] {
    const tab = (id: number, button: Button, func: number, descKey: string, page: Tab['page']): Tab => ({
      id,
      button,
      page,
      descKey,
      // Asked when the guard is called, not when the tabs are built, so a function that opens
      // later is noticed.
      guard: () => FuncUtil.checkFuncOpen(func),
    });
    return [
      tab(Tab_KuafuBoss, this.bossBtn, Func_PlayActivityOpenNotice, 'kuafuboss_desc', () => new SubKuafuBossUI()),
      tab(Tab_KuafuFishery, this.fisheryBtn, Func_KuafuFishery, 'kuafufishery_desc', () => new SubKuafuFisheryUI()),
    ];
  }
}
