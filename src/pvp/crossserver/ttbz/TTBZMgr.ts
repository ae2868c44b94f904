import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';

/** The TTBZ event. pending: all but its tick */
export class TTBZMgr {
  static ins = singlePerLogin(() => new TTBZMgr());
  private autoChallenge = false;
  update_1s(_dt: number): void {}
  /** Seconds until the dead role may act again. */
  getReviveCountdown = (): number => 0;

  isFinally = (): boolean => false;
  /** The phase, and the server time at which it ends. */
  getStateNum = (): number => 0;
  getStateTime = (): number => 0;
  getCloseTime = (): number => 0;
  /** Server time until which no new match may be sought. */
  getMatchTick = (): number => 0;
  getScore = (): number => 0;
  getRank = (): number => 0;
  getAutoChallenge(): boolean {
    return this.autoChallenge;
  }
  setAutoChallenge(on: boolean): void {
    this.autoChallenge = on;
  }
  /** The next match may be sought without the player. */
  getAutoChallengeFlag(): boolean {
    return this.autoChallenge;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getTTBZEndNty(): Messages['TiantingEndNty'] | null {
    return null;
  }
  clearTTBZEndNty(): void {}
}
