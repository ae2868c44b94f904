import type { Feature } from '../app/Feature';
import { watchedFight } from '../battle/fightRules';
import { FightType_GuildElite } from '../ids/fightTypes';
import { GuildBossMsgHdlr } from './GuildBossMsgHdlr';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildMsgHdlr } from './GuildMsgHdlr';

export const guild = {
  handlers: [GuildMsgHdlr, GuildBossMsgHdlr],
  fights: { [FightType_GuildElite]: { barrage: watchedFight(FightType_GuildElite, GuildEliteMgr.ins) } },
} satisfies Feature;
