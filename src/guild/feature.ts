import type { Feature } from '../app/Feature';
import { watchedFight } from '../battle/fightRules';
import { FightType_GuildElite } from '../ids/fightTypes';
import { GuildBarbecueMsgHdlr } from './barbecue/GuildBarbecueMsgHdlr';
import { GuildBossMsgHdlr } from './boss/GuildBossMsgHdlr';
import { GuildEliteMgr } from './elite/GuildEliteMgr';
import { GuildMsgHdlr } from './GuildMsgHdlr';
import { GuildWarMsgHdlr } from './war/GuildWarMsgHdlr';

export const guild = {
  handlers: [GuildMsgHdlr, GuildBarbecueMsgHdlr, GuildBossMsgHdlr, GuildWarMsgHdlr],
  fights: { [FightType_GuildElite]: { barrage: watchedFight(FightType_GuildElite, GuildEliteMgr.ins) } },
} satisfies Feature;
