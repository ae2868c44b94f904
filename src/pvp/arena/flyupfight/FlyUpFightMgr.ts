import { singleState } from '../../../platform/single';

/** The fly-up fight. pending: all but its tick */
export class FlyUpFightMgr {
  static ins = singleState(() => new FlyUpFightMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
