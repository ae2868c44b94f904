import type { Feature } from '../../app/Feature';
import type { LocalMsg_GUILDWAR_GotoMonster } from '../../ids/localMessages';
import { GuildWarMsgHdlr } from './GuildWarMsgHdlr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_GUILDWAR_GotoMonster]: { entity_id: number };
  }
}

export const guildWar = {
  // pending: `inTeam` of `FightType_GuildWar3Team`
  handlers: [GuildWarMsgHdlr],
} satisfies Feature;
