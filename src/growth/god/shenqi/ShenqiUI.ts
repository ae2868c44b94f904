/*
 * Joins the artifact page with three neighbouring features under one row of tabs. The buttons of
 * those three are shown only while their functions are open, while the artifact tab has no such
 * condition. Each tab brings its own badge and a function that makes its page.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { show } from '../../../common/item/cellParts';
import { Badge } from '../../../ids/badges';
import { Func_FiveElements, Func_Shenqi344, Func_WuxingTianshu } from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { FiveElesUI } from '../../fly/fiveElements/FiveElesUI';
import { SubFiveLineBookMainUI } from '../../fly/fiveLineBook/SubFiveLineBookMainUI';
import { SubTheKunUI } from '../kun/SubTheKunUI';
import { Tab_FiveElements, Tab_FiveLineBook, Tab_Shenqi, Tab_TheKun } from './shenqiTabs';
import { SubShenqiUI } from './SubShenqiUI';

/** The divine artifacts, and what else the gods have left. */
export class ShenqiUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'shenqiUISkin';
  declare shenqiBtn: Button;
  declare wuxingBtn: Button;
  declare theKunBtn: Button;
  declare wxtsBtn: Button;
  protected override readonly tabSound = false;

  /**
   * The visibility of the buttons is set before the setup of the base class runs. It is decided
   * once here, so a function that opens while the panel stands does not bring up its button
   * through this code.
   */
  protected override initCommon(): void {
    show(FuncMgr.ins().isFuncOpen(Func_FiveElements), this.wuxingBtn);
    show(FuncMgr.ins().isFuncOpen(Func_Shenqi344), this.theKunBtn);
    show(FuncMgr.ins().isFuncOpen(Func_WuxingTianshu), this.wxtsBtn);
    super.initCommon();
  }
  protected createTabs(): Tab[] {
    return [
      { id: Tab_Shenqi, button: this.shenqiBtn, dot: Badge.Shenqi, page: () => new SubShenqiUI() },
      { id: Tab_FiveElements, button: this.wuxingBtn, dot: Badge.FiveElements, page: () => new FiveElesUI() },
      { id: Tab_TheKun, button: this.theKunBtn, dot: Badge.ShenqiKun, page: () => new SubTheKunUI() },
      { id: Tab_FiveLineBook, button: this.wxtsBtn, dot: Badge.FiveLineBook, page: () => new SubFiveLineBookMainUI() },
    ];
  }
  protected get firstTab(): number {
    // The panel may be opened without any data, hence the optional access; both that and data
    // without a tab lead to the artifact tab.
    return this.data?.tabType ?? Tab_Shenqi;
  }
}
