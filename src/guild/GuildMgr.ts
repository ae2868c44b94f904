import { singleState } from '../platform/single';

/** The role's guild. pending: all but its name */
export class GuildMgr {
  static ins = singleState(() => new GuildMgr());
  private guildName = '';
  /** Empty without a guild. */
  getGuildName(): string {
    return this.guildName;
  }
  clear(): void {
    this.guildName = '';
  }
}
