/*
 * Holds the two mingge pages as tabs and creates each page through its own function. The tab to
 * start with comes from the data the panel is opened with, and a local message can switch to the
 * hunt later.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MINGGEUI_Skip } from '../../../ids/localMessages';
import type { Button } from '../../../platform/ui/controls';
import { MinggeUtil } from './MinggeUtil';
import { SubMinggeUI } from './SubMinggeUI';
import { SubNimingUI } from './SubNimingUI';

export const Tab_Mingge = 407;
export const Tab_Niming = 408;

/** Mingge: wearing and raising them, and the hunt for new ones. */
export class MinggeUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'minggeUISkin';
  declare minggeBtn: Button;
  declare nimingBtn: Button;
  protected override readonly descKey = 'mingge_info_desc';

  protected createTabs(): Tab[] {
    return [
      { id: Tab_Mingge, button: this.minggeBtn, dot: Badge.MinggePage, page: () => new SubMinggeUI(), tellAgain: true },
      { id: Tab_Niming, button: this.nimingBtn, page: () => new SubNimingUI(), tellAgain: true },
    ];
  }
  protected get firstTab(): number {
    // No data, no tabType and a tabType of 0 all lead to the first page.
    return this.data?.tabType || Tab_Mingge;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MINGGEUI_Skip, () => this.selTab(Tab_Niming));
  }
  override onExit(): void {
    // Leaving the panel counts as having seen the hunted mingge, so their list is emptied.
    MinggeUtil.resetHuntMinggeIds();
  }
}
