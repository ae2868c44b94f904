import type { Feature } from '../../app/Feature';
import { GuildBarbecueMsgHdlr } from './GuildBarbecueMsgHdlr';

export const guildBarbecue = { handlers: [GuildBarbecueMsgHdlr] } satisfies Feature;
