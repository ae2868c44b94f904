import { single } from '../../platform/single';

/** Watches how fast the client draws. pending */
export class FpsMgr {
  static ins = single(() => new FpsMgr());
  update(_dt: number): void {}
}
