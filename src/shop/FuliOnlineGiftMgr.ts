import { single } from '../platform/single';

/** The gifts for time spent online. pending: all but its tick */
export class FuliOnlineGiftMgr {
  static ins = single(() => new FuliOnlineGiftMgr());
  update_1s(_dt: number): void {}
}
