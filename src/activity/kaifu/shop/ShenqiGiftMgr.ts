import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

/** The packs around the shenqi that the player has bought. pending: whether all are bought, by their table */
export class ShenqiGiftMgr {
  static ins = singleState(() => new ShenqiGiftMgr());
  private readonly gifts = new TakenList();

  clear(): void {
    this.gifts.clear();
  }
  initShenqiGift(ids: readonly number[]): void {
    this.gifts.init(ids);
  }
  isInShenqiGift = (id: number): boolean => this.gifts.has(id);
  isGetAllShenqiGift(): boolean {
    return false;
  }
}
