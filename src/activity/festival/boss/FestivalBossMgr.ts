import { singleState } from '../../../platform/single';

/** The bosses of festivals. pending: all */
export class FestivalBossMgr {
  static ins = singleState(() => new FestivalBossMgr());
  clear(): void {}
  isBossLive(): boolean {
    return false;
  }
}
