import type { Feature } from '../../app/Feature';
import { watchedFight } from '../../battle/fightRules';
import { FightType_GuildElite } from '../../ids/fightTypes';
import { GuildEliteMgr } from './GuildEliteMgr';

export const guildElite = {
  // pending: `inTeam` of `FightType_GuildElite`
  fights: { [FightType_GuildElite]: { barrage: watchedFight(FightType_GuildElite, GuildEliteMgr.ins) } },
} satisfies Feature;
