/*
 * Keeps the taken gift ids in one TakenList, which init fills from a given list, clear empties and
 * hasRewardDraw asks.
 */
import { TakenList } from '../../common/claim/TakenList';
import { singleState } from '../../platform/single';

/** The level gifts that the role has taken. */
export class FuliLvGiftMgr {
  static ins = singleState(() => new FuliLvGiftMgr());
  private readonly taken = new TakenList();

  init(ids: readonly number[]): void {
    this.taken.init(ids);
  }
  clear(): void {
    this.taken.clear();
  }
  hasRewardDraw(giftId: number): boolean {
    return this.taken.has(giftId);
  }
}
