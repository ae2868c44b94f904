/*
 * Holds the activity rules that the panels share: when the guild's level can rise, and how each
 * daily reward gets its state, its display and its claim request. Both read the managers at the
 * time of the call, so nothing here goes stale.
 */
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { NetMsg_DUNGEON_GuildActiveAward } from '../../ids/netMessages';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';

/** The guild's activity reaches its next level. */
export function canUpActive(): boolean {
  const guild = Guild2Mgr.ins();
  const cfg = GuildCfg.ins();
  // A level without an exp need can't rise, whatever the exp; reaching the need exactly is enough.
  const need = cfg.getUpActiveExp(guild.getActiveLv());
  return guild.getActiveLv() < cfg.getMaxActiveLv() && need !== undefined && guild.getActiveExp() >= need;
}

/** Rewards for the role's own activity of the day. */
export const dailyAwards: GoalLine = {
  ids: () => GuildCfg.ins().getGuildActiveAwardIds(),
  state: (id) => goal(Guild2Mgr.ins().getDailyExp(), GuildCfg.ins().getGuildActiveAwardActivity(id), Guild2Mgr.ins().isInDailyAward(id)),
  reward: (id) => GuildCfg.ins().getActiveAwardDisplayReward(id),
  claim: (id) => claimBy(NetMsg_DUNGEON_GuildActiveAward, { awardId: id }),
  weights: { taken: 10000 },
};
