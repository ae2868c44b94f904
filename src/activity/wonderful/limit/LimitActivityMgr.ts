import { singleState } from '../../../platform/single';

/** The activities of the limit hub. pending: the server's word on them */
export class LimitActivityMgr {
  static ins = singleState(() => new LimitActivityMgr());
  isActivityOpen(_activityId: number): boolean {
    return false;
  }
  clear(): void {}
}
