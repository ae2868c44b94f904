import { SN } from '../../../boot/SN';
import { RankType_Fc } from '../../../ids/rankTypes';
import { RankMgr } from '../../../social/rank/RankMgr';
import { cupStates, getStateCanBetCnt, State_Elimination, State_Enroll, State_NotOpen, State_Rewarded } from '../bracket/cupStates';
import { TXDYMgr } from './TXDYMgr';

const stageKeys = { 16: 'txdy_16qiang', 8: 'txdy_8qiang', 4: 'txdy_4qiang', 2: 'txdy_juesai' };
const zones = ['txdy_dibang_title', 'txdy_tianbang_title', 'txdy_xianbang_title', 'txdy_shenbang_title'];
/** One of three values: that of the stage's present game; other numbers stand for the first. */
const ofGame =
  (...names: readonly [string, string, string]) =>
  (gameNo: number): string =>
    names[gameNo - 1] ?? names[0];
const state = (): number => TXDYMgr.ins().getState();

export class TXDYUtil {
  static isInNotOpenState = (): boolean => state() === State_NotOpen;
  static isInEnrollState = (): boolean => state() === State_Enroll;
  static isInEliminationGame = (): boolean => state() >= State_Elimination && state() < State_Rewarded;
  static isInGiveFinalReward1 = (): boolean => state() === State_Rewarded;
  /** Among the strongest of the server. */
  static isStrong(): boolean {
    const place = RankMgr.ins().getSelfRank(RankType_Fc);
    return place > 0 && place <= TXDYMgr.FC_RANK_COND;
  }
  /** How many matches take bets. */
  static getStateCanBetCnt = getStateCanBetCnt;
  static getTxdyStateStr = (ofState: number): string => SN.GS(stageKeys[cupStates[ofState]?.stage ?? 16]);
  static getTxdyZoneTypeStr = (zone: number): string => SN.GS(zones[zone - 1] ?? zones.at(-1)!);
  /** Keys of texts, and names of letterings: "the first game", "the first fight". */
  static getRoundStr = ofGame('txdy_ju1', 'txdy_ju2', 'txdy_ju3');
  static getRoundImgUrl = ofGame('diyiju', 'dierju', 'disanju');
  static getRoundImgUrl2 = ofGame('diyichang', 'dierchang', 'disanchang');
}
