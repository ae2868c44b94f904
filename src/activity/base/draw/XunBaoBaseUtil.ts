/*
 * Tells by a fixed list of ids whether an activity is a treasure hunt.
 */
import * as Activity from '../../../ids/activities';

/**
 * An id that is added here also moves its pushes to `XunBaoBaseMgr`; `routeOf` sends unlisted ones
 * elsewhere.
 */
const hunts: readonly number[] = [
  Activity.Activity_WonderfulMagicRingTreasure,
  Activity.Activity_KaifuMagicRingTreasure,
  Activity.Activity_WonderfulMagicDeviceTreasure,
  Activity.Activity_KaifuMagicDeviceTreasure,
  Activity.Activity_KaifuShengqiTreasure,
  Activity.Activity_KaifuFengmoTreasure,
  Activity.Activity_Kaifu1192,
  Activity.Activity_KaifuTianshuTreasure,
];

export class XunBaoBaseUtil {
  /** A treasure hunt, whose free draws `XunBaoBaseMgr` keeps. */
  static isUseXunBaoBaseMgr = (activityId: number): boolean => hunts.includes(activityId);
}
