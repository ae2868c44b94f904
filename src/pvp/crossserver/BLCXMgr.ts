import { single } from '../../platform/single';

/** The BLCX event. pending: all but its tick */
export class BLCXMgr {
  static ins = single(() => new BLCXMgr());
  update_1s(_dt: number): void {}
  setCurLayer(_layer: number): void {}
}
