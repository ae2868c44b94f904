import { Activity_BgRainbowGift } from '../../../ids/activities';
import { planOf } from '../../base/ActivityTimes';
import { RainbowGiftMgr } from './RainbowGiftMgr';

export class RainbowGiftUtil {
  /** 0: it does not run. */
  static getActivityId = (): number => RainbowGiftMgr.ins().getActivityId();
  static checkOpen = (): boolean => RainbowGiftUtil.getActivityId() > 0;
  /** With the server's opening there is only the first. */
  static getPlanId = (): number => (RainbowGiftUtil.getActivityId() === Activity_BgRainbowGift ? planOf(Activity_BgRainbowGift) : 1);
}
