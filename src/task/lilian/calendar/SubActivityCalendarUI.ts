/*
 * Shows the calendar with its three tabs, the boxes for today's points and the bar that fills
 * towards them. The chosen tab and kind are kept in tabType and findType, and a change of either
 * goes through refreshTab, which fills just the list in view. A message from the server runs
 * refresh, which redraws the boxes and the bar as well. Timed activities begin and end without any
 * message, so update_1s watches for that while their tab is open.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { claimRows } from '../../../common/claim/GoalLine';
import { loadCommonItemTip } from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MARKETING_ShareDotClosed } from '../../../ids/localMessages';
import {
  NetMsg_ACTIVITY_onShareGiftInfoNty,
  NetMsg_ACTIVITYCALENDAR_ActivityCalendarRwd,
  NetMsg_ACTIVITYCALENDAR_onActivityCalendarInfoNty,
} from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Label, type Parts, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { TileLayout, VerticalLayout } from '../../../platform/ui/layouts';
import { ActivityCalendarCfg } from './ActivityCalendarCfg';
import { ActivityCalendarMgr } from './ActivityCalendarMgr';
import { ActivityCalendarWeekItem_IR } from './ActivityCalendarWeekItem_IR';
import type { CalendarBoxCell } from './CalendarBoxCell';
import { ActivityCalendarDayItem_IR, ActivityCalendarTimeItem_IR } from './CalendarItem_IR';
import { dailyBoxes, dayActivities, runningNow, timeActivities, weeklyRewards } from './calendarLists';

const Tab_Day = 138;
const Tab_Time = 139;
const Tab_Week = 143;
/**
 * The box with the highest id; its points are the full length of the bar.
 */
const LAST_BOX = 4;

/** What can be done today, and the rewards for having done it. */
export class SubActivityCalendarUI extends PanelUILayer {
  readonly pskinName = 'subActivityCalendarUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITYCALENDAR_onActivityCalendarInfoNty, NetMsg_ACTIVITY_onShareGiftInfoNty];
  protected override readonly redrawsOnLocal = [LocalMsg_MARKETING_ShareDotClosed];
  declare dayBtn: Button;
  declare timeBtn: Button;
  declare weekBtn: Button;
  declare findGrp: Group;
  declare findBtnList: Parts<Button>;
  declare dayScroller: Scroller;
  declare timeScroller: Scroller;
  declare weekActiveGrp: Group;
  declare weekScroller: Scroller;
  declare weekLabel: Label;
  declare boxCompList: Parts<CalendarBoxCell>;
  declare activeBar: ProgressBar;
  declare activeLabel: Label;
  tabType = Tab_Day;
  /** The kind that is listed, 0 for all; the buttons stand in the order of these kinds. */
  findType = 0;
  /** The timed activities that ran when they were drawn. */
  private running = '';
  private readonly days = new ArrayCollection<number>();
  private readonly times = new ArrayCollection<number>();
  private readonly weeks = new ArrayCollection();

  protected override initCommon(): void {
    this.initSelGrp();
    this.initSelRadioBtnList();
    this.initLists();
    this.initRewardCompList();
  }
  /**
   * Pairs each tab with its button, both for binding the taps and for marking the chosen one.
   */
  private get tabBtnList(): [number, Button][] {
    return [
      [Tab_Day, this.dayBtn],
      [Tab_Time, this.timeBtn],
      [Tab_Week, this.weekBtn],
    ];
  }
  private initSelGrp(): void {
    for (const [tabType, button] of this.tabBtnList) this.bindTap(button, () => this.selTab(tabType));
  }
  private initSelRadioBtnList(): void {
    // A button's place is its kind, so the first one passes 0 and lists everything.
    this.findBtnList.forEach((button, findType) => this.bindTap(button, () => this.selFindType(findType)));
  }
  private initLists(): void {
    const tiles = new TileLayout({ requestedColumnCount: 3, horizontalGap: 7, verticalGap: 8 });
    // A function, so that each of the two lists gets a layout object of its own.
    const rows = (): VerticalLayout => new VerticalLayout({ gap: 6 });
    this.bindList(this.dayScroller, { dp: this.days, ir: ActivityCalendarDayItem_IR, irsn: 'activitycalendar_day_item', layout: tiles });
    this.bindList(this.timeScroller, { dp: this.times, ir: ActivityCalendarTimeItem_IR, irsn: 'activitycalendar_time_item', layout: rows() });
    this.bindList(this.weekScroller, { dp: this.weeks, ir: ActivityCalendarWeekItem_IR, irsn: 'claimStripRowSkin', layout: rows() });
  }
  private initRewardCompList(): void {
    // Reward ids start at 1 and places at 0, so the first cell is reward 1. refreshRewardCompList
    // shifts by the same step, and the two must agree or a tap would claim another box than the
    // one shown.
    this.boxCompList.forEach((box, i) => this.bindTap(box.rewardComp.iconImg, () => this.onRewardCompTab(i + 1)));
  }
  protected override regDots(): void {
    this.regDot(Badge.ActivityCalendarWeek, this.weekBtn);
  }

  selTab(tabType: number): void {
    this.tabType = tabType;
    this.refreshTab();
  }
  /** Redraws when an activity begins or ends. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // The joined ids serve as a fingerprint: when activity 4 starts beside 5, "5" becomes "4,5"
    // and the list is sorted anew. Without this check the list would be refilled every second.
    if (this.tabType !== Tab_Time || runningNow() === this.running) return;
    this.refreshTab();
  }
  private selFindType(findType: number): void {
    this.findType = findType;
    this.refreshTab();
  }
  protected override refresh(): void {
    this.refreshTab();
    this.refreshRewardCompList();
    this.refreshActiveBar();
  }
  private refreshTab(): void {
    // The button of the current tab is disabled, which marks it and leaves the others to choose
    // from; the kinds below work the same way.
    for (const [tabType, button] of this.tabBtnList) button.enabled = tabType !== this.tabType;
    this.findBtnList.forEach((button, findType) => (button.enabled = findType !== this.findType));
    this.findGrp.visible = this.tabType !== Tab_Week;
    this.dayScroller.visible = this.tabType === Tab_Day;
    this.timeScroller.visible = this.tabType === Tab_Time;
    this.weekActiveGrp.visible = this.tabType === Tab_Week;
    // Only the open tab's list is built. The others may hold old rows while hidden, because selTab
    // comes through here again before they are seen.
    if (this.tabType === Tab_Day) this.days.source = dayActivities(this.findType);
    if (this.tabType === Tab_Time) this.times.source = timeActivities(this.findType);
    // Must be stored at each redraw; with an old value update_1s would see a difference on every
    // tick.
    this.running = runningNow();
    if (this.tabType === Tab_Week) this.weeks.source = claimRows(weeklyRewards);
    this.weekLabel.text = String(ActivityCalendarMgr.ins().getWeekActiveVal());
  }
  private refreshRewardCompList(): void {
    this.boxCompList.forEach((box, i) => box.show(i + 1));
  }
  private refreshActiveBar(): void {
    const points = ActivityCalendarMgr.ins().getActiveVal();
    this.activeLabel.text = String(points);
    // Without a table row for the last box the bar still gets a maximum of 1 instead of undefined.
    this.activeBar.maximum = ActivityCalendarCfg.ins().getAcitive(LAST_BOX) ?? 1;
    this.activeBar.value = points;
  }
  private onRewardCompTab(rewardId: number): void {
    // A tap claims a box that is ready; in any other state it explains the item instead.
    if (dailyBoxes.state(rewardId) === 'ready') {
      return this.requestOnce(NetMsg_ACTIVITYCALENDAR_ActivityCalendarRwd, { rewardId }, () => this.refreshRewardCompList());
    }
    // A box without a row gives an empty list, so reward is undefined and no tip opens.
    const [reward] = dailyBoxes.reward(rewardId);
    if (reward) loadCommonItemTip(reward[0]);
  }
}
