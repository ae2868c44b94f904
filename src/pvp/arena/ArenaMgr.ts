import { single } from '../../platform/single';

/** The arena. pending: all but its tick */
export class ArenaMgr {
  static ins = single(() => new ArenaMgr());
  update_1s(_dt: number): void {}
}
