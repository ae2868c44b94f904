import { single } from '../../platform/single';

/** Recharges and what they gave. pending: all but its tick */
export class RechargeMgr {
  static ins = single(() => new RechargeMgr());
  update_1s(_dt: number): void {}
}
