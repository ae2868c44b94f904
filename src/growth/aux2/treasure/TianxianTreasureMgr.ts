/*
 * Keeps the number of free draws last set; a draw is free while that number is above zero.
 */
import { singleState } from '../../../platform/single';

/** The draw for tianxian. */
export class TianxianTreasureMgr {
  static ins = singleState(() => new TianxianTreasureMgr());
  private remainFree = 0;

  clear(): void {
    this.remainFree = 0;
  }
  setFreeTime(remainFree: number): void {
    this.remainFree = remainFree;
  }
  isFree(): boolean {
    return this.remainFree > 0;
  }
}
