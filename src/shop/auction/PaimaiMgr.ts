import { single } from '../../platform/single';

/** The auction. pending: all */
export class PaimaiMgr {
  static ins = single(() => new PaimaiMgr());
  /** Server seconds. */
  getEndTime(): number {
    return 0;
  }
  isOnOpenTime(): boolean {
    return false;
  }
}
