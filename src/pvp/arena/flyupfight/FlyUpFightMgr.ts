import { single } from '../../../platform/single';

/** The fly-up fight. pending: all but its tick */
export class FlyUpFightMgr {
  static ins = single(() => new FlyUpFightMgr());
  update_1s(_dt: number): void {}
}
