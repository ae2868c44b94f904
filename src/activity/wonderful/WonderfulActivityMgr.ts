import type { ItemRecord } from '../../common/item/records';
import { singleState } from '../../platform/single';

/** What several wonderful activities keep together. pending: all but the dice hunt, which no message fills yet */
export class WonderfulActivityMgr {
  static ins = singleState(() => new WonderfulActivityMgr());

  clear(): void {}
  /** Spent since the dice hunt began; some amount of it earns a roll. */
  getConsumeGold = (): number => 0;
  /** Rolls already made. */
  getHuntedTimes = (): number => 0;
  /** What the last roll brought. */
  getGainTips = (): readonly ItemRecord[] => [];
}
