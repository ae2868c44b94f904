import { single } from '../platform/single';
import { BossMapMgr } from './BossMapMgr';

/** The lingjie boss. pending: the server’s word on it */
export class LingjieBossMgr extends BossMapMgr {
  static ins = single(() => new LingjieBossMgr());
  isOpen(): boolean {
    return false;
  }
}
