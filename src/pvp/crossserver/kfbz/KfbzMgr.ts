import { single } from '../../../platform/single';

/** The overlord of all servers. pending: all */
export class KfbzMgr {
  static ins = single(() => new KfbzMgr());
  /** A fight of that type is watched as it happens. */
  isInViewBarrage(_fightType: number): boolean {
    return false;
  }
  /** Server time in seconds. */
  getBattleStartTime(): number {
    return 0;
  }
  /** A fight of that type ends with its result; a replay does not. */
  getShowResult(_fightType: number): boolean {
    return true;
  }
  isKfbzTipVisible(): boolean {
    return false;
  }
}
