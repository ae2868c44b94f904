import { singleState } from '../../platform/single';

/** The auction. pending: all */
export class PaimaiMgr {
  static ins = singleState(() => new PaimaiMgr());
  clear(): void {}
  /** Server seconds. */
  getEndTime(): number {
    return 0;
  }
  isOnOpenTime(): boolean {
    return false;
  }
}
