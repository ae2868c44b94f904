import { NetTimer } from '../../app/NetTimer';
import { DAY } from '../../common/timeUnits';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { isActivityHidden } from '../../shop/paid';

/** Times are server seconds. */
export type ActivityTime = Messages['ActivityTime'];

/** How a change push changes the running activities. */
export const UPDATE_TYPE_ADD = 1;
export const UPDATE_TYPE_DEL = 2;
export const UPDATE_TYPE_UPDATE = 3;

/** Which activities run, at most one record for each, in the server's order. */
export class ActivityTimes {
  private infos: ActivityTime[] = [];

  init(infos: readonly ActivityTime[] | undefined): void {
    this.infos = (infos ?? []).filter(({ activityId }) => !isActivityHidden(activityId));
  }
  /** An activity that runs is not added again, and one that does not is not opened by an update. */
  change(updateType: number, infos: readonly ActivityTime[]): void {
    infos.forEach((info) => this.changeOne(updateType, info));
  }
  private changeOne(updateType: number, info: ActivityTime): void {
    const at = this.infos.findIndex((one) => one.activityId === info.activityId);
    if (at < 0 && updateType === UPDATE_TYPE_ADD && !isActivityHidden(info.activityId)) this.infos.push(info);
    if (at >= 0 && updateType === UPDATE_TYPE_DEL) this.infos.splice(at, 1);
    if (at >= 0 && updateType === UPDATE_TYPE_UPDATE) this.infos[at] = info;
  }
  get(activityId: number): ActivityTime | undefined {
    return this.infos.find((info) => info.activityId === activityId);
  }
  /** The first that runs of a range of ids. */
  firstOf(from: number, to: number): number {
    return this.infos.find((info) => from <= info.activityId && info.activityId <= to)?.activityId ?? 0;
  }
  ids(from = 0, to = Infinity): number[] {
    return this.infos.map((info) => info.activityId).filter((id) => from <= id && id <= to);
  }
  clear(): void {
    this.infos = [];
  }
}

/** The server tells the activities of its opening, the limit ones and all others apart; no id stands in two of these lists. */
export const kaifuTimes = singleState(() => new ActivityTimes());
export const limitTimes = singleState(() => new ActivityTimes());
export const otherTimes = singleState(() => new ActivityTimes());

/** The times of an activity, whichever family it belongs to. */
export const timeOf = (activityId: number): ActivityTime | undefined =>
  kaifuTimes().get(activityId) ?? otherTimes().get(activityId) ?? limitTimes().get(activityId);
/** The first of several ids of one feature that runs, else the last. */
export const runningOf = (ids: readonly number[]): number => ids.find((id) => timeOf(id)) ?? ids.at(-1)!;
/** The plan of the activity; 0 while it does not run. */
export const planOf = (activityId: number): number => timeOf(activityId)?.planId ?? 0;
/** The day of the activity by the server's calendar: 1 on the first one, 0 while it does not run. */
export function dayOf(activityId: number): number {
  const start = timeOf(activityId)?.startTime;
  if (start === undefined) return 0;
  const timer = NetTimer.ins();
  return Math.round((timer.getNextDateServerTime() - timer.calcNextDateServerTime(start)) / DAY) + 1;
}
