import { singleState } from '../platform/single';

/** The role's guild. pending: all but its name and id */
export class GuildMgr {
  static ins = singleState(() => new GuildMgr());
  private guildId = 0;
  private guildName = '';
  getGuildId(): number {
    return this.guildId;
  }
  /** Empty without a guild. */
  getGuildName(): string {
    return this.guildName;
  }
  hasGuild(): boolean {
    return this.guildId !== 0;
  }
  /** 0 without a guild. pending: the server's word */
  getGuildLv(): number {
    return 0;
  }
  /** The HUD offers to call the members. */
  getIsShowCallBtn(): boolean {
    return true;
  }
  isInDoubleCallTime(): boolean {
    return false;
  }
  clear(): void {
    this.guildId = 0;
    this.guildName = '';
  }
}
