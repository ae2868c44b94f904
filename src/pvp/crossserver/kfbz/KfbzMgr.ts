import { single } from '../../../platform/single';

/** The overlord of all servers. pending: all */
export class KfbzMgr {
  static ins = single(() => new KfbzMgr());
  isKfbzTipVisible(): boolean {
    return false;
  }
}
