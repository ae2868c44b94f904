import { singleState } from '../../../platform/single';

/** What the player has taken from the tree of gifts. */
export class QiguoMgr {
  static ins = singleState(() => new QiguoMgr());
  private gifts: readonly number[] = [];

  clear(): void {
    this.gifts = [];
  }
  initData(gifts: readonly number[]): void {
    this.gifts = gifts;
  }
  isGot = (id: number): boolean => this.gifts.includes(id);
  addGotId(id: number): void {
    this.gifts = [...this.gifts, id];
  }
  getGifts = (): readonly number[] => this.gifts;
}
