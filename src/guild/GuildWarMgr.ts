import type { Messages } from '../ids/messages';
import { single } from '../platform/single';

/** The guild war. pending: all but its tick */
export class GuildWarMgr {
  static ins = single(() => new GuildWarMgr());
  update_1s(_dt: number): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildWarEndNty(): Messages['GuildWarEndNty'] | null {
    return null;
  }
  clearGuildWarEndNty(): void {}
}
