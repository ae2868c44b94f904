import { SN } from '../../boot/SN';
import { TakenList } from '../../common/claim/TakenList';
import { EventMgr } from '../../common/event/EventMgr';
import { ScoreLadder } from '../../common/event/ScoreLadder';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';
import { GuildWarCfg } from './GuildWarCfg';

/** A guild's place in a war; `hurt` is its score on the first map, its damage on the second. */
export type GuildWarRank = Messages['GuildWarRank'];
type Holder = Messages['GuildWarHolder'];
type Ranking = Messages['GuildWarRankNty'];

/** The guild war, as the server last told it. Its maps are entered one after the other. */
export class GuildWarMgr extends EventMgr<Messages['GuildWarEndNty']> {
  static ins = singlePerLogin(() => new GuildWarMgr());
  private status = SN.PBMSG('GuildWarStatusInfoNty');
  private reviveTicks: readonly number[] = [];
  private reviveCount = 0;
  private holders: readonly Holder[] = [];
  /** The ranking of each map. */
  private readonly rankings = new Map<number, Ranking>();
  readonly ladder = new ScoreLadder(GuildWarCfg.ins());
  private readonly drawn = new TakenList();

  initStatus(status: Messages['GuildWarStatusInfoNty']): void {
    this.status = status;
  }
  isOpen = (): boolean => this.status.isOpen;
  /** The stage of the war, 1 to 7; the bar of stages tells what they are. */
  getGuildWarStatus = (): number => this.status.status;
  /** Server time at which the boss of the second map comes. */
  getAppearTime = (): number => this.status.appearTime;
  /** Server time at which the third map opens. */
  getScene3StartTime = (): number => this.status.scene3StartTime;
  /** The second map is free for so many; then it takes a score. */
  getEnterScene2Member = (): number => this.status.enterScene2Member;
  getEnterScene2Cnt = (): number => this.status.enterScene2Cnt;
  getEnterScene2Score = (): number => this.status.enterScene2Score;

  initRevival({ reviveCountdown, reviveCount }: Messages['GuildWarReviveInfoNty']): void {
    this.setReviveCountdown(reviveCountdown);
    this.reviveCount = reviveCount;
  }
  /** Revivals that were paid. */
  getReviveCount = (): number => this.reviveCount;

  /** The rewards can be drawn in any order; the overlays offer the one after the highest. */
  initScore({ score, awardIds }: Messages['GuildWarScoreRewardNty']): void {
    this.drawn.init(awardIds);
    this.ladder.set({ score, curAwardedId: Math.max(0, ...awardIds) });
  }
  getScore = (): number => this.ladder.score;
  isScoreRewardDraw = (id: number): boolean => this.drawn.has(id);
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;

  initMonsters(reviveTicks: readonly number[]): void {
    this.reviveTicks = reviveTicks;
  }
  /** A monster of the first map is alive; they count from 0, and the time is the server's. */
  isMonsterLive = (index: number): boolean => this.reviveTicks[index] === 0;
  getReviveTick = (index: number): number => this.reviveTicks[index] ?? 0;

  initRanking(ranking: Ranking): void {
    this.rankings.set(ranking.map, ranking);
  }
  /** The guild that holds a place, from 1. */
  getGuildRankInfo1 = (place: number): GuildWarRank | undefined => this.rankOn(1, place);
  getGuildRankInfo2 = (place: number): GuildWarRank | undefined => this.rankOn(2, place);
  getMyGuildRankInfo1 = (): GuildWarRank | undefined => this.rankings.get(1)?.own ?? undefined;
  getMyGuildRankInfo2 = (): GuildWarRank | undefined => this.rankings.get(2)?.own ?? undefined;
  private rankOn(map: number, place: number): GuildWarRank | undefined {
    return this.rankings.get(map)?.ranks.find(({ rank }) => rank === place);
  }

  initDragon(boss: Messages['GuildWarDragonHpNty']): void {
    this.boss = boss;
  }
  getDragonBossHp = (): number => this.boss?.hp ?? 0;
  getDragonBossMaxHp = (): number => this.boss?.maxHp ?? 0;

  initHolders(holders: readonly Holder[]): void {
    this.holders = holders;
  }
  /** The roles that hold the summit now. */
  getShendingUserInfos = (): readonly Holder[] => this.holders;

  initEnd(end: Messages['GuildWarEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getGuildWarEndNty = (): Messages['GuildWarEndNty'] | null => this.end;
  clearGuildWarEndNty(): void {
    this.end = null;
  }
}
