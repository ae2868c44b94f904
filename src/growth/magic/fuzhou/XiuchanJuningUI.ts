/*
 * Joins the four talisman pages under one row of tabs. `createTabs` ties each page to its button
 * and badge, and `firstTab` says which one opens first. Showing and switching the pages is left to
 * `TabHubUI`.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import type { Button } from '../../../platform/ui/controls';
import { SubXcjnFenjieUI } from './SubXcjnFenjieUI';
import { SubXcjnJuningUI } from './SubXcjnJuningUI';
import { SubXcjnQiangzhouUI } from './SubXcjnQiangzhouUI';
import { SubXcjnZhouyinUI } from './SubXcjnZhouyinUI';
import * as Tabs from './tabs';

/** Talismans: making and wearing them, tempering, sealing, taking them apart. */
export class XiuchanJuningUI extends TabHubUI<{ tabType?: number }> {
  readonly pskinName = 'xiuchanJuningUISkin';
  declare juningBtn: Button;
  declare qiangzhouBtn: Button;
  declare zhouyinBtn: Button;
  declare fenjieBtn: Button;

  protected get firstTab(): number {
    // The panel may be opened without data or without a page, and both cases lead to the making
    // page, 631.
    return this.data?.tabType ?? Tabs.Tab_Juning;
  }
  /**
   * Each `page` is a function, so building this table makes no page yet. The buttons are read
   * here, so they must exist before this is called.
   */
  protected createTabs(): readonly Tab[] {
    return [
      { id: Tabs.Tab_Juning, button: this.juningBtn, dot: Badge.FuzhouJuning, page: () => new SubXcjnJuningUI() },
      { id: Tabs.Tab_Qiangzhou, button: this.qiangzhouBtn, dot: Badge.FuzhouQiangzhou, page: () => new SubXcjnQiangzhouUI() },
      { id: Tabs.Tab_Zhouyin, button: this.zhouyinBtn, dot: Badge.FuzhouZhouyin, page: () => new SubXcjnZhouyinUI() },
      { id: Tabs.Tab_Fenjie, button: this.fenjieBtn, dot: Badge.FuzhouTakeApart, page: () => new SubXcjnFenjieUI() },
    ];
  }
}
