import type { Feature } from '../../app/Feature';
import { watchedFight } from '../../battle/fightRules';
import { FightType_GuildElite } from '../../ids/fightTypes';
import { Panel_GuildEliteRewardPreviewUI } from '../../ids/panels';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteRewardPreviewUI } from './GuildEliteRewardPreviewUI';

export const guildElite = {
  // pending: `inTeam` of `FightType_GuildElite`
  panels: { [Panel_GuildEliteRewardPreviewUI]: GuildEliteRewardPreviewUI },
  fights: { [FightType_GuildElite]: { barrage: watchedFight(FightType_GuildElite, GuildEliteMgr.ins) } },
} satisfies Feature;
