import { single } from '../../../platform/single';

/** The bosses of festivals. pending: all */
export class FestivalBossMgr {
  static ins = single(() => new FestivalBossMgr());
  isBossLive(): boolean {
    return false;
  }
}
