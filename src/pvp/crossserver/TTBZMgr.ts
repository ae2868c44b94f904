import { single } from '../../platform/single';

/** The TTBZ event. pending: all but its tick */
export class TTBZMgr {
  static ins = single(() => new TTBZMgr());
  update_1s(_dt: number): void {}
}
