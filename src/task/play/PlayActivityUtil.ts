import { Activity_KuafuBLCX, Activity_KuafuFight } from '../../ids/activities';
import { PlayActState_Closed } from '../../ids/playActStates';
import { KuafuFightUtil } from '../../pvp/arena/KuafuFightUtil';
import { BLCXUtil } from '../../pvp/crossserver/BLCXUtil';

/** Events whose small map shows everybody's camp. */
const markers = (activityId: number): typeof KuafuFightUtil | typeof BLCXUtil | undefined =>
  ({ [Activity_KuafuFight]: KuafuFightUtil, [Activity_KuafuBLCX]: BLCXUtil })[activityId];

/** When the daily events are open. pending: the schedule */
export class PlayActivityUtil {
  /** One of `PlayActState_...`. */
  static getActivityState(_activityId: number): number {
    return PlayActState_Closed;
  }
  /** The day since the server opened on which it runs whatever the weekday, 0 for none. */
  static getActivityOpenServerDay(_activityId: number): number {
    return 0;
  }
  static isPlayActivityFuncOpen(_activityId: number): boolean {
    return false;
  }
  /** Server seconds. */
  static getTodayCloseTime(_activityId: number): number {
    return 0;
  }
  /** How others and the role itself are marked on an event's small map, by their camp. */
  static getMiniMapPlayerImgStr(activityId: number, camp: number): string {
    return markers(activityId)?.getMiniMapPlayerImgStr(camp) ?? '';
  }
  static getMiniMapSelfPlayerImgStr(activityId: number, camp: number): string {
    return markers(activityId)?.getMiniMapSelfPlayerImgStr(camp) ?? '';
  }
  /** Leads the player there. */
  static enter(_activityId: number): void {}
}
