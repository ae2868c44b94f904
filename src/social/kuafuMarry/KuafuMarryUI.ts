/*
 * Holds the three pages of the wedding as tabs: the bridge, the procession and the hall. The
 * caller may name the tab to open with; without one, or with 0, it is the bridge. Each page is
 * given as a function that creates it, and only the bridge tab names a badge for its dot.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import type { Button } from '../../platform/ui/controls';
import { Tab_Hall, Tab_Queqiao, Tab_Yingqin } from './kuafuMarryTabs';
import { SubKuafuMarryHallUI } from './SubKuafuMarryHallUI';
import { SubKuafuMarryQueqiaoUI } from './SubKuafuMarryQueqiaoUI';
import { SubKuafuMarryYingqinUI } from './SubKuafuMarryYingqinUI';

/** The wedding of several servers, from the magpie bridge to the hall. */
export class KuafuMarryUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'kuafuMarryUISkin';
  declare queqiaoBtn: Button;
  declare yingqinBtn: Button;
  declare hallBtn: Button;
  protected override readonly tabSound = false;

  protected override get firstTab(): number {
    return this.data?.tabType || Tab_Queqiao;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Queqiao, button: this.queqiaoBtn, dot: Badge.KuafuMarry, page: () => new SubKuafuMarryQueqiaoUI() },
      { id: Tab_Yingqin, button: this.yingqinBtn, page: () => new SubKuafuMarryYingqinUI() },
      { id: Tab_Hall, button: this.hallBtn, page: () => new SubKuafuMarryHallUI() },
    ];
  }
}
