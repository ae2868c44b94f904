import { GlobalUtil } from '../../../common/GlobalUtil';
import type { UserInfo } from '../../../role/UserInfo';
import { type CupBet, CupGames, type CupMatch, type CupRounds, betOn } from './CupGames';
import { TXDYNoticeMgr } from '../txdy/TXDYNoticeMgr';
import { cupStates } from './cupStates';

/** The player's own view of a cup. */
export interface CupInfo {
  state: number;
  /** The number of the game within the stage. */
  secondState: number;
  /** Server time in seconds, 0 when it is not known. */
  nextStateTick: number;
  isEnroll: boolean;
  /** The games of the stage are being fought. */
  isInBattle: boolean;
  bets: readonly CupBet[];
  raises: readonly CupBet[];
}

/** A cup of sixteen on whose matches everybody bets, once and perhaps a second time. */
export abstract class CupMgr<Info extends CupInfo = CupInfo> {
  readonly games = new CupGames();
  /** The match that is watched, and whether it is fought just now. */
  private watching = { resultIdx: 0, live: false };

  constructor(
    protected info: Info,
    /** The fight type of the cup's matches. */
    private readonly fightType: number,
  ) {}
  init(info: Info): void {
    this.info = info;
  }
  initGames(rounds: CupRounds & { roleIds: readonly number[] }): void {
    this.games.setSeats(rounds.roleIds);
    this.games.setRounds(rounds);
  }
  initMemInfos(members: readonly UserInfo[]): void {
    this.games.setMembers(members);
  }

  getState = (): number => this.info.state;
  getSecondState = (): number => this.info.secondState;
  getNextStateTick = (): number => this.info.nextStateTick;
  hasEnroll = (): boolean => this.info.isEnroll;
  isInBattle = (): boolean => this.info.isInBattle;

  getEGResultInfo = (resultIdx: number): CupMatch | null => this.games.match(resultIdx);
  getRoleIdByNodeIdx = (node: number): number => this.games.occupant(node);
  getEGMemInfoById = (roleId: number): UserInfo | null => this.games.member(roleId);
  getBetInfo = (resultIdx: number): CupBet | null => betOn(this.info.bets, resultIdx);
  getAddBetInfo = (resultIdx: number): CupBet | null => betOn(this.info.raises, resultIdx);
  /** The bet on a match can be raised: in the last minutes, by a player who has bet already, on nearly equal rivals. */
  canAddBet(resultIdx: number): boolean {
    const rivals = this.games.rivals(resultIdx)?.map(({ fighting }) => fighting);
    if (!rivals || !cupStates[this.getState()]?.raise || !this.getBetInfo(resultIdx)?.betUserIndex) return false;
    return (Math.min(...rivals) * GlobalUtil.ins().getValue('kfbz_add_bet_fc_value')) / 100 >= Math.max(...rivals);
  }

  /** Notes the match that is watched, for the way back to its bet panel. */
  setResultIdx(resultIdx: number): void {
    this.watching.resultIdx = resultIdx;
  }
  setViewBarrage(live: boolean): void {
    this.watching.live = live;
  }
  isWatching = (): boolean => this.watching.resultIdx > 0;
  /** A fight of that type is watched as it happens. */
  isInViewBarrage(fightType: number): boolean {
    return this.watching.live && fightType === this.fightType;
  }
  /** Server time in seconds. */
  getBattleStartTime = (): number => this.getEGResultInfo(this.watching.resultIdx)?.startTick ?? 0;
  /** The match that was watched, 0 when none was. */
  endWatching(): number {
    const { resultIdx } = this.watching;
    this.watching = { resultIdx: 0, live: false };
    TXDYNoticeMgr.ins().clear(); // what was said about this match
    return resultIdx;
  }
}
