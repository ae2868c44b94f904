import { singleState } from '../../platform/single';

/** The gift for one gold. pending: all but whether it is there */
export class OneGoldGiftMgr {
  static ins = singleState(() => new OneGoldGiftMgr());
  isOpen(): boolean {
    return false;
  }
  clear(): void {}
}
