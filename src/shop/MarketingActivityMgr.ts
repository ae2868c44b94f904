import { single } from '../platform/single';

/** Rewards for sharing, following and binding. pending: all but its tick */
export class MarketingActivityMgr {
  static ins = single(() => new MarketingActivityMgr());
  update_1s(_dt: number): void {}
}
