import { singleState } from '../../../platform/single';

/** The boss of merged servers. pending: all */
export class HefuBossMgr {
  static ins = singleState(() => new HefuBossMgr());
  clear(): void {}
  isBossLive(): boolean {
    return false;
  }
}
