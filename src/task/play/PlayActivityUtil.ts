/*
 * Works out from the configured rows, the entries in `playActivities` and the server clock whether
 * an event waits, runs, is over or comes tomorrow. `getActivityState` sums this up: it takes the
 * state of today and turns it into tomorrow only for HUD events, once the HUD has nothing left for
 * the day. Whether an event runs is asked of its entry, whereas waiting is computed from weekday,
 * server day and start time. No result is kept here, so every call follows the clock.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { toCalcCurDayTimeStamp2 } from '../../common/dateTexts';
import { toTimeStr } from '../../common/timeTexts';
import * as Activity from '../../ids/activities';
import { Func_GuildElite, Func_TTBZ } from '../../ids/functions';
import { PlayActState_Closed, PlayActState_Running, PlayActState_Today, PlayActState_Tomorrow } from '../../ids/playActStates';
import { KuafuFightUtil } from '../../pvp/arena/hegemony/KuafuFightUtil';
import { BLCXUtil } from '../../pvp/crossserver/blcx/BLCXUtil';
import { ActivityHallUtil } from './ActivityHallUtil';
import { PlayActivityCfg } from './PlayActivityCfg';
import { playActivities } from './playActivities';
import { PlayActivityIdMainBattleList, playKinds } from './playKinds';

/** Events whose small map shows everybody's camp. */
const markers = (activityId: number): typeof KuafuFightUtil | typeof BLCXUtil | undefined =>
  ({ [Activity.Activity_KuafuFight]: KuafuFightUtil, [Activity.Activity_KuafuBLCX]: BLCXUtil })[activityId];

/**
 * An empty time gives 0 and not midnight, so a start that no row tells of never lies ahead of now.
 */
const todayAt = (timeOfDay: string): number => (timeOfDay ? NetTimer.ins().getTotayZeroPointServerTime() + toCalcCurDayTimeStamp2(timeOfDay) : 0);
function timeOfDay(seconds: number): string {
  const { hour, minute } = NetTimer.ins().calcDateByTimeStampInSec(seconds);
  return toTimeStr(hour, minute);
}
const serverDays = (): number => KaifuActivityMgr.ins().getOpenServerDays();

const hasFinalsToday = (activityId: number): boolean => playActivities()[activityId]?.hasFinals?.() ?? false;
/** Events whose finals can be tomorrow. There are none in the week in which an event first opens. */
const finalsTomorrow: Readonly<Record<number, () => boolean>> = {
  // Asks whether tomorrow is the opening day: with an opening day of 51 there are no finals
  // tomorrow on server day 50.
  [Activity.Activity_KuafuTTBZ]: () => serverDays() + 1 !== FuncCfg.ins().getOpenDay(Func_TTBZ),
  // Compares today's server day instead: with an opening day of 51, day 50 still allows finals
  // tomorrow and day 51 does not.
  [Activity.Activity_GuildElite]: () => serverDays() !== FuncCfg.ins().getOpenDay(Func_GuildElite),
};

/**
 * The fixed server day wins over any weekday. On the weekday of the finals `hasFinals` alone
 * decides, even if `week` lists that day too: with week [1, 3] and finals on 3, a Wednesday
 * without finals is a day off. A finals weekday of 0 matches no day, as weekdays run from 1 to 7.
 */
function isOpenOn(activityId: number, serverDay: number, weekday: number, hasFinals: () => boolean): boolean {
  const fixedDay = PlayActivityUtil.getActivityOpenServerDay(activityId);
  if (fixedDay && fixedDay === serverDay) return true;
  const cfg = PlayActivityCfg.ins();
  return weekday === cfg.getFinalWeek(activityId) ? hasFinals() : cfg.getWeek(activityId).includes(weekday);
}

/** When the daily events are open. */
export class PlayActivityUtil {
  /** The state of an event: one of `PlayActState_...`. */
  static getActivityState(activityId: number): number {
    const today = stateToday(activityId);
    // A locked event leaves here as closed, so it is never announced for tomorrow.
    if (today === PlayActState_Running || !PlayActivityUtil.isPlayActivityFuncOpen(activityId)) return today;
    // The check covers this event as well, so one that still waits today keeps that state.
    const showsTomorrow = PlayActivityIdMainBattleList.includes(activityId) && PlayActivityUtil.isAllActivityCloseToday();
    return showsTomorrow && PlayActivityUtil.isActivityOpenTomorrow(activityId) ? PlayActState_Tomorrow : today;
  }
  /** No event of the HUD runs or is still to open today. */
  static isAllActivityCloseToday(): boolean {
    // Locked events count as closed and do not hold back the view of tomorrow.
    return PlayActivityIdMainBattleList.every((id) => stateToday(id) === PlayActState_Closed);
  }
  /** The event runs now. */
  static checkActivityOpen(activityId: number): boolean {
    return playActivities()[activityId]?.isOpen() ?? false;
  }
  static isActivityOpenToday(activityId: number): boolean {
    return isOpenOn(activityId, serverDays(), NetTimer.ins().getServerTime_Day(), () => hasFinalsToday(activityId));
  }
  static isActivityOpenTomorrow(activityId: number): boolean {
    // Wraps Sunday to Monday: 7 % 7 + 1 is 1, while 6 gives 7.
    const tomorrow = (NetTimer.ins().getServerTime_Day() % 7) + 1;
    return isOpenOn(activityId, serverDays() + 1, tomorrow, finalsTomorrow[activityId] ?? (() => hasFinalsToday(activityId)));
  }
  /** The day since the server opened on which it runs whatever the weekday, 0 for none. */
  static getActivityOpenServerDay(activityId: number): number {
    return playKinds[activityId]?.serverDay ?? 0;
  }
  static isPlayActivityFuncOpen(activityId: number): boolean {
    const func = PlayActivityUtil.getFuncIdByActivityId(activityId);
    // A function id of 0 means that the event has none, and the check is skipped.
    if (func && !FuncMgr.ins().isFuncOpen(func)) return false;
    return playActivities()[activityId]?.isUnlocked?.() ?? true;
  }
  static getFuncIdByActivityId(activityId: number): number {
    return playKinds[activityId]?.func ?? 0;
  }
  static activity2TitleImg(activityId: number): string {
    return playKinds[activityId]?.title ?? '';
  }
  static activity2DescStr(activityId: number): string {
    return playKinds[activityId]?.help ?? '';
  }
  static activity2BgImg(activityId: number): string {
    return ActivityHallUtil.getBgImgStr(activityId);
  }
  /** "20:30~21:00". */
  static getHoursStr(activityId: number): string {
    const told = playActivities()[activityId]?.hours?.();
    // Hours from the entry go before the row, which also steps in when the entry gives none.
    return told ? told.map(timeOfDay).join('~') : PlayActivityCfg.ins().getTimeStr(activityId);
  }
  /** Server seconds; 0 for an event that no row tells of. */
  static getTodayStartTime(activityId: number): number {
    return todayAt(PlayActivityCfg.ins().getStartTimeStr(activityId));
  }
  static getTodayCloseTime(activityId: number): number {
    return todayAt(PlayActivityCfg.ins().getCloseTimeStr(activityId));
  }
  /** How others and the role itself are marked on an event's small map, by their camp. */
  static getMiniMapPlayerImgStr(activityId: number, camp: number): string {
    return markers(activityId)?.getMiniMapPlayerImgStr(camp) ?? '';
  }
  static getMiniMapSelfPlayerImgStr(activityId: number, camp: number): string {
    return markers(activityId)?.getMiniMapSelfPlayerImgStr(camp) ?? '';
  }
  /** Leads the player into the event. */
  static enter(activityId: number): void {
    // Checks neither the lock nor whether the event runs, and does nothing for an event without
    // `enter`.
    playActivities()[activityId]?.enter?.();
  }
}

/** Running, still to open today, or closed. */
function stateToday(activityId: number): number {
  if (!PlayActivityUtil.isPlayActivityFuncOpen(activityId)) return PlayActState_Closed;
  if (PlayActivityUtil.checkActivityOpen(activityId)) return PlayActState_Running;
  // With several sessions this is the start of the one that counts now, so an event can wait again
  // after its first session.
  const [start] = playActivities()[activityId]?.hours?.() ?? [PlayActivityUtil.getTodayStartTime(activityId)];
  // At the very second of the start the event no longer waits; it is closed unless its entry has
  // reported it as running above.
  return PlayActivityUtil.isActivityOpenToday(activityId) && start > NetTimer.ins().getServerTime() ? PlayActState_Today : PlayActState_Closed;
}
