import { singleState } from '../../../platform/single';

/** The packs of the rebate that the player has bought. */
export class RebateGiftMgr {
  static ins = singleState(() => new RebateGiftMgr());
  private gifts: readonly number[] = [];

  clear(): void {
    this.gifts = [];
  }
  initGift(gifts: readonly number[]): void {
    this.gifts = gifts;
  }
  getGifts = (): readonly number[] => this.gifts;
}
