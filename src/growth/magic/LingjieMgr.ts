import { singleState } from '../../platform/single';

/** pending: all but the look */
export class LingjieMgr {
  static ins = singleState(() => new LingjieMgr());
  getHuanhuaId(): number {
    return 0;
  }
  clear(): void {}
}
