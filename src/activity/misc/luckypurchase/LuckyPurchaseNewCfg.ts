import { single } from '../../../platform/single';

/** A purchase that may win much more. pending: its tables */
export class LuckyPurchaseNewCfg {
  static ins = single(() => new LuckyPurchaseNewCfg());

  /** In gold, of so many purchases at once; and the points that they bring. */
  getBuyCost = (_buyId: number): number => 0;
  getScore = (_buyId: number): number => 0;
}
