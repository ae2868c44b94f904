import type { Feature } from '../app/Feature';
import { GuildMsgHdlr } from './GuildMsgHdlr';

export const guild = { handlers: [GuildMsgHdlr] } satisfies Feature;
