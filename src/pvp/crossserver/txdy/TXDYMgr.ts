import { single } from '../../../platform/single';

/** The tournament of the first under heaven. pending: all */
export class TXDYMgr {
  static ins = single(() => new TXDYMgr());
  /** It opens soon. */
  isTXDYTipVisible(): boolean {
    return false;
  }
  /** Seconds. */
  getOpenRemainTime(): number {
    return 0;
  }
}
