import type { Feature } from '../app/Feature';
import type { LocalMsg_GUILD_SwitchTab } from '../ids/localMessages';
import * as Panel from '../ids/panels';
import { Shop_Guild, Shop_GuildWelfare } from '../ids/shops';
import { GuildMgr } from './GuildMgr';
import { GuildMsgHdlr } from './GuildMsgHdlr';
import { GuildProgressMsgHdlr } from './GuildProgressMsgHdlr';
import { GuildUI } from './GuildUI';

declare module '../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_GUILD_SwitchTab]: { tabType: number };
  }
}
const ofItsLevel = { progress: () => GuildMgr.ins().getGuildLv() };

export const guild = {
  panels: { [Panel.Panel_GuildUI]: GuildUI },
  handlers: [GuildMsgHdlr, GuildProgressMsgHdlr],
  // pending: `rewards` of kind 3, the incense
  shops: { [Shop_Guild]: ofItsLevel, [Shop_GuildWelfare]: ofItsLevel },
  selfInfo: () => ({ guildName: GuildMgr.ins().getGuildName() }),
} satisfies Feature;
