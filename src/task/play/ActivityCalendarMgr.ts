import { singleState } from '../../platform/single';

/** What the player does each day earns points. pending: its messages and rewards */
export class ActivityCalendarMgr {
  static ins = singleState(() => new ActivityCalendarMgr());
  private activeVal = 0;

  clear(): void {
    this.activeVal = 0;
  }
  /** Points of today. */
  getActiveVal(): number {
    return this.activeVal;
  }
  setActiveVal(activeVal: number): void {
    this.activeVal = activeVal;
  }
}
