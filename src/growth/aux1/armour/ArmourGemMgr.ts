import { BagStore } from '../../../common/item/BagStore';
import type { BagItem } from '../../../common/item/records';
import { singleState } from '../../../platform/single';

/** The gems for armour. pending: their types and composing */
export class ArmourGemMgr {
  static ins = singleState(() => new ArmourGemMgr());
  private readonly store = new BagStore();

  clear(): void {
    this.store.clear();
  }
  initArmourGemBagData(items: readonly BagItem[]): void {
    this.store.fill(items);
  }
  changeArmourGemBagData(item: BagItem): void {
    this.store.change(item);
  }
  /** Those that are set in armour name their place. */
  getUnequipArmourGemItems(): BagItem[] {
    return this.store.getAllItems().filter(({ advAttrs }) => !advAttrs?.length);
  }
}
