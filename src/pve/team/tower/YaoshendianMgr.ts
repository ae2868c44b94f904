import { singleState } from '../../../platform/single';

/** The demon shrine. pending: all */
export class YaoshendianMgr {
  static ins = singleState(() => new YaoshendianMgr());
  clear(): void {}
  /** A fight of others is looked at again. */
  isViewReport(): boolean {
    return false;
  }
}
