import { singleState } from '../../../platform/single';

/** The fly trail. pending: all */
export class FlyTrailMgr {
  static ins = singleState(() => new FlyTrailMgr());
  clear(): void {}
  /** One of its two activities runs. */
  getIsOpen(): boolean {
    return false;
  }
  getIsOpenByActivityId(_activityId: number): boolean {
    return false;
  }
  /** Server time in seconds, 0 when unknown. */
  getEndTimeByActivityId(_activityId: number): number {
    return 0;
  }
  /** It opens soon. */
  isFlyTrailTipVisible(): boolean {
    return false;
  }
  /** Seconds. */
  getOpenRemainTime(): number {
    return 0;
  }
}
