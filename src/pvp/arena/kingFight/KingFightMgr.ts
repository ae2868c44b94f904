import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';
import { FightFlag } from '../FightFlag';

type Ranking = Messages['KingFightRankRes'];
export type KingFightRank = Ranking['ranks'][number];

/** The state in which challenges and the worship of the king are offered. */
export const State_Open = 3;
/** The state in which a new week begins. */
export const State_New = 1;

const nothing = () => ({
  info: SN.PBMSG('KingFightInfoNty'),
  opponent: undefined as Messages['KingFightMatchRes'] | undefined,
  ranking: undefined as Ranking | undefined,
  lastWeek: undefined as Ranking | undefined,
  king: undefined as UserInfo | undefined,
  isWorship: false,
  lastWeekLv: 0,
  lastWeekGradeLv: 0,
  state: 0,
  fight: new FightFlag(),
});

/** The weekly ladder over all servers. A role stands in a segment (higher is better), in one of its grades (lower is better), with some stars. */
export class KingFightMgr {
  static ins = singleState(() => new KingFightMgr());
  private data = nothing();

  clear(): void {
    this.data = nothing();
  }
  /** Nothing here runs out by itself; the server tells every change. */
  update_1s(_dt: number): void {}

  initKingFightInfo(info: Messages['KingFightInfoNty']): void {
    this.data.info = { ...info };
  }
  getLv = (): number => this.data.info.segment;
  getGradeLv = (): number => this.data.info.segmentLv;
  getStar = (): number => this.data.info.star;
  getVictoryCount = (): number => this.data.info.winning;
  /** How many challenges are left. */
  getCurrentAvaiableCount = (): number => this.data.info.currentAvaiableCount;
  setCurrentAvaiableCount(count: number): void {
    this.data.info.currentAvaiableCount = count;
  }
  /** Challenges that were bought today. */
  getChallengeBuy = (): number => this.data.info.challengeBuy;
  setChallengeBuy(count: number): void {
    this.data.info.challengeBuy = count;
  }

  /** The opponent whom the last match found. */
  getOpponentInfo = (): Messages['KingFightMatchRes'] | undefined => this.data.opponent;
  initOpponentInfo(reply: Messages['KingFightMatchRes'] | undefined): void {
    this.data.opponent = reply;
  }
  /** The role fights, or searches for an opponent. */
  getIsBattleFlag = (): boolean => this.data.fight.isUp;
  setIsBattleFlag(isBattle: boolean): void {
    this.data.fight.set(isBattle);
  }

  initRankInfo(ranking: Ranking): void {
    this.data.ranking = ranking;
  }
  getRankData = (): KingFightRank[] => inOrder(this.data.ranking);
  /** The role's place, 0 for none. */
  getOwnerRank = (): number => this.data.ranking?.myRank ?? 0;
  initLastWeekRankInfo(ranking: Ranking): void {
    this.data.lastWeek = ranking;
  }
  getLastWeekRankData = (): KingFightRank[] => inOrder(this.data.lastWeek);

  /** The winner of last week's fights on all servers. */
  getKuafuKingInfo = (): UserInfo | undefined => this.data.king;
  initKuafuKingInfo(king: UserInfo | null | undefined): void {
    this.data.king = king ?? undefined;
  }
  getIsWorship = (): boolean => this.data.isWorship;
  setIsWorship(isWorship: boolean): void {
    this.data.isWorship = isWorship;
  }
  /** The segment in which the role ended last week. */
  getLastWeekLv = (): number => this.data.lastWeekLv;
  setLastWeekLv(segment: number): void {
    this.data.lastWeekLv = segment;
  }
  getLastWeekGradeLv = (): number => this.data.lastWeekGradeLv;
  setLastWeekGradeLv(grade: number): void {
    this.data.lastWeekGradeLv = grade;
  }

  getKingFightState = (): number => this.data.state;
  setKingFightState(state: number): void {
    this.data.state = state;
  }
}

const inOrder = (ranking: Ranking | undefined): KingFightRank[] => (ranking?.ranks ?? []).toSorted((a, b) => a.rank - b.rank);
