import type { Messages } from '../ids/messages';
import { single } from '../platform/single';

/** The cross-server boss. pending: all but its tick */
export class KuafuBossMgr {
  static ins = single(() => new KuafuBossMgr());
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKFBossEndNty(): Messages['KFBossEndNty'] | null {
    return null;
  }
  clearKFBossEndNty(): void {}
}
