import type { Feature } from '../../app/Feature';
import { GuildBossMsgHdlr } from './GuildBossMsgHdlr';

export const guildBoss = { handlers: [GuildBossMsgHdlr] } satisfies Feature;
