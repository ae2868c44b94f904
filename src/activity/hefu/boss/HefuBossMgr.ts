import { single } from '../../../platform/single';

/** The boss of merged servers. pending: all */
export class HefuBossMgr {
  static ins = single(() => new HefuBossMgr());
  isBossLive(): boolean {
    return false;
  }
}
