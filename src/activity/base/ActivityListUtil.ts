import { KaifuActivityMgr } from '../kaifu/KaifuActivityMgr';
import { ActivityMgr } from './ActivityMgr';

/** Which manager knows an activity. pending: the lists */
export class ActivityListUtil {
  static checkActivityOpen(activityId: number): boolean {
    const kaifu = activityId > 1000 && activityId < 4000 && activityId % 1000 !== 0;
    return (kaifu ? KaifuActivityMgr : ActivityMgr).ins().isActivityOpen(activityId);
  }
}
