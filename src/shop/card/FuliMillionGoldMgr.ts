/*
 * Holds the login day and the ids of the gifts taken, both handed in by callers and reset together
 * by `clear`.
 */
import { TakenList } from '../../common/claim/TakenList';
import { singleState } from '../../platform/single';
import { FuliMillionGoldCfg } from './FuliMillionGoldCfg';

export class FuliMillionGoldMgr {
  static ins = singleState(() => new FuliMillionGoldMgr());
  private loginDay = 0;
  private readonly gifts = new TakenList();

  clear(): void {
    this.loginDay = 0;
    this.gifts.clear();
  }
  initLoginDay(days: number): void {
    this.loginDay = days;
  }
  getLoginDay(): number {
    return this.loginDay;
  }
  initGift(ids: readonly number[]): void {
    this.gifts.init(ids);
  }
  isInGift(id: number): boolean {
    return this.gifts.has(id);
  }
  /**
   * Measured against the ids in the table, so one id there that is not among the taken ones makes
   * this false.
   */
  isGetAllGift(): boolean {
    return this.gifts.hasAll(FuliMillionGoldCfg.ins().getAllIds());
  }
}
