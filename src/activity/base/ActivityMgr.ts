import { singleState } from '../../platform/single';

/** Which activities of the general list run, by the server's word. pending: their times, plans and data */
export class ActivityMgr {
  static ins = singleState(() => new ActivityMgr());
  /** 1 on its first day. */
  getActivityOpenDay(_activityId: number): number {
    return 1;
  }
  /** Server seconds. */
  getActivityStartTime(_activityId: number): number {
    return 0;
  }
  getActivityEndTime(_activityId: number): number {
    return 0;
  }
  isActivityOpen(_activityId: number): boolean {
    return false;
  }
  /** What the role has taken of it. */
  getActivityIdList(_activityId: number): number[] {
    return [];
  }
  getActivityPlanId(_activityId: number): number {
    return 0;
  }
  /** Advancement of this growth line strikes twice more often now. */
  isUpCritOpen(_auxType: number): boolean {
    return false;
  }
  update_1min(_dt: number): void {}
  clear(): void {}
}
