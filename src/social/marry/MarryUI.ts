/*
 * Hosts four tabs and leaves the switching between their pages to TabHubUI. The button to the
 * wedding of several servers stands apart from them: it opens another panel, and it shows only on
 * the marriage tab while KuafuMarryMgr reports the event as open. Its visibility is therefore
 * worked out again after each change of tab.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import { Func_JieBai, Func_Teacher } from '../../ids/functions';
import { NetMsg_KUAFUMARRY_onCrossMarryActInfoNty } from '../../ids/netMessages';
import { Panel_KuafuMarryUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { SubJieBaiMainUI } from '../jiebai/SubJieBaiMainUI';
import { KuafuMarryMgr } from '../kuafuMarry/KuafuMarryMgr';
import { SubTeacherUI } from '../teacher/SubTeacherUI';
import { Tab_JieBai, Tab_Marry, Tab_MarryHouse, Tab_Teacher } from './marryTabs';
import { SubMarryHouseUI } from './SubMarryHouseUI';
import { SubMarryUI } from './SubMarryUI';

/** Whom the player is bound to: spouse and common house, sworn brothers, teacher and students. */
export class MarryUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'marryUISkin';
  protected override readonly redrawsOn = [NetMsg_KUAFUMARRY_onCrossMarryActInfoNty];
  declare marryBtn: Button;
  declare houseBtn: Button;
  declare jieBaiBtn: Button;
  declare teacherBtn: Button;
  /** Leads to the wedding of several servers while that runs. */
  declare kuafuMarryBtn: Button;

  /**
   * A missing argument, a missing tabType and a tabType of 0 all lead to the marriage tab.
   */
  protected override get firstTab(): number {
    return this.data?.tabType || Tab_Marry;
  }
  /**
   * Pages are given as functions, so listing the tabs builds none of them. The last two tabs also
   * carry a guard that asks whether their function is open.
   */
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Marry, button: this.marryBtn, page: () => new SubMarryUI() },
      { id: Tab_MarryHouse, button: this.houseBtn, dot: Badge.MarryHouseUp, page: () => new SubMarryHouseUI() },
      { id: Tab_JieBai, button: this.jieBaiBtn, page: () => new SubJieBaiMainUI(), guard: () => FuncUtil.checkFuncOpen(Func_JieBai) },
      {
        id: Tab_Teacher,
        button: this.teacherBtn,
        dot: Badge.Teacher,
        page: () => new SubTeacherUI(),
        guard: () => FuncUtil.checkFuncOpen(Func_Teacher),
      },
    ];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.kuafuMarryBtn, Panel_KuafuMarryUI);
  }
  /**
   * The order matters: the page must be switched before the button can be lifted over it, and
   * refresh judges by the tab that is now selected.
   */
  override selTab(tabType: number): void {
    super.selTab(tabType);
    this.addChild(this.kuafuMarryBtn); // above the page
    this.refresh();
  }
  protected override refresh(): void {
    this.kuafuMarryBtn.visible = this.tabType === Tab_Marry && KuafuMarryMgr.ins().isOpen();
  }
  protected override regDots(): void {
    // The button is not in the list of tabs, so its dot needs a registration of its own.
    super.regDots();
    this.regDot(Badge.KuafuMarry, this.kuafuMarryBtn);
  }
}
