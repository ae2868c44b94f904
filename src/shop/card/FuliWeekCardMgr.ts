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
  /** Today's gold is drawn; so it seems too until the server has spoken. */
  override isCurDayGoldRcd(): boolean {
    return this.record?.isCurDayGoldRcd ?? true;
  }
}
