import { EventMgr } from '../../../common/event/EventMgr';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';
import { betOn, type CupBet, CupGames, type CupMatch, type CupRounds } from '../bracket/CupGames';

/** The phases in which bets are taken, and the first match of their round. */
const betPhases: Readonly<Record<number, readonly number[]>> = {
  30: [81, 82, 83, 84, 85, 86, 87, 88],
  50: [41, 42, 43, 44],
  70: [21, 22],
  90: [101],
};

/** The TTBZ event. pending: the qualifying rounds */
export class TTBZMgr extends EventMgr<Messages['TiantingEndNty']> {
  static ins = singlePerLogin(() => new TTBZMgr());
  readonly games = new CupGames();
  private bets: readonly CupBet[] = [];
  private phase = { state: 0, endTick: 0 };
  private finally = false;
  /** The match of the replay that is watched. */
  private resultIdx = 0;

  setIsFinally(isFinally: boolean): void {
    this.finally = isFinally;
  }
  isFinally = (): boolean => this.finally;
  setStateInfo(phase: Messages['TiantingStateNty']): void {
    this.phase = phase;
  }
  /** The phase, and the server time at which it ends. */
  getStateNum = (): number => this.phase.state;
  getStateTime = (): number => this.phase.endTick;
  getCloseTime = (): number => 0;
  /** Server time until which no new match may be sought. */
  getMatchTick = (): number => 0;
  getScore = (): number => 0;
  getRank = (): number => 0;
  /** The next match may be sought without the player. */
  getAutoChallengeFlag(): boolean {
    return this.getAutoChallenge();
  }

  /** The sixteen of new finals, in the order of their seats. */
  initMemInfos(members: readonly UserInfo[]): void {
    this.games.setSeats(members.map(({ id }) => id));
    this.games.setMembers(members);
    this.bets = [];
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

  /** The end of an event that the player missed, until the HUD has shown it. */
  getTTBZEndNty = (): Messages['TiantingEndNty'] | null => this.end;
  clearTTBZEndNty(): void {
    this.end = null;
  }
}
