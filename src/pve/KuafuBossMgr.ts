import { single } from '../platform/single';

/** The cross-server boss. pending: all but its tick */
export class KuafuBossMgr {
  static ins = single(() => new KuafuBossMgr());
  update_1s(_dt: number): void {}
}
