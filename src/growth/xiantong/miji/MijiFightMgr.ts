import type { GainTipsNty } from '../../../battle/battleRecord';
import { MsgHdlr } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { ChallengePool } from '../../../common/ChallengePool';
import { DotEvent_ChestFightInfo } from '../../../ids/dotEvents';
import { LocalMsg_MIJIFIGHT_CntRecover } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

export type ChestFightLog = Messages['ChestFightLogNty']['logs'][number];
export type MijiOpponent = Messages['ChestFightOpponentInfoNty']['opponents'][number];

const nothing = () => ({
  /** The books that can be won now; none until the server has told. */
  mijiIds: [] as readonly number[],
  /** Server second until which nobody can plunder the player. */
  avoidWarEndTime: 0,
  logInfos: [] as readonly ChestFightLog[],
  /** Server second at which other opponents are offered. */
  nextRefreshTime: 0,
  /** Nothing until the server has told them. */
  opponentInfos: undefined as readonly MijiOpponent[] | undefined,
  /** Challenges are bought without a question. */
  isPopFlag: false,
  /** What the last fight was about, whether it was won, and what it brought. */
  fragItemId: 0,
  isSuccess: false,
  gainTipsNty: undefined as GainTipsNty | null | undefined,
  /** The place of the chosen book, to which the player comes back after a fight. */
  selMijiIndex: 0,
  isAfterBattle: false,
  /** The player came by the arena, whose badges then count. */
  isFromArena: false,
  /** A quick plunder may buy challenges. */
  autoBuyCnt: false,
});
type State = ReturnType<typeof nothing>;

/** The plunder fight, in which players take fragments of books from each other. */
export class MijiFightMgr extends ChallengePool {
  static ins = singleState(() => new MijiFightMgr());
  private state = nothing();

  constructor() {
    super({
      max: 'chest_fight_cnt_challenge',
      minutes: 'chest_fight_cnt_refresh_interval',
      regained: () => {
        SN.DLM(LocalMsg_MIJIFIGHT_CntRecover);
        MsgHdlr.raiseDots([[DotEvent_ChestFightInfo]]); // the badges ask whether one is left
      },
    });
  }
  /** Challenges come back even before the server has told how many there are. */
  override clear(): void {
    this.state = nothing();
    this.setChallengeInfo({ currentAvaiableCount: 0, challengeCount: 0, challengeBuy: 0, count: 0, recoveryTick: 0 });
  }
  private get<Key extends keyof State>(key: Key): State[Key] {
    return this.state[key];
  }
  private set<Key extends keyof State>(key: Key, value: State[Key]): void {
    this.state[key] = value;
  }

  getMijiIds = (): readonly number[] => this.get('mijiIds');
  setMijiIds = (ids: readonly number[]): void => this.set('mijiIds', ids);
  getAvoidWarEndTime = (): number => this.get('avoidWarEndTime');
  setAvoidWarEndTime = (time: number): void => this.set('avoidWarEndTime', time);
  getLogInfos = (): readonly ChestFightLog[] => this.get('logInfos');
  setLogInfos = (logs: readonly ChestFightLog[]): void => this.set('logInfos', logs);
  getNextRefreshTime = (): number => this.get('nextRefreshTime');
  setNextRefreshTime = (time: number): void => this.set('nextRefreshTime', time);
  getOpponentInfos = (): readonly MijiOpponent[] | undefined => this.get('opponentInfos');
  setOpponentInfos = (opponents: readonly MijiOpponent[] | undefined): void => this.set('opponentInfos', opponents);
  getIsPopFlag = (): boolean => this.get('isPopFlag');
  setIsPopFlag = (isSpared: boolean): void => this.set('isPopFlag', isSpared);
  getFragItemId = (): number => this.get('fragItemId');
  setFragItemId = (itemId: number): void => this.set('fragItemId', itemId);
  getIsSuccess = (): boolean => this.get('isSuccess');
  setIsSuccess = (isSuccess: boolean): void => this.set('isSuccess', isSuccess);
  getGainTipsNty = (): State['gainTipsNty'] => this.get('gainTipsNty');
  setGainTipsNty = (gains: State['gainTipsNty']): void => this.set('gainTipsNty', gains);
  getSelMijiIndex = (): number => this.get('selMijiIndex');
  setSelMijiIndex = (index: number): void => this.set('selMijiIndex', index);
  getIsAfterBattle = (): boolean => this.get('isAfterBattle');
  setIsAfterBattle = (isAfter: boolean): void => this.set('isAfterBattle', isAfter);
  getIsFromArena = (): boolean => this.get('isFromArena');
  setIsFromArena = (isFromArena: boolean): void => this.set('isFromArena', isFromArena);
  getAutoBuyCnt = (): boolean => this.get('autoBuyCnt');
  setAutoBuyCnt = (mayBuy: boolean): void => this.set('autoBuyCnt', mayBuy);
}
