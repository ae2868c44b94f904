import { singleState } from '../../platform/single';

/** pending: all but the level */
export class FlyMgr {
  static ins = singleState(() => new FlyMgr());
  /** 0 before the first ascension. */
  getLv(): number {
    return 0;
  }
  clear(): void {}
}
