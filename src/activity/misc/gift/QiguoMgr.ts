import { singleState } from '../../../platform/single';

/** What the player has taken from the tree of gifts. pending: its message */
export class QiguoMgr {
  static ins = singleState(() => new QiguoMgr());
  private gifts: readonly number[] = [];

  clear(): void {
    this.gifts = [];
  }
  initData(gifts: readonly number[]): void {
    this.gifts = gifts;
  }
  getGifts = (): readonly number[] => this.gifts;
}
