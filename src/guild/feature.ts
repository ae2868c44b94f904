import type { Feature } from '../app/Feature';
import { GuildMgr } from './GuildMgr';
import { GuildMsgHdlr } from './GuildMsgHdlr';

export const guild = {
  // pending: `shops`: the `progress` of `Shop_Guild` and `Shop_GuildWelfare`, the guild's level
  // pending: `rewards` of kind 3, the incense
  handlers: [GuildMsgHdlr],
  selfInfo: () => ({ guildName: GuildMgr.ins().getGuildName() }),
} satisfies Feature;
