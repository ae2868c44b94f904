import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';
import { GodEquipGiftCfg } from './GodEquipGiftCfg';

/** The packs of god equipment that the player has bought. */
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
  /** The player has bought all packs of the current plan. */
  isGetAllGodEquipGift = (): boolean => this.gifts.hasAll(GodEquipGiftCfg.ins().getAllIdsByPlan());
}
