import { single } from '../../platform/single';

/** The wild bosses. pending: all but its tick */
export class WildBossMgr {
  static ins = single(() => new WildBossMgr());
  update_1s(_dt: number): void {}
}
