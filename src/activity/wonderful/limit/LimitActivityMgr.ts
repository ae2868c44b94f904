import type { RewardList } from '../../../common/item/records';
import { singleState } from '../../../platform/single';
import { limitTimes } from '../../base/ActivityTimes';

/** The activities of the limit hub, which the server tells with all their rows. pending: these rows, what was recharged and taken */
export class LimitActivityMgr {
  static ins = singleState(() => new LimitActivityMgr());
  clear(): void {}
  isActivityOpen = (activityId: number): boolean => !!limitTimes().get(activityId);
  /** Server seconds. */
  getActivityEndTime = (activityId: number): number => limitTimes().get(activityId)?.endTime ?? 0;
  getLimitActivityIds = (): number[] => limitTimes().ids();

  getConfigIds(_activityId: number): number[] {
    return [];
  }
  getConfigReward(_activityId: number, _id: number): RewardList {
    return [];
  }
  /** Markup. */
  getConfigRewardDesc(_activityId: number, _id: number): string {
    return '';
  }
  /** In yuan. */
  getRechargeRmb(_activityId: number): number {
    return 0;
  }
  isGetRechargeReward(_activityId: number, _id: number): boolean {
    return false;
  }
  canGetRechargeReward(_activityId: number, _id: number): boolean {
    return false;
  }
}
