import { single } from '../../../platform/single';

/** The king fight. pending: all but its tick */
export class KingFightMgr {
  static ins = single(() => new KingFightMgr());
  update_1s(_dt: number): void {}
}
