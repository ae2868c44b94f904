import type { Messages } from '../ids/messages';
import { single } from '../platform/single';

/** The guild boss. pending: all but its tick */
export class GuildBossMgr {
  static ins = single(() => new GuildBossMgr());
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildBossEndNty(): Messages['GuildBossEndNty'] | null {
    return null;
  }
  clearGuildBossEndNty(): void {}
}
