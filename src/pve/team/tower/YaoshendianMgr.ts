import { single } from '../../../platform/single';

/** The demon shrine. pending: all */
export class YaoshendianMgr {
  static ins = single(() => new YaoshendianMgr());
  /** A fight of others is looked at again. */
  isViewReport(): boolean {
    return false;
  }
}
