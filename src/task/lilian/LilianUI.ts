/*
 * Builds the hub panel of the daily routine, with a button, a function id, a badge and a page for
 * each tab. createTabs supplies that table, firstTab picks from it where to start, and a local
 * message can switch the tab while the panel is open. LilianUtil sends that message instead of
 * opening the panel a second time.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import type { AnyPanel } from '../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import { LocalMsg_LILIAN_SwitchTab } from '../../ids/localMessages';
import type { Button } from '../../platform/ui/controls';
import { SubActivityCalendarUI } from './calendar/SubActivityCalendarUI';
import * as Lilian from './lilianTabs';
import { SubGuajiLilianUI } from './SubGuajiLilianUI';
import { SubLilianGuanzhiUI } from './SubLilianGuanzhiUI';
import { SubLilianTeamUI } from './SubLilianTeamUI';
import { SubLilianZhuoguiUI } from './SubLilianZhuoguiUI';

interface LilianTab extends Tab {
  /**
   * Kept beside the guard so that firstTab can test whether a tab is unlocked.
   */
  func: number;
}

/** The daily routine: what can be done each day, and what it brings. */
export class LilianUI extends TabHubUI<{ tabType?: number } | void, LilianTab> {
  readonly pskinName = 'lilianUISkin';
  declare calendarBtn: Button;
  declare zhuoguiBtn: Button;
  declare teamBtn: Button;
  declare guajiBtn: Button;
  declare guanzhiBtn: Button;

  /** The tab that was asked for, else the first that the player has unlocked. */
  protected override get firstTab(): number {
    // Goes through the tabs in the order of createTabs, so that order is also the order of
    // preference, with the calendar first.
    const unlocked = this.tabs.find(({ func }) => FuncMgr.ins().isFuncOpen(func));
    // A tab that was asked for is taken here without a look at its unlock state; 0 counts as not
    // asked. With nothing unlocked, the choice falls to Tab_Zhuogui.
    return this.data?.tabType || (unlocked?.id ?? Lilian.Tab_Zhuogui);
  }
  protected override createTabs(): LilianTab[] {
    const tab = (id: number, button: Button, func: number, dot: Badge, page: () => AnyPanel): LilianTab => ({
      id,
      button,
      func,
      dot,
      page,
      // A closure, so the unlock state is tested when the guard runs and not when the tabs are
      // built.
      guard: () => FuncUtil.checkFuncOpen(func),
    });
    return [
      tab(Lilian.Tab_Calendar, this.calendarBtn, Func.Func_ActivityCalendar, Badge.ActivityCalendar, () => new SubActivityCalendarUI()),
      tab(Lilian.Tab_Zhuogui, this.zhuoguiBtn, Func.Func_LilianZhuogui, Badge.LilianZhuogui, () => new SubLilianZhuoguiUI()),
      tab(Lilian.Tab_Guaji, this.guajiBtn, Func.Func_GuajiLilian, Badge.GuajiLilian, () => new SubGuajiLilianUI()),
      tab(Lilian.Tab_Team, this.teamBtn, Func.Func_LilianTeam, Badge.LilianTeam, () => new SubLilianTeamUI()),
      tab(Lilian.Tab_Guanzhi, this.guanzhiBtn, Func.Func_LilianGuanzhi, Badge.LilianGuanzhi, () => new SubLilianGuanzhiUI()),
    ];
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_LILIAN_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
}
