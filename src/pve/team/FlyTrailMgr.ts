import { single } from '../../platform/single';

/** The fly trail. pending: all */
export class FlyTrailMgr {
  static ins = single(() => new FlyTrailMgr());
  /** It opens soon. */
  isFlyTrailTipVisible(): boolean {
    return false;
  }
  /** Seconds. */
  getOpenRemainTime(): number {
    return 0;
  }
}
