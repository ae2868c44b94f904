import { single } from '../platform/single';
import { BossMapMgr } from './BossMapMgr';

/** The jindi boss. pending: the server’s word on it */
export class JindiBossMgr extends BossMapMgr {
  static ins = single(() => new JindiBossMgr());
  /** The role that owns the boss now, 0 for nobody. */
  getOwnerRoleId = (): number => 0;
}
