import { single } from '../../../platform/single';

/** The tower above the clouds. pending: all */
export class TSLXMgr {
  static ins = single(() => new TSLXMgr());
  /** The highest stage that was won. */
  getLastMaxGuanqiaId(): number {
    return 0;
  }
}
