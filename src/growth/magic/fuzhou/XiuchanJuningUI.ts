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
    return this.data?.tabType ?? Tabs.Tab_Juning;
  }
  protected createTabs(): readonly Tab[] {
    return [
      { id: Tabs.Tab_Juning, button: this.juningBtn, page: () => new SubXcjnJuningUI() },
      { id: Tabs.Tab_Qiangzhou, button: this.qiangzhouBtn, page: () => new SubXcjnQiangzhouUI() },
      { id: Tabs.Tab_Zhouyin, button: this.zhouyinBtn, page: () => new SubXcjnZhouyinUI() },
      { id: Tabs.Tab_Fenjie, button: this.fenjieBtn, page: () => new SubXcjnFenjieUI() },
    ];
  }
  protected override regDots(): void {
    [this.juningBtn, this.qiangzhouBtn, this.zhouyinBtn, this.fenjieBtn].forEach((button, i) => this.regDot(Badge.FuzhouJuning + i, button));
  }
}
