import { single } from '../../../platform/single';

/** The fashion that a recharge lets the player choose. pending: the server’s word on it */
export class OptionalFashionMgr {
  static ins = single(() => new OptionalFashionMgr());
  /** Server seconds. */
  getActivityEndTime(): number {
    return 0;
  }
  /** Enough was recharged. */
  isRechFull(): boolean {
    return false;
  }
}
