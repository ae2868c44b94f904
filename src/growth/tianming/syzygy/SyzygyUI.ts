/*
 * Sets up the hub of three tabs, for beasts, amulets and fabaos, each with its button, badge, page
 * factory and description key. The hub's data may name the tab to open first. The amulet tab alone
 * has a guard, which turns the player back with a message while no beast is active.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { SN } from '../../../boot/SN';
import { Badge } from '../../../ids/badges';
import type { Button } from '../../../platform/ui/controls';
import { SubSyzygyFabaoUI } from './SubSyzygyFabaoUI';
import { SubSyzygyHufuUI } from './SubSyzygyHufuUI';
import { SubSyzygyMainUI } from './SubSyzygyMainUI';
import { SyzygyMgr } from './SyzygyMgr';
import { Tab_Beasts, Tab_Fabao, Tab_Hufu } from './tabs';

/** The fusion beasts (heti): companions that support them, their amulets and their fabaos. */
export class SyzygyUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'syzygyUISkin';
  declare mainBtn: Button;
  declare hufuBtn: Button;
  declare fabaoBtn: Button;

  protected createTabs(): readonly Tab[] {
    const told = { tellAgain: true };
    return [
      { id: Tab_Beasts, button: this.mainBtn, dot: Badge.SyzygyMain, page: () => new SubSyzygyMainUI(), descKey: 'syzygy_desc', ...told },
      {
        id: Tab_Hufu,
        button: this.hufuBtn,
        dot: Badge.SyzygyHufu,
        page: () => new SubSyzygyHufuUI(),
        descKey: 'syzygy_hufu_desc',
        guard: ownsBeast,
        ...told,
      },
      { id: Tab_Fabao, button: this.fabaoBtn, dot: Badge.SyzygyFabao, page: () => new SubSyzygyFabaoUI(), descKey: 'syzygy_fabao_desc', ...told },
    ];
  }
  protected get firstTab(): number {
    // With `||` both missing data and a tab type of 0 lead to the page of the beasts.
    return this.data?.tabType || Tab_Beasts;
  }
}

/** Amulets belong to active beasts. */
function ownsBeast(): boolean {
  // One active beast is enough, whichever it is; the message appears just before the refusal.
  if (SyzygyMgr.ins().getActiveBeastIds().length) return true;
  SN.AMTK('syzygy_hufu_no_active');
  return false;
}
