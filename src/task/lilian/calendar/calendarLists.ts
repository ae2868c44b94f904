import { FuncUtil } from '../../../app/FuncUtil';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { toCalcCurDayTime, toCalcCurDayTimeStamp2 } from '../../../common/dateTexts';
import { sortBy } from '../../../common/lists/sortBy';
import { fontTag } from '../../../common/uiRichText';
import { Func_ShareEntry } from '../../../ids/functions';
import { NetMsg_ACTIVITYCALENDAR_ActivityCalendarRwd, NetMsg_ACTIVITYCALENDAR_WeekActivityCalendarRwd } from '../../../ids/netMessages';
import { SN } from '../../../boot/SN';
import { ActivityCalendarCfg } from './ActivityCalendarCfg';
import { ActivityCalendarMgr } from './ActivityCalendarMgr';

/** Sharing the game with friends: a day activity with a gift of its own. */
export const SHARE_ENTRY = 15;
/** 1 for activities that are hidden while a store reviews the game. */
const REVIEW_HIDES = 1;
const DAILY_BOXES = [1, 2, 3, 4];
/** How many characters of the text about weekly points are plain; the rest is green. */
const PLAIN_CHARS = 8;
const cfg = ActivityCalendarCfg.ins;
const calendar = ActivityCalendarMgr.ins;

const found = (types: readonly number[], findType: number): boolean => !findType || types.includes(findType);
const isShown = (id: number): boolean =>
  !SysFuncSkipCfg.ins().isHidden(cfg().getDayActivitySkipId(id)) &&
  (id !== SHARE_ENTRY || FuncUtil.canFuncShowInSdk(Func_ShareEntry)) &&
  (id !== REVIEW_HIDES || !PlatformUtil.isShenhe());

/** Activities of the whole day; those that are done stand last. */
export function dayActivities(findType: number): number[] {
  const isDone = (id: number): boolean => calendar().getActivityTimes(id) >= cfg().getDayActivityActiveTimes(id);
  const ids = cfg().getDayActivityIds();
  return sortBy(
    ids.filter((id) => found(cfg().getDayActivityFindType(id), findType) && isShown(id)),
    (id) => cfg().getDayActivityOrder(id) + (isDone(id) ? 10000 : 0),
  );
}

/**
 * The timed activities in the order of the list: those that run now, come later today, were missed, were missed but done before, and the
 * other days' ones.
 */
export function timeActivities(findType: number): number[] {
  const ids = cfg().getTimeActivityIds();
  return sortBy(
    ids.filter((id) => found(cfg().getTimeActivityFindType(id), findType)),
    (id) => cfg().getTimeActivityOrder(id) - todayWeight(id),
  );
}
/** A text that changes when the list has changed with the time. */
export const runningNow = (): string =>
  cfg()
    .getTimeActivityIds()
    .filter((id) => calendar().isTimeActivityOpen(id))
    .join();
function todayWeight(id: number): number {
  if (!calendar().isInOpenDays(id)) return 0;
  if (calendar().isTimeActivityOpen(id)) return 100_000;
  if (toCalcCurDayTime() < toCalcCurDayTimeStamp2(cfg().getTimeActivityStartTime(id))) return 50_000;
  return calendar().getActivityTimes(id) < cfg().getTimeActivityActiveTimes(id) ? 10_000 : 5000;
}

/** Rewards for today's points. */
export const dailyBoxes: GoalLine = {
  ids: () => DAILY_BOXES,
  state: (id) => goal(calendar().getActiveVal(), cfg().getAcitive(id), calendar().isInRewardIds(id)),
  reward: (id) => [cfg().getReward(id) ?? []].filter((pair) => pair.length) as [number, number][],
  claim: (rewardId) => claimBy(NetMsg_ACTIVITYCALENDAR_ActivityCalendarRwd, { rewardId }),
};
export const weeklyRewards: GoalLine = {
  ids: () => cfg().getWeekAllIds(),
  state: (id) => goal(calendar().getWeekActiveVal(), cfg().getWeekActive(id), calendar().isInWeekRewardIds(id)),
  reward: (id) => cfg().getWeekRewards(id),
  claim: (rewardId) => claimBy(NetMsg_ACTIVITYCALENDAR_WeekActivityCalendarRwd, { rewardId }),
  text: (id) => {
    const target = cfg().getWeekActive(id) ?? 0;
    const points = Math.min(calendar().getWeekActiveVal(), target);
    const text = SN.GS('activitycalendar_weekactive_limitcond')
      .replace('PARAM1', String(target))
      .replace('PARAM2', String(points))
      .replace('PARAM3', String(target));
    return text.slice(0, PLAIN_CHARS) + fontTag('0b9c00', text.slice(PLAIN_CHARS));
  },
};
