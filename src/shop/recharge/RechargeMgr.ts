import { singleState } from '../../platform/single';

/** Recharges and what they gave. pending: all but its tick */
export class RechargeMgr {
  static ins = singleState(() => new RechargeMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
  /** Yuan that the role has ever paid. */
  getAccumRechargeRmb(): number {
    return 0;
  }
  /** The offer of five times the first recharge is used up. */
  isFiveTimesRchg(): boolean {
    return false;
  }
  hasThreeTimesRebate(): boolean {
    return false;
  }
  /** Midnight of the day of the first recharge, 0 before it. */
  getFirstRchgGiftRechargeZeroTime(): number {
    return 0;
  }
}
