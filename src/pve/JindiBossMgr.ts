import { single } from '../platform/single';

/** The jindi boss. pending: all but its tick */
export class JindiBossMgr {
  static ins = single(() => new JindiBossMgr());
  update_1s(_dt: number): void {}
}
