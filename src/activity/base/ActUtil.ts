import { ActivityMgr } from './ActivityMgr';
import { act } from './act';
import { KaifuActivityMgr } from './KaifuActivityMgr';

/** Features that run with the server's opening, or else under an id of the general list. The first holds when both run, and when neither does. */
export class ActUtil {
  static getOpenActivityId = (kaifuId: number, otherId: number): number => act(kaifuId, otherId, kaifuId).id;
  static getPlanId = (kaifuId: number, otherId: number): number => act(kaifuId, otherId, kaifuId).plan();
  static getEndTime(activityId: number): number {
    const mgr = activityId >= 1000 && activityId < 3000 ? KaifuActivityMgr.ins() : ActivityMgr.ins();
    return mgr.getActivityEndTime(activityId);
  }
}
