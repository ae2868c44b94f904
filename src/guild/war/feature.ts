import type { Feature } from '../../app/Feature';
import { GuildWarMsgHdlr } from './GuildWarMsgHdlr';

export const guildWar = { handlers: [GuildWarMsgHdlr] } satisfies Feature;
