import { singlePerLogin } from '../../../platform/single';

/** The tournament of the first under heaven. pending: all but what viewers say */
export class TXDYMgr {
  static ins = singlePerLogin(() => new TXDYMgr());
  private chatEndTime = 0;
  private barrageOpen = false;

  /** A fight of that type is watched as it happens. */
  isInViewBarrage(_fightType: number): boolean {
    return false;
  }
  /** Server time in seconds. */
  getBattleStartTime(): number {
    return 0;
  }
  /** Whoever watches sees the input for his own words, also in the tournament of all servers. */
  isBarrageOpen(): boolean {
    return this.barrageOpen;
  }
  setBarrageOpen(open: boolean): void {
    this.barrageOpen = open;
  }
  /** Server time in seconds until which the viewer has to be silent. */
  getChatEndTime(): number {
    return this.chatEndTime;
  }
  setChatEndTime(endTime: number): void {
    this.chatEndTime = endTime;
  }
  /** It opens soon. */
  isTXDYTipVisible(): boolean {
    return false;
  }
  /** Seconds. */
  getOpenRemainTime(): number {
    return 0;
  }
}
