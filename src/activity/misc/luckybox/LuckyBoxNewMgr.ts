import { singleState } from '../../../platform/single';

/** The lucky box: it is announced for some days before it opens. pending: its days and draws */
export class LuckyBoxNewMgr {
  static ins = singleState(() => new LuckyBoxNewMgr());
  isRealOpen(): boolean {
    return false;
  }
  /** Server seconds. */
  getNoticeEndTime(): number {
    return 0;
  }
  clear(): void {}
}
