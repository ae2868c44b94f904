import { EventMgr } from '../../../common/event/EventMgr';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';

/** The TTBZ event. pending: all but its tick */
export class TTBZMgr extends EventMgr<Messages['TiantingEndNty']> {
  static ins = singlePerLogin(() => new TTBZMgr());
  isFinally = (): boolean => false;
  /** The phase, and the server time at which it ends. */
  getStateNum = (): number => 0;
  getStateTime = (): number => 0;
  getCloseTime = (): number => 0;
  /** Server time until which no new match may be sought. */
  getMatchTick = (): number => 0;
  getScore = (): number => 0;
  getRank = (): number => 0;
  /** The next match may be sought without the player. */
  getAutoChallengeFlag(): boolean {
    return this.getAutoChallenge();
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getTTBZEndNty = (): Messages['TiantingEndNty'] | null => this.end;
  clearTTBZEndNty(): void {
    this.end = null;
  }
}
