import { NetTimer } from '../../app/NetTimer';
import { toCalcCurDayTimeStamp2 } from '../../common/dateTexts';
import { Activity_KuafuBLCX, Activity_KuafuFight } from '../../ids/activities';
import { PlayActState_Closed, PlayActState_Running } from '../../ids/playActStates';
import { KuafuFightUtil } from '../../pvp/arena/hegemony/KuafuFightUtil';
import { BLCXUtil } from '../../pvp/crossserver/blcx/BLCXUtil';
import { PlayActivityCfg } from './PlayActivityCfg';
import { playActivities } from './playActivities';

/** Events whose small map shows everybody's camp. */
const markers = (activityId: number): typeof KuafuFightUtil | typeof BLCXUtil | undefined =>
  ({ [Activity_KuafuFight]: KuafuFightUtil, [Activity_KuafuBLCX]: BLCXUtil })[activityId];

const todayAt = (timeOfDay: string): number => (timeOfDay ? NetTimer.ins().getTotayZeroPointServerTime() + toCalcCurDayTimeStamp2(timeOfDay) : 0);

/** When the daily events are open. pending: the schedule */
export class PlayActivityUtil {
  /** One of `PlayActState_...`. */
  static getActivityState(activityId: number): number {
    return PlayActivityUtil.checkActivityOpen(activityId) ? PlayActState_Running : PlayActState_Closed;
  }
  /** It runs now. */
  static checkActivityOpen(activityId: number): boolean {
    return playActivities()[activityId]?.isOpen() ?? false;
  }
  /** The day since the server opened on which it runs whatever the weekday, 0 for none. */
  static getActivityOpenServerDay(_activityId: number): number {
    return 0;
  }
  static isPlayActivityFuncOpen(_activityId: number): boolean {
    return false;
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
  /** Leads the player there. */
  static enter(activityId: number): void {
    playActivities()[activityId]?.enter?.();
  }
}
