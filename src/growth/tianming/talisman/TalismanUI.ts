/*
 * Holds the four talisman tabs and keeps the title in step with them. createTabs gives each tab
 * its button, badge, page factory and a `kind`, by which the title is found. The panel opens on
 * the tab named in its data, or on wearing, and a local message can switch it later through the
 * same selTab. Two of the tabs are guarded by one function check.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { getTitleStr } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import { Func_TalismanXilian } from '../../../ids/functions';
import { LocalMsg_TALISMAN_SwitchTab } from '../../../ids/localMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { SubTalismanMakeUI } from './SubTalismanMakeUI';
import { Kind_Make, Kind_Tunshi, Kind_Wear, Kind_Xilian, Tab_Make, Tab_Tunshi, Tab_Wear, Tab_Xilian } from './tabs';
import { TalismanTunshiTab } from './TalismanTunshiTab';
import { TalismanUtil } from './TalismanUtil';
import { TalismanWearTab } from './TalismanWearTab';
import { TalismanXilianTab } from './TalismanXilianTab';

/**
 * `id` picks the tab, while `kind` is what the title is looked up by; the two are not
 * interchangeable.
 */
interface TalismanTab extends Tab {
  kind: number;
}

/** Talismans: wearing and raising them, rolling their attributes, making them, and letting them devour. */
export class TalismanUI extends TabHubUI<{ tabType?: number } | void, TalismanTab> {
  readonly pskinName = 'talismanUISkin';
  declare titleLabel?: Label;
  declare talismanBtn: Button;
  declare xilianBtn: Button;
  declare makeBtn: Button;
  declare tunshiBtn: Button;

  protected createTabs(): readonly TalismanTab[] {
    const guard = (): boolean => FuncUtil.checkFuncOpen(Func_TalismanXilian); // for devouring too
    return [
      { id: Tab_Wear, button: this.talismanBtn, dot: Badge.TalismanPage, page: () => new TalismanWearTab(), kind: Kind_Wear, tellAgain: true },
      {
        id: Tab_Xilian,
        button: this.xilianBtn,
        dot: Badge.TalismanXilian,
        page: () => new TalismanXilianTab(),
        kind: Kind_Xilian,
        tellAgain: true,
        // The order matters: the dot is closed for good only once the function is found open, so a
        // refused visit leaves it lit. closeXilianDot returns true to let the visit pass.
        guard: () => guard() && this.closeXilianDot(),
      },
      { id: Tab_Make, button: this.makeBtn, dot: Badge.TalismanForge, page: () => new SubTalismanMakeUI(), kind: Kind_Make },
      {
        id: Tab_Tunshi,
        button: this.tunshiBtn,
        dot: Badge.TalismanTunshi,
        page: () => new TalismanTunshiTab(),
        kind: Kind_Tunshi,
        tellAgain: true,
        guard,
      },
    ];
  }
  /** Who has seen the tab once is not called there again. */
  private closeXilianDot(): true {
    // Closes the dot only while it is lit. Closing it unasked would use up the hint before the
    // player has ever had it.
    if (this.isDotActive(Badge.TalismanXilianBtn)) this.closeDotForever(Badge.TalismanXilianBtn);
    return true;
  }
  protected get firstTab(): number {
    // Opening without data, or with a tabType of 0, leads to wearing.
    return this.data?.tabType || Tab_Wear;
  }
  override selTab(tabType: number): void {
    super.selTab(tabType);
    // Has to follow super.selTab, and goes by the tab then shown rather than by `tabType`, so the
    // title fits the visible page even when the wanted tab was not entered. Without a title label
    // or a shown tab nothing is written.
    if (this.titleLabel && this.shownTab) this.titleLabel.text = getTitleStr(TalismanUtil.talismanType2TitleStr(this.shownTab.kind));
  }
  protected override regLocalMsgHdlrs(): void {
    // Lets other code switch the tab of this panel without holding a reference to it.
    this.addLocalMsgListener(LocalMsg_TALISMAN_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
}
