/*
 * Describes the score rewards of the guild war as a GoalLine, whose functions read GuildWarCfg and
 * GuildWarMgr at each call, so score and drawn state are never copied here; a claim just sends the
 * reward's id.
 */
import { SN } from '../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { NetMsg_GUILDWAR_ScoreRewardDraw } from '../../ids/netMessages';
import { GuildWarCfg } from './GuildWarCfg';
import { GuildWarMgr } from './GuildWarMgr';

/** Rewards for the role's score in the war. */
export const scoreLine: GoalLine = {
  ids: () => GuildWarCfg.ins().getScoreRewardIds(),
  state: (id) => goal(GuildWarMgr.ins().getScore(), GuildWarCfg.ins().getScoreNeeded(id), GuildWarMgr.ins().isScoreRewardDraw(id)),
  reward: (id) => GuildWarCfg.ins().getScoreReward(id),
  text: (id) => `（${SN.GS('guild_war_score_to_draw').replace('NUM', String(GuildWarCfg.ins().getScore(id)))}）`,
  claim: (awardId) => claimBy(NetMsg_GUILDWAR_ScoreRewardDraw, { awardId }),
  weights: { taken: 10000 },
};
