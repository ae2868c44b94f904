import { single } from '../platform/single';
import type { BattleRecorder_PSkillAttrChangeData, BattleRecorder_Result, BattleRecorder_Round, GainTipsNty, Side } from './battleRecord';
import type { BattleLayer } from './stage/BattleLayer';

export enum BattleState {
  None = 0,
  /** The stage fades in. */
  Entering = 1,
  /** Only now may the battle be skipped. */
  Playing = 3,
  Closing = 4,
}

/** Plays a recorded battle. pending: the playback */
export class BattlePlayer {
  static ins = single(() => new BattlePlayer());
  /** A long battle begins to play when so many of its rounds are here. */
  static readonly RECV_FRAG_ROUND_CNT = 3;
  /** Of developers: the speed factor when above 0. */
  static BATTLE_SPEED = 0;
  /** Of developers: prints every record that is played. */
  static LOG_BATTLE_RESULT = false;

  /** Battles play only on a bound stage. */
  bindBattleLayer(_layer: BattleLayer | null): void {}
  update(_dt: number): void {}
  enterBattle(_record: BattleRecorder_Result): void {}
  /** Ends the playback now: its result follows. */
  enterState_CLOSING(): void {}
  exitBattle(): void {}
  clear(): void {}
  /** A capture starts paused, until the player confirms it. */
  setPause(_pause: boolean): void {}
  isPause(): boolean {
    return false;
  }

  getState(): BattleState {
    return BattleState.None;
  }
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

  /** Every time of the playback is divided by it. */
  getPlaySpeedFactor(): number {
    return 1;
  }
  refreshPlaySpeedFactor(): void {}

  /** A round of the record that arrived while it plays. */
  pushRound(_recordId: number, _round: BattleRecorder_Round): void {}
  /** The end of a record that plays while its rounds arrive. */
  setBattleResult(_recordId: number, _gains: GainTipsNty | null, _winner: Side): void {}
  attrChangeByPSkillAttrChangeList(_list: readonly BattleRecorder_PSkillAttrChangeData[]): void {}

  /** What an idle fight brought; it shows when the fight is over. */
  setMonsterAwardTips(_gains: GainTipsNty): void {}
  playMonWinAwardTips(): void {}
  playGuanqiaAwardTips(): void {}
}
