import { FuncCfg } from '../../app/FuncCfg';
import { NetTimer } from '../../app/NetTimer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { isInTimes, toCalcCurDayTime, toCalcCurDayTimeStamp2 } from '../../common/dateTexts';
import { sortBy } from '../../common/lists/sortBy';
import { Activity_PlayActivity30004, Activity_PlayFlyTrail } from '../../ids/activities';
import { PlayActivityCfg } from './PlayActivityCfg';
import { PlayActivityIdList1, PlayActivityIdList2, PlayActivityIdList3 } from './playKinds';
import { PlayActivityUtil } from './PlayActivityUtil';

/** The order of the list: today's events first, then those of the next days; of a day those that run now, come later and are over. */
function orderKey(activityId: number): number {
  const today = NetTimer.ins().getServerTime_Day();
  return dayPart(PlayActivityCfg.ins().getWeek(activityId), today) + timePart(activityId);
}
function dayPart(week: readonly number[], today: number): number {
  if (!week.length) return 0;
  const next = week.find((day) => day >= today) ?? week[0];
  return next === today ? 100_000 : next > today ? 200_000 : 300_000;
}
function timePart(activityId: number): number {
  const cfg = PlayActivityCfg.ins();
  const now = toCalcCurDayTime();
  const start = toCalcCurDayTimeStamp2(cfg.getStartTimeStr(activityId));
  const close = toCalcCurDayTimeStamp2(cfg.getCloseTimeStr(activityId));
  if (isInTimes(now, start, close, true)) return 10;
  return now < start ? 100 : 1000;
}

/** The events that the list orders alike; only the guild boss stands behind the others. */
export const commonActivities = (): number[] =>
  sortBy(
    PlayActivityIdList1.filter((id) => id !== Activity_PlayFlyTrail || !PlatformUtil.isShenhe()),
    (id) => (id === Activity_PlayActivity30004 ? orderKey(id) : 0),
  );
export function kuafuActivities(): number[] {
  const isShown = (id: number): boolean => FuncCfg.ins().isVisible(PlayActivityUtil.getFuncIdByActivityId(id));
  return sortBy(PlatformUtil.isInDevPlat() ? PlayActivityIdList2 : PlayActivityIdList3.filter(isShown), orderKey);
}
