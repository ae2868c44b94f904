import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

/** The packs of god equipment that the player has bought. pending: whether all are bought, by their table */
export class GodEquipGiftMgr {
  static ins = singleState(() => new GodEquipGiftMgr());
  private readonly gifts = new TakenList();

  clear(): void {
    this.gifts.clear();
  }
  initGodEquipGift(ids: readonly number[]): void {
    this.gifts.init(ids);
  }
  isInGodEquipGift = (id: number): boolean => this.gifts.has(id);
  isGetAllGodEquipGift(): boolean {
    return false;
  }
}
