/*
 * Keeps what the server last sent about the fly-up fight in one state object, next to the
 * challenge count that the base pool looks after. The message handlers write through the init
 * methods and setIsOpen, and the panels read through the getters. Values are stored as they come,
 * without sorting or checking.
 */
import { MsgHdlr } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { ChallengePool } from '../../../common/ChallengePool';
import { DotEvent_FlyHegemonyUserInfo } from '../../../ids/dotEvents';
import { LocalMsg_FLYUPFIGHT_refreshAvaiableCnt } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Opponent = Messages['FlyHegemonyOpponentInfo'];

/**
 * A function and not a constant: the setters write into the state in place, so each reset needs a
 * fresh object.
 */
const nothing = () => ({
  info: { rank: 0, score: 0, refreshTick: 0, opponentInfo: [] as readonly Opponent[] },
  isOpen: false,
  ranks: [] as readonly Messages['FlyHegemonyRankInfo'][],
  records: [] as readonly Messages['FlyHegemonyLogInfo'][],
});

/** The fly-up fight: the own score and place, the challenges that are left, and who can be challenged. */
export class FlyUpFightMgr extends ChallengePool {
  static ins = singleState(() => new FlyUpFightMgr());
  private state = nothing();

  /**
   * The state field is set only after super() returns, so nothing the base constructor runs may
   * read it.
   */
  constructor() {
    super({
      max: 'flyupfight_max_count',
      minutes: 'flyupfight_cnt_refresh_interval',
      regained: () => {
        SN.DLM(LocalMsg_FLYUPFIGHT_refreshAvaiableCnt);
        MsgHdlr.raiseDots([[DotEvent_FlyHegemonyUserInfo]]); // the badge asks whether one is left
      },
    });
  }
  override clear(): void {
    super.clear();
    this.state = nothing();
  }
  /**
   * Replaces score, place and opponents together; null falls back to zeros and an empty list. The
   * open flag, ranking and records stay as they are, since they come with other messages.
   */
  initUserInfo(info: Messages['FlyHegemonyUserInfo'] | null): void {
    this.state.info = info ?? nothing().info;
    this.setChallengeInfo(info?.challengeInfo ?? undefined);
  }

  /** The player's place; 0 for none. */
  getRank = (): number => this.state.info.rank;
  getScore = (): number => this.state.info.score;
  /** Server second of the last renewal of the opponents, 0 for none. */
  getRefreshTick = (): number => this.state.info.refreshTick;
  getOpponentInfos = (): readonly Opponent[] => this.state.info.opponentInfo;
  /**
   * Gives undefined past the end of the list, which callers have to check.
   */
  getOpponentInfoByIndex = (index: number): Opponent | undefined => this.state.info.opponentInfo[index];

  getIsOpen = (): boolean => this.state.isOpen;
  setIsOpen = (isOpen: boolean): void => void (this.state.isOpen = isOpen);
  getRankInfo = (): readonly Messages['FlyHegemonyRankInfo'][] => this.state.ranks;
  initRankInfo = (ranks: readonly Messages['FlyHegemonyRankInfo'][]): void => void (this.state.ranks = ranks);
  getRecordInfo = (): readonly Messages['FlyHegemonyLogInfo'][] => this.state.records;
  initRecordInfo = (records: readonly Messages['FlyHegemonyLogInfo'][]): void => void (this.state.records = records);
}
