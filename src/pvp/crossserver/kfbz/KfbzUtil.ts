import { SN } from '../../../boot/SN';
import { cupStates, getStateCanBetCnt, State_Elimination, State_Enroll, State_NotOpen, State_Rewarded } from '../bracket/cupStates';
import { KfbzMgr } from './KfbzMgr';

/** States from the first fights of all who have enrolled on; the last one is the first of the elimination stage. */
const State_SeaBattle = 20;
const State_QuarterFinals = 49;
/** The stages of the bets, by how many matches take them. */
const betTypes: Readonly<Record<number, number>> = { 8: 1, 4: 2, 2: 3, 1: 4 };
const state = (): number => KfbzMgr.ins().getState();
const stageOf = (ofState: number): number => betTypes[getStateCanBetCnt(ofState)] ?? 0;
/** One of three values: that of the stage's present game. */
const ofGame =
  (key: string) =>
  (gameNo: number): string =>
    gameNo >= 1 && gameNo <= 3 ? SN.GS(key + gameNo) : '';

export class KfbzUtil {
  static isInNotOpenState = (): boolean => state() === State_NotOpen;
  static isInEnrollState = (): boolean => state() === State_Enroll;
  static isCanEnroll = (): boolean => KfbzUtil.isInEnrollState() || KfbzMgr.ins().getIsEnrollTime();
  static isInSeaBattleState = (): boolean => state() >= State_SeaBattle && state() <= State_Elimination;
  static isInEliminationGame = (): boolean => state() >= State_Elimination && state() < State_Rewarded;
  static isInGiveFinalReward1 = (): boolean => state() === State_Rewarded;
  /** How many matches take bets. */
  static getStateCanBetCnt = getStateCanBetCnt;
  /** The stage on which bets are taken: 1 for the last sixteen to 4 for the final, 0 for none. */
  static getBetType = (): number => stageOf(state());
  /** What is fought for in a state. */
  static getKfbzTitleStr(ofState: number): string {
    const stage = ofState < State_QuarterFinals ? 16 : cupStates[ofState]?.stage;
    return stage ? SN.GS(`kfbz_game_title_${stage / 2}`) : '';
  }
  static getKfbzStateStr(ofState: number): string {
    const isFought = ofState !== State_Rewarded && cupStates[ofState]?.bets === 0;
    return SN.GS(isFought ? 'kfbz_battle_time' : 'kfbz_bet_time');
  }
  static getKfbzBetTimeStr = (ofState: number): string => (stageOf(ofState) ? SN.GS(`kfbz_bet_time${stageOf(ofState)}_tip`) : '');
  static getGameSessionContent = ofGame('kfbz_game_chang');
  static getGameSessionResultContent = ofGame('kfbz_game_zhibo_state');
}
