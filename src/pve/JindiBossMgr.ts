import { single } from '../platform/single';
import { BossMapMgr } from './BossMapMgr';

/** The jindi boss. pending: the server’s word on it */
export class JindiBossMgr extends BossMapMgr {
  static ins = single(() => new JindiBossMgr());
}
