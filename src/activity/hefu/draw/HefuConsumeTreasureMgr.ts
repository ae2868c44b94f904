import { singleState } from '../../../platform/single';

/** The wheel for those who spend gold. */
export class HefuConsumeTreasureMgr {
  static ins = singleState(() => new HefuConsumeTreasureMgr());
  private count = 0;
  private gold = 0;

  clear(): void {
    this.initData(0, 0);
  }
  initData(count: number, gold: number): void {
    this.count = count;
    this.gold = gold;
  }
  /** Draws in hand. */
  getCount(): number {
    return this.count;
  }
  /** Spent so far. */
  getGold(): number {
    return this.gold;
  }
}
