import { cupStates, getStateCanBetCnt, State_Elimination, State_Enroll, State_NotOpen, State_Rewarded } from '../bracket/cupStates';
import { KfbzMgr } from './KfbzMgr';

/** From the first fights of all who have enrolled; the last of these states is the first of the elimination stage. */
const State_SeaBattle = 20;
/** The stages of the bets, by how many matches take them. */
const betTypes: Readonly<Record<number, number>> = { 8: 1, 4: 2, 2: 3, 1: 4 };
const state = (): number => KfbzMgr.ins().getState();

/** pending: the texts of the states, and whether one may enrol late */
export class KfbzUtil {
  static isInNotOpenState = (): boolean => state() === State_NotOpen;
  static isInEnrollState = (): boolean => state() === State_Enroll;
  static isInSeaBattleState = (): boolean => state() >= State_SeaBattle && state() <= State_Elimination;
  static isInEliminationGame = (): boolean => state() >= State_Elimination && state() < State_Rewarded;
  static isInGiveFinalReward1 = (): boolean => state() === State_Rewarded;
  /** How many matches take bets. */
  static getStateCanBetCnt = getStateCanBetCnt;
  /** From 1 for the last sixteen to 4 for the final; 0 while no bets are taken. */
  static getBetType = (): number => betTypes[cupStates[state()]?.bets ?? 0] ?? 0;
}
