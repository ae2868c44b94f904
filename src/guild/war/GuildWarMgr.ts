import { EventMgr } from '../../common/event/EventMgr';
import { ScoreLadder } from '../../common/event/ScoreLadder';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';
import { GuildWarCfg } from './GuildWarCfg';

/** A guild's place in a war. */
export interface GuildWarRank {
  rank: number;
  guildId: number;
  guildName: string;
  /** Members that entered the map. */
  enterMemCnt: number;
  /** Its score on the first map, its damage on the second. */
  hurt: number;
}

/** The guild war. pending: the server's word on it */
export class GuildWarMgr extends EventMgr<Messages['GuildWarEndNty']> {
  static ins = singlePerLogin(() => new GuildWarMgr());
  readonly ladder = new ScoreLadder(GuildWarCfg.ins());
  /** Paid ones. */
  getReviveCount = (): number => 0;

  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;

  /** The second map is free for so many; then it takes a score. */
  getEnterScene2Member = (): number => 0;
  getEnterScene2Cnt = (): number => 0;
  getEnterScene2Score = (): number => 0;

  /** Of the first map, from 0; the time is the server's. */
  isMonsterLive = (_index: number): boolean => true;
  getReviveTick = (_index: number): number => 0;

  /** By the place, from 1. */
  getGuildRankInfo1 = (_place: number): GuildWarRank | undefined => undefined;
  getGuildRankInfo2 = (_place: number): GuildWarRank | undefined => undefined;
  getMyGuildRankInfo1 = (): GuildWarRank | undefined => undefined;
  getMyGuildRankInfo2 = (): GuildWarRank | undefined => undefined;

  /** Server time at which the boss of the second map comes. */
  getAppearTime = (): number => 0;
  /** Server time at which the third map opens. */
  getScene3StartTime = (): number => 0;
  getDragonBossHp = (): number => 0;
  getDragonBossMaxHp = (): number => 0;

  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildWarEndNty = (): Messages['GuildWarEndNty'] | null => this.end;
  clearGuildWarEndNty(): void {
    this.end = null;
  }
}
