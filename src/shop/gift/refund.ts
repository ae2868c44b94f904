import { NetTimer } from '../../app/NetTimer';
import { getDiffDays } from '../../common/dateTexts';

/** A pack whose price comes back in gold, some each day. */
export interface Refund {
  /** Server seconds; 0 or nothing before the purchase. */
  buyTime?: number;
  /** On how many days gold has come back. */
  rcdGoldDays?: number;
  isRcdGoldToday?: number;
}
/** Not bought; gold waits; gold comes on another day; all has come back. */
export type RefundState = 'offered' | 'due' | 'waiting' | 'over';

/** Gold waits from the day after the purchase on. */
export function refundState({ buyTime, rcdGoldDays = 0, isRcdGoldToday }: Refund, days: number): RefundState {
  if (!buyTime) return 'offered';
  if (rcdGoldDays >= days) return 'over';
  return !isRcdGoldToday && getDiffDays(NetTimer.ins().getServerTime(), buyTime) >= 1 ? 'due' : 'waiting';
}
