import { TakenList } from '../../common/claim/TakenList';
import * as Activity from '../../ids/activities';
import { singleState } from '../../platform/single';
import { type ActivityTime, dayOf, otherTimes, timeOf, UPDATE_TYPE_ADD, UPDATE_TYPE_DEL, UPDATE_TYPE_UPDATE } from './ActivityTimes';

/** Activities that the server schedules outside its opening: which of them run, and what they share. pending: the progress of single families */
export class ActivityMgr {
  static ins = singleState(() => new ActivityMgr());
  static readonly UPDATE_TYPE_ADD = UPDATE_TYPE_ADD;
  static readonly UPDATE_TYPE_DEL = UPDATE_TYPE_DEL;
  static readonly UPDATE_TYPE_UPDATE = UPDATE_TYPE_UPDATE;
  /** By activity, the rows that the player has taken. */
  private taken = new Map<number, TakenList>();
  /** The same of the activities that share a list of tasks. */
  private commonTaken = new Map<number, TakenList>();

  clear(): void {
    this.taken = new Map();
    this.commonTaken = new Map();
  }

  initActivityTimes(infos: readonly ActivityTime[] | undefined): void {
    otherTimes().init(infos);
  }
  setActivityTimeInfo(updateType: number, infos: readonly ActivityTime[]): void {
    otherTimes().change(updateType, infos);
  }
  /** Of this list alone: whoever does not know an activity's family asks `act` or `ActivityListUtil.checkActivityOpen`. */
  isActivityOpen = (activityId: number): boolean => !!otherTimes().get(activityId);
  /** Of any activity; 0 while it does not run, as its times and day. */
  getActivityPlanId = (activityId: number): number => timeOf(activityId)?.planId ?? 0;
  /** Server seconds. */
  getActivityStartTime = (activityId: number): number => timeOf(activityId)?.startTime ?? 0;
  getActivityEndTime = (activityId: number): number => timeOf(activityId)?.endTime ?? 0;
  /** 1 on its first day. */
  getActivityOpenDay = (activityId: number): number => dayOf(activityId);

  getFestivalActivityIds = (): number[] => otherTimes().ids(5001, 5999);
  getWonderfulActivityIds = (): number[] => otherTimes().ids(4001, 4999);
  getHefuActivityIds = (): number[] => otherTimes().ids(7001, 7999);
  getWeekActivityIds = (): number[] => otherTimes().ids(8001, 8999);
  getTjhlActivityIds = (): number[] => otherTimes().ids(Activity.Activity_BgTjhlExchange, Activity.Activity_BgTjhlMountGift);

  /** What the role has taken of it. */
  getActivityIdList(activityId: number): number[] {
    return this.taken.get(activityId)?.all() ?? [];
  }
  isInActivityIdList = (activityId: number, cfgId: number): boolean => !!this.taken.get(activityId)?.has(cfgId);
  /** The player has claimed a row. */
  setGift(activityId: number, cfgId: number): void {
    addTo(this.taken, activityId, cfgId);
  }
  isReceivedInCommonList = (activityId: number, cfgId: number): boolean => !!this.commonTaken.get(activityId)?.has(cfgId);
  setCommonReceivedCfgId(activityId: number, cfgId: number): void {
    addTo(this.commonTaken, activityId, cfgId);
  }

  /** Advancement of this growth line strikes twice more often now. */
  isUpCritOpen(_auxType: number): boolean {
    return false;
  }
  update_1min(_dt: number): void {}
}

function addTo(lists: Map<number, TakenList>, activityId: number, cfgId: number): void {
  const list = lists.get(activityId) ?? new TakenList();
  list.add(cfgId);
  lists.set(activityId, list);
}
