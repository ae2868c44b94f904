import { singleState } from '../../platform/single';
import { TimedCard } from './TimedCard';

/** The week card of mini-game builds. */
export class FuliWeekCardMgr extends TimedCard {
  static ins = singleState(() => new FuliWeekCardMgr());

  override clear(): void {
    this.record = { expirationTime: 0, isCurDayGoldRcd: false };
  }
  hasWeekCard(): boolean {
    return this.runs;
  }
  /** Until the server has spoken there is nothing to draw. */
  override isCurDayGoldRcd(): boolean {
    return this.record?.isCurDayGoldRcd ?? true;
  }
}
