import { Activity_BgSevenStarGift, Activity_KaifuSevenStarGift } from '../../../ids/activities';
import { ActivityMgr } from '../../base/ActivityMgr';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

/** The gifts of the seven stars run after the server's opening or at any later time; the opening goes first. */
export class SevenStarGiftUtil {
  /** The activity that runs, 0 for none. */
  static getActivityId(): number {
    if (KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuSevenStarGift)) return Activity_KaifuSevenStarGift;
    return ActivityMgr.ins().isActivityOpen(Activity_BgSevenStarGift) ? Activity_BgSevenStarGift : 0;
  }
  static checkSevenStarGiftOpen = (): boolean => SevenStarGiftUtil.getActivityId() > 0;
  /** The plan; 1 while neither activity runs. */
  static getPlanId(): number {
    const activityId = SevenStarGiftUtil.getActivityId();
    if (activityId === Activity_KaifuSevenStarGift) return KaifuActivityMgr.ins().getKaifuActivityPlanId(activityId);
    return activityId ? ActivityMgr.ins().getActivityPlanId(activityId) : 1;
  }
}
