import { single } from '../../../platform/single';

/** A phrase of the day that chat rewards. pending: the phrases */
export class LoginTokenMgr {
  static ins = single(() => new LoginTokenMgr());
  isInActivityTime(): boolean {
    return false;
  }
  getActivityId(): number {
    return 0;
  }
  isMatchTodayToken(_text: string): boolean {
    return false;
  }
  /** Today’s phrase. */
  getTokenId(_plan: number): number {
    return 0;
  }
}
