import { withProps } from '../../platform/withProps';
import type { BagItem } from './records';

const NO_STACKS: readonly BagItem[] = [];

/** The stacks of one bag, in the order in which they came. Every bag of the player keeps its own. */
export class BagStore {
  private readonly items = new Map<string, BagItem>();
  /** The same stacks by item id, since counts are asked for all the time. */
  private readonly byItemId = new Map<number, BagItem[]>();

  /** The bag holds exactly these. */
  fill(items: readonly BagItem[]): void {
    this.clear();
    for (const item of items) this.change(item);
  }
  clear(): void {
    this.items.clear();
    this.byItemId.clear();
  }

  /** Adds or updates a stack, or removes it when it is empty. Returns by how much its count grew. */
  change(item: BagItem): number {
    const old = this.getItemById(item.id);
    const isSameItem = old?.itemId === item.itemId;
    const grown = Math.max(item.count, 0) - (isSameItem ? old.count : 0);
    if (isSameItem && item.count > 0) withProps(old, item);
    else {
      if (old) this.remove(old);
      if (item.count > 0) this.add({ ...item });
    }
    return grown;
  }

  getAllItems(): BagItem[] {
    return [...this.items.values()];
  }
  /** Ids above 2^53 arrive as strings. */
  getItemById(id: number | string): BagItem | undefined {
    return this.items.get(String(id));
  }
  getItemListByItemId(itemId: number): readonly BagItem[] {
    return this.byItemId.get(itemId) ?? NO_STACKS;
  }
  getItemCountByItemId(itemId: number): number {
    let sum = 0;
    for (const { count } of this.getItemListByItemId(itemId)) sum += count;
    return sum;
  }

  private add(item: BagItem): void {
    this.items.set(String(item.id), item);
    this.byItemId.set(item.itemId, [...this.getItemListByItemId(item.itemId), item]);
  }
  private remove(item: BagItem): void {
    this.items.delete(String(item.id));
    const others = this.getItemListByItemId(item.itemId).filter((other) => other !== item);
    this.byItemId.set(item.itemId, others);
  }
}
