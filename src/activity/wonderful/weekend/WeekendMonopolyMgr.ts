import { singleState } from '../../../platform/single';

/** The monopoly game of the weekend. pending: all */
export class WeekendMonopolyMgr {
  static ins = singleState(() => new WeekendMonopolyMgr());
  clear(): void {}
  isActivityOpen(): boolean {
    return false;
  }
}
