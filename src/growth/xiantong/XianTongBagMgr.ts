import { BagStore } from '../../common/item/BagStore';
import type { BagItem } from '../../common/item/records';
import { singleState } from '../../platform/single';

/** The bag of the child companions. pending: what is worn, and materials */
export class XianTongBagMgr {
  static ins = singleState(() => new XianTongBagMgr());
  private readonly store = new BagStore();

  clear(): void {
    this.store.clear();
  }
  initXianTongBagData(items: readonly BagItem[]): void {
    this.store.fill(items);
  }
  changeXianTongBagData(item: BagItem): void {
    this.store.change(item);
  }
  getAllItems(): BagItem[] {
    return this.store.getAllItems();
  }
  getItemCountByItemId(itemId: number): number {
    return this.store.getItemCountByItemId(itemId);
  }
  getUnequipedItemList(): BagItem[] {
    return this.getAllItems();
  }
}
