import { singleState } from '../../platform/single';

/** Rewards for sharing, following and binding. pending: all but its tick */
export class MarketingActivityMgr {
  static ins = singleState(() => new MarketingActivityMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
  isDrawFollowGift(): boolean {
    return true;
  }
  isDrawCollectionGift(): boolean {
    return true;
  }
  isDrawBangPhoneGift(): boolean {
    return true;
  }
  isDrawWeiduanGift(): boolean {
    return true;
  }
  /** The gift of a code. */
  isDrawActivationGift(): boolean {
    return false;
  }
  hasDrawAllInviteReward(): boolean {
    return true;
  }
  isDrawFirstShareGift(): boolean {
    return true;
  }
}
