import { Activity_BgRainbowGift } from '../../../ids/activities';
import { planOf } from '../../base/ActivityTimes';
import { RainbowGiftMgr } from './RainbowGiftMgr';

export class RainbowGiftUtil {
  /** The activity that runs, 0 for none. */
  static getActivityId = (): number => RainbowGiftMgr.ins().getActivityId();
  static checkOpen = (): boolean => RainbowGiftUtil.getActivityId() > 0;
  /** The plan; the activity of the server's opening only has the first. */
  static getPlanId = (): number => (RainbowGiftUtil.getActivityId() === Activity_BgRainbowGift ? planOf(Activity_BgRainbowGift) : 1);
}
