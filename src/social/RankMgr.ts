import { single } from '../platform/single';

/** The rank lists. pending: all but its tick */
export class RankMgr {
  static ins = single(() => new RankMgr());
  update_1min(_dt: number): void {}
}
