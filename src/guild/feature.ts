import type { Feature } from '../app/Feature';
import { GuildBossMsgHdlr } from './GuildBossMsgHdlr';
import { GuildMsgHdlr } from './GuildMsgHdlr';

export const guild = { handlers: [GuildMsgHdlr, GuildBossMsgHdlr] } satisfies Feature;
