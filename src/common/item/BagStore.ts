import type { BagItem } from './records';

/** The stacks of one bag, in the order in which they came. Every bag of the player keeps its own. */
export class BagStore {
  private readonly items = new Map<string, BagItem>();
  /** The same stacks by what they hold, since counts are asked for all the time. */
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

  /** Takes over one stack as it is now; one that is used up goes. Gives back by how much its count grew. */
  change(item: BagItem): number {
    const old = this.getItemById(item.id);
    const before = old?.count ?? 0;
    if (item.count <= 0) {
      if (old) this.remove(old);
      return -before;
    }
    if (old) Object.assign(old, item);
    else this.add({ ...item });
    return item.count - before;
  }

  getAllItems(): BagItem[] {
    return [...this.items.values()];
  }
  /** Ids past 2^53 are texts of digits. */
  getItemById(id: number | string): BagItem | undefined {
    return this.items.get(String(id));
  }
  getItemListByItemId(itemId: number): readonly BagItem[] {
    return this.byItemId.get(itemId) ?? [];
  }
  getItemCountByItemId(itemId: number): number {
    return this.getItemListByItemId(itemId).reduce((sum, { count }) => sum + count, 0);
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
