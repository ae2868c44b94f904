import type { Feature } from '../app/Feature';
import { GuildMsgHdlr } from './GuildMsgHdlr';

export const guild = {
  // pending: `rewards` of kind 3, the incense
  handlers: [GuildMsgHdlr],
} satisfies Feature;
