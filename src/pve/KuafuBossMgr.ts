import type { Messages } from '../ids/messages';
import { single } from '../platform/single';
import { BossMapMgr } from './BossMapMgr';

/** The cross-server boss. pending: the server’s word on it */
export class KuafuBossMgr extends BossMapMgr {
  static ins = single(() => new KuafuBossMgr());
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKFBossEndNty(): Messages['KFBossEndNty'] | null {
    return null;
  }
  clearKFBossEndNty(): void {}
}
