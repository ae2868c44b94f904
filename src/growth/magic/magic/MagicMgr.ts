import { singleState } from '../../../platform/single';

/** pending: all but the look */
export class MagicMgr {
  static ins = singleState(() => new MagicMgr());
  getMagicSkinId(): number {
    return 0;
  }
  clear(): void {}
}
