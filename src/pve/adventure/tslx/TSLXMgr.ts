import { singleState } from '../../../platform/single';

/** The tower above the clouds. pending: all */
export class TSLXMgr {
  static ins = singleState(() => new TSLXMgr());
  clear(): void {}
  /** The highest stage that was won. */
  getLastMaxGuanqiaId(): number {
    return 0;
  }
}
