/*
 * Keeps what the server tells about the player's activity: points of the day and of the week, how
 * often each activity was done, and which rewards are taken. The setters replace what was stored,
 * and nothing here adds points up. From the server's clock and the config's weekdays and hours it
 * also works out whether a timed activity is running or over.
 */
import { NetTimer } from '../../../app/NetTimer';
import { TakenList } from '../../../common/claim/TakenList';
import { toCalcCurDayTime, toCalcCurDayTimeStamp2 } from '../../../common/dateTexts';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ActivityCalendarCfg } from './ActivityCalendarCfg';

type Count = Messages['CommonKV1'];

/** What the player does each day earns activity points, which open boxes each day and each week. */
export class ActivityCalendarMgr {
  static ins = singleState(() => new ActivityCalendarMgr());
  private activeVal = 0;
  private weekActiveVal = 0;
  private activityTimes: readonly Count[] = [];
  private readonly rewardIds = new TakenList();
  private readonly weekRewardIds = new TakenList();

  clear(): void {
    this.activeVal = this.weekActiveVal = 0;
    this.activityTimes = [];
    this.rewardIds.clear();
    this.weekRewardIds.clear();
  }
  initRewardIds(ids: readonly number[]): void {
    this.rewardIds.init(ids);
  }
  initWeekRewardIds(ids: readonly number[]): void {
    this.weekRewardIds.init(ids);
  }
  /** How often each activity was done today. */
  setActivityTimes(times: readonly Count[]): void {
    this.activityTimes = times;
  }
  /**
   * An activity that is absent from the list counts as done 0 times, so callers can compare the
   * result with a limit directly.
   */
  getActivityTimes(activityId: number): number {
    return this.activityTimes.find(({ ck }) => ck === activityId)?.cv ?? 0;
  }
  /** Points of today. */
  getActiveVal(): number {
    return this.activeVal;
  }
  setActiveVal(activeVal: number): void {
    this.activeVal = activeVal;
  }
  getWeekActiveVal(): number {
    return this.weekActiveVal;
  }
  setWeekActiveVal(weekActiveVal: number): void {
    this.weekActiveVal = weekActiveVal;
  }
  isInRewardIds(id: number): boolean {
    return this.rewardIds.has(id);
  }
  isInWeekRewardIds(id: number): boolean {
    return this.weekRewardIds.has(id);
  }

  /** Days count from Sunday, 0; 0 alone is every day. */
  isInOpenDays(activityId: number): boolean {
    const days = ActivityCalendarCfg.ins().getTimeActivityOpenDays(activityId);
    // Only a lone 0 means daily: [6, 0] is Saturday and Sunday.
    if (days.length === 1 && days[0] === 0) return true;
    // The remainder turns a Sunday counted as 7 into the table's 0 and leaves 1 to 6 as they are.
    return days.includes(NetTimer.ins().getServerTime_Day() % 7);
  }
  isTimeActivityOpen(activityId: number): boolean {
    const now = toCalcCurDayTime();
    const start = toCalcCurDayTimeStamp2(ActivityCalendarCfg.ins().getTimeActivityStartTime(activityId));
    // Both ends belong to the activity: with hours from 11:00 to 12:00 it is still open at 12:00
    // sharp and closed just after.
    return this.isInOpenDays(activityId) && now >= start && !this.isTimeActivityMiss(activityId);
  }
  /** The activity's time of day is over, whatever the weekday. */
  isTimeActivityMiss(activityId: number): boolean {
    return toCalcCurDayTime() > toCalcCurDayTimeStamp2(ActivityCalendarCfg.ins().getTimeActivityEndTime(activityId));
  }
}
