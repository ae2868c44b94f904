import { singleState } from '../../../platform/single';

/** pending: all but the look and which are active */
export class LingjieMgr {
  static ins = singleState(() => new LingjieMgr());
  getHuanhuaId(): number {
    return 0;
  }
  isLingjieActive(_id: number): boolean {
    return false;
  }
  canLingjieActive(_id: number): boolean {
    return false;
  }
  clear(): void {}
}
