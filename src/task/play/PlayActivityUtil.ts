import { PlayActState_Closed } from '../../ids/playActStates';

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
  /** Leads the player there. */
  static enter(_activityId: number): void {}
}
