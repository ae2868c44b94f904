import { single } from '../platform/single';
import type { BattleRecorder_Result, BattleRecorder_Round, GainTipsNty, Side } from './battleRecord';

/** Plays a recorded battle. pending: the playback */
export class BattlePlayer {
  static ins = single(() => new BattlePlayer());
  /** A long battle begins to play when so many of its rounds are here. */
  static readonly RECV_FRAG_ROUND_CNT = 3;

  update(_dt: number): void {}
  isInBattle(): boolean {
    return false;
  }
  /** A battle that hides the HUD. */
  isInBossBattle(): boolean {
    return false;
  }
  isInGuajiBattle(): boolean {
    return false;
  }
  /** Whether the battle being played may be left now. */
  canBreakBattle(): boolean {
    return true;
  }
  /** Whether it is a capture that may be left now. */
  canBreakPetCapture(): boolean {
    return false;
  }
  enterBattle(_record: BattleRecorder_Result): void {}
  /** A round of the record that arrived while it plays. */
  pushRound(_recordId: number, _round: BattleRecorder_Round): void {}
  /** The end of a record that plays while its rounds arrive. */
  setBattleResult(_recordId: number, _gains: GainTipsNty | null, _winner: Side): void {}
  /** What an idle fight brought; it shows when the fight is over. */
  setMonsterAwardTips(_gains: GainTipsNty): void {}
  playMonWinAwardTips(): void {}
  playGuanqiaAwardTips(): void {}
}
