import { singleState } from '../../platform/single';
import type { BagItem } from './records';

/** The main bag. pending: the server's pushes */
export class BagMgr {
  static ins = singleState(() => new BagMgr());
  private items = new Map<number, BagItem>();

  /** 0 for an item that is not held. */
  getItemCountByItemId(itemId: number): number {
    return this.getItemListByItemId(itemId).reduce((sum, { count }) => sum + count, 0);
  }
  getItemListByItemId(itemId: number): BagItem[] {
    return [...this.items.values()].filter((item) => item.itemId === itemId);
  }
  getItemById(id: number): BagItem | undefined {
    return this.items.get(id);
  }
  /** Server seconds. */
  getItemCreateTime(_item: BagItem): number {
    return 0;
  }
  getItemEndTime(_item: BagItem): number {
    return 0;
  }
  getItemInfosByType(_itemType: number): BagItem[] {
    return [];
  }
  getMagicItemList(_ringType: number): BagItem[] {
    return [];
  }
  getAllPetExcNeidanItems(): BagItem[] {
    return [];
  }
  /** Entries that the tab of another bag shows too; 35 is the xiantong bag. */
  getCommonItemInOtherBag(_bag: number): BagItem[] {
    return [];
  }

  clear(): void {
    this.items = new Map();
  }
}
