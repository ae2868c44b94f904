/*
 * Connects the guild war's network messages to GuildWarMgr: pushes are stored there for the panels
 * to read, and requests carry the player's actions out. Apart from the rankings, which are kept by
 * map, a push replaces the earlier state of its kind.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { GuildWarMgr } from './GuildWarMgr';

export class GuildWarMsgHdlr extends MsgHdlr {
  /**
   * Only the draw takes a parameter, the id of the reward. The revive request also clears the
   * running countdown through its callback.
   */
  static override requests = {
    [Net.NetMsg_GUILDWAR_GuildWarScene2Info]: request('GuildWarScene2InfoReq'),
    [Net.NetMsg_GUILDWAR_ScoreRewardDraw]: request('GuildWarScoreRewardDrawReq', (p: { awardId: number }) => p),
    [Net.NetMsg_GUILDWAR_Revive]: request('GuildwarReviveReq', undefined, () => GuildWarMgr.ins().clearReviveCountdown()),
  };
  static override pushes = {
    [Net.NetMsg_GUILDWAR_onGuildWarScoreRewardNty]: push('GuildWarScoreRewardNty', (progress) => GuildWarMgr.ins().initScore(progress)),
    [Net.NetMsg_GUILDWAR_onGuildWarStatusInfoNty]: push('GuildWarStatusInfoNty', (status) => GuildWarMgr.ins().initStatus(status)),
    [Net.NetMsg_GUILDWAR_onGuildWarMonsterCdNty]: push('GuildWarMonsterCdNty', ({ reviveTicks }) => GuildWarMgr.ins().initMonsters(reviveTicks)),
    [Net.NetMsg_GUILDWAR_onGuildWarDragonHpNty]: push('GuildWarDragonHpNty', (boss) => GuildWarMgr.ins().initDragon(boss)),
    [Net.NetMsg_GUILDWAR_onGuildWarShenDingInfoNty]: push('GuildWarShenDingInfoNty', ({ holders }) => GuildWarMgr.ins().initHolders(holders)),
    [Net.NetMsg_GUILDWAR_onGuildWarEndNty]: push('GuildWarEndNty', (end) => GuildWarMgr.ins().initEnd(end)),
    [Net.NetMsg_GUILDWAR_onGuildWarRankNty]: push('GuildWarRankNty', (ranking) => GuildWarMgr.ins().initRanking(ranking)),
  };
  /**
   * This push is registered by name alone, without a NetMsg key; it sets the countdown and the
   * paid count together.
   */
  static override readonly namedPushes = [push('GuildWarReviveInfoNty', (revival) => GuildWarMgr.ins().initRevival(revival))];
}
