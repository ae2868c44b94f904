/*
 * Tells the login pages what differs between the two activities, by looking the activity id up in
 * one table. The total login counts down to its end, while the daily login shows its dates. An id
 * outside the table gets an empty text or 0 instead of an error.
 */
import { NetTimer } from '../../app/NetTimer';
import { getActivityOpenDateStr } from '../../common/dateTexts';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { Activity_HefuDailyLogin, Activity_HefuTotalLogin } from '../../ids/activities';
import { act } from '../base/act';
import { HefuActivityMgr } from './HefuActivityMgr';

interface Kind {
  table: string;
  /**
   * A function, so the count is read from the manager at each call and not when the table is
   * built.
   */
  days: () => number;
  /** Pixels. */
  height: number;
  /** The key of the time's caption. */
  timeKey: string;
  /** The daily login only tells its dates. */
  countsDown: boolean;
}
const kinds: Readonly<Record<number, Kind>> = {
  [Activity_HefuTotalLogin]: {
    table: 'hefu_totallogin_reward',
    days: () => HefuActivityMgr.ins().getLoginDay(),
    height: 432,
    timeKey: 'common_end_time_tick',
    countsDown: true,
  },
  [Activity_HefuDailyLogin]: {
    table: 'hefu_daily_login_reward',
    // The daily login has a counter of its own, apart from that of the total login.
    days: () => HefuActivityMgr.ins().getLoginDay2(),
    height: 458,
    timeKey: 'common_activity_time_tick',
    countsDown: false,
  },
};

/** In what the two login activities after a merge of servers differ. */
export class HefuLoginUtil {
  /**
   * The description group goes with the countdown: shown for the total login, hidden for the daily
   * one.
   */
  static isShowDescGrp = (activityId: number): boolean => HefuLoginUtil.isUpdateTime(activityId);
  static getCnfStr = (activityId: number): string => kinds[activityId]?.table ?? '';
  static getLoginDay = (activityId: number): number => kinds[activityId]?.days() ?? 0;
  static getScrollerHeight = (activityId: number): number => kinds[activityId]?.height ?? 0;
  static getTimeNameStr = (activityId: number): string => kinds[activityId]?.timeKey ?? '';
  static getTimeTickStr(activityId: number): string {
    if (!kinds[activityId]) return '';
    if (!kinds[activityId].countsDown) return getActivityOpenDateStr(activityId);
    // Measured against the server's time, not the device's; a fraction is dropped, so 90.7 left
    // counts as 90.
    return toCountDownTimeStr_Long(Math.floor(act(activityId).endTime() - NetTimer.ins().getServerTime()));
  }
  /**
   * An unknown id counts as ticking, although its time text is empty.
   */
  static isUpdateTime = (activityId: number): boolean => kinds[activityId]?.countsDown ?? true;
}
