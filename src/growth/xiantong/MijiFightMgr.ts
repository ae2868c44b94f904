import { single } from '../../platform/single';

/** The plunder fight for books. pending: all but its tick */
export class MijiFightMgr {
  static ins = single(() => new MijiFightMgr());
  update_1s(_dt: number): void {}
}
