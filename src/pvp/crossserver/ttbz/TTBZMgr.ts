import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { FuncCfg } from '../../../app/FuncCfg';
import { SN } from '../../../boot/SN';
import { EventMgr } from '../../../common/event/EventMgr';
import { Func_TTBZ } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';
import { FightFlag } from '../../arena/FightFlag';
import { betOn, type CupBet, CupGames, type CupMatch, type CupRounds } from '../bracket/CupGames';
import { stageMatches } from '../bracket/cupMatches';

export type TTBZLog = Messages['TiantingPersonalInfoNty']['logs'][number];
export type TTBZRank = Messages['TiantingViewRankNty']['ranks'][number];

/** The phases in which bets are taken, and on which matches. */
const betPhases: Readonly<Record<number, readonly number[] | undefined>> = {
  30: stageMatches[8],
  50: stageMatches[4],
  70: stageMatches[2],
  90: stageMatches[1],
};

/** The fight for the heavenly court: teams meet on its map in qualifying rounds, or the best sixteen in the finals. */
export class TTBZMgr extends EventMgr<Messages['TiantingEndNty']> {
  static ins = singlePerLogin(() => new TTBZMgr());
  readonly games = new CupGames();
  private bets: readonly CupBet[] = [];
  private info = SN.PBMSG('TiantingInfoNty');
  private own = SN.PBMSG('TiantingPersonalInfoNty');
  private phase = SN.PBMSG('TiantingStateNty');
  private ranking = SN.PBMSG('TiantingViewRankNty');
  private readonly fight = new FightFlag();
  /** The match of the replay that is watched. */
  private resultIdx = 0;

  setInfo(info: Messages['TiantingInfoNty']): void {
    this.info = info;
    if (!info.isFinally) this.bets = []; // those of the last finals
  }
  isOpen = (): boolean => this.info.isOpen;
  /** It is the day on which the event first opens; the week of that day has no finals. */
  isFirstDayOpen = (): boolean => KaifuActivityMgr.ins().getOpenServerDays() === FuncCfg.ins().getOpenDay(Func_TTBZ);
  isFinally = (): boolean => this.info.isFinally;
  getCloseTime = (): number => this.info.endTick;
  /** How often the role has taken part. */
  getEnterCnt = (): number => this.info.enterCnt;
  /** The champions of the last finals. */
  getChampionInfos = (): readonly UserInfo[] => this.info.king;
  setStateInfo(phase: Messages['TiantingStateNty']): void {
    this.phase = phase;
  }
  /** The phase, and the server time at which it ends. */
  getStateNum = (): number => this.phase.state;
  getStateTime = (): number => this.phase.endTick;

  initPersonalInfo(own: Messages['TiantingPersonalInfoNty']): void {
    this.own = own;
    this.setReviveCountdown(own.reviveTick);
  }
  /** Server time until which no new match may be sought. */
  getMatchTick = (): number => this.own.matchTick;
  getScore = (): number => this.own.score;
  getRank = (): number => this.own.rank;
  getBallteLogs = (): readonly TTBZLog[] => this.own.logs;
  /** The role fights, or has just been told of its opponent. */
  getIsBattleFlag = (): boolean => this.fight.isUp;
  setIsBattleFlag(isBattle: boolean): void {
    this.fight.set(isBattle);
    if (isBattle) this.resultIdx = 0; // a replay that was refused does not hide the result of a fight of one's own
  }
  /** The next match may be sought without the player. */
  getAutoChallengeFlag(): boolean {
    return this.getAutoChallenge();
  }
  setRankInfos(ranking: Messages['TiantingViewRankNty']): void {
    this.ranking = ranking;
  }
  getRanks = (): readonly TTBZRank[] => this.ranking.ranks;
  getMyRank = (): number => this.ranking.myRank;
  getMyScore = (): number => this.ranking.myScore;

  /** The sixteen of new finals, in the order of their seats. */
  initMemInfos(members: readonly UserInfo[]): void {
    this.games.setSeats(members.map(({ id }) => id));
    this.games.setMembers(members);
  }
  setResultInfos(rounds: CupRounds): void {
    this.games.setRounds(rounds);
  }
  /** The newest bet on each match holds, whether the server sends all or the last one. */
  setBatInfos(bets: readonly CupBet[]): void {
    this.bets = [...bets, ...this.bets.filter(({ resultIdx }) => !betOn(bets, resultIdx))];
  }
  getResultInfo = (resultIdx: number): CupMatch | null => this.games.match(resultIdx);
  getRoleIdByNodeIdx = (node: number): number => this.games.occupant(node);
  getMemInfoById = (roleId: number): UserInfo | null => this.games.member(roleId);
  getBatInfo = (resultIdx: number): CupBet | null => betOn(this.bets, resultIdx);
  isCanBet = (resultIdx: number): boolean => !!betPhases[this.getStateNum()]?.includes(resultIdx);
  setResultIdx(resultIdx: number): void {
    this.resultIdx = resultIdx;
  }
  /** The match that was watched, 0 when none was. */
  endWatching(): number {
    const { resultIdx } = this;
    this.resultIdx = 0;
    return resultIdx;
  }

  initTTBZEndNty(end: Messages['TiantingEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getTTBZEndNty = (): Messages['TiantingEndNty'] | null => this.end;
  clearTTBZEndNty(): void {
    this.end = null;
  }
}
