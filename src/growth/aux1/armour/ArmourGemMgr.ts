import { BagStore } from '../../../common/item/BagStore';
import type { BagItem } from '../../../common/item/records';
import { singleState } from '../../../platform/single';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { ArmourGemCfg } from './ArmourGemCfg';
import { armourWearers } from './armourKinds';

/** The bag of the gems for armour. Those that are set in armour name their place, and count as gone. */
export class ArmourGemMgr {
  static ins = singleState(() => new ArmourGemMgr());
  private readonly store = new BagStore();

  clear(): void {
    this.clearArmourGemBagData();
  }
  clearArmourGemBagData(): void {
    this.store.clear();
  }
  /** Adds to what is there. */
  initArmourGemBagData(items: readonly BagItem[]): void {
    for (const item of items) this.store.change(item);
  }
  changeArmourGemBagData(item: BagItem): void {
    this.store.change(item);
  }

  getUnequipArmourGemItems(): BagItem[] {
    return this.store.getAllItems().filter(isFree);
  }
  getUnequipArmourGemItemsByType(type: number): BagItem[] {
    return this.getUnequipArmourGemItems().filter(({ itemId }) => ArmourGemCfg.ins().getType(itemId) === type);
  }
  getItemById(id: number): BagItem | undefined {
    return this.store.getItemById(id);
  }
  getItemCountByItemId(itemId: number): number {
    return this.store
      .getItemListByItemId(itemId)
      .filter(isFree)
      .reduce((sum, { count }) => sum + count, 0);
  }
  /** The level of the highest companion that wears armour. */
  getMaxAuxLv(): number {
    return Math.max(...armourWearers.map((auxType) => Aux2Mgr.ins().getMgr(auxType).getMaxLv()));
  }
}

const isFree = ({ advAttrs }: BagItem): boolean => !advAttrs?.length;
