import { singleState } from '../../platform/single';

/** The gifts for time spent online. pending: all but its tick */
export class FuliOnlineGiftMgr {
  static ins = singleState(() => new FuliOnlineGiftMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
  isGetAllGift(): boolean {
    return true;
  }
  /** Seconds of today. */
  getOnlineTime(): number {
    return 0;
  }
  hasRewardDraw(_giftId: number): boolean {
    return false;
  }
}
