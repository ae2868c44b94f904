import { singleState } from '../../../platform/single';

/** The fashion that a recharge lets the player choose. pending: the server’s word on it */
export class OptionalFashionMgr {
  static ins = singleState(() => new OptionalFashionMgr());
  clear(): void {}
  /** Server seconds. */
  getActivityEndTime(): number {
    return 0;
  }
  /** Enough was recharged. */
  isRechFull(): boolean {
    return false;
  }
}
