import type { Messages } from '../ids/messages';
import { single } from '../platform/single';
import { BossMapMgr } from '../pve/BossMapMgr';

/** The guild boss. pending: the server’s word on it */
export class GuildBossMgr extends BossMapMgr {
  static ins = single(() => new GuildBossMgr());
  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildBossEndNty(): Messages['GuildBossEndNty'] | null {
    return null;
  }
  clearGuildBossEndNty(): void {}
}
