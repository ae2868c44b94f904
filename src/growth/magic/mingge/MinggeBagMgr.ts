import type { BagItem } from '../../../common/item/records';
import { singleState } from '../../../platform/single';

export const Mingge_Ordinary = 1;
export const Mingge_Golden = 2;

/** The mingge that the role owns. pending: all of them */
export class MinggeBagMgr {
  static ins = singleState(() => new MinggeBagMgr());
  clear(): void {}
  /** Those that are not worn, by kind. */
  getBagUnequipedMinggeList(_kind: number): { item: BagItem; count: number }[] {
    return [];
  }
  getBagUnequipedMinggeCount(_itemType: number, _itemId: number): number {
    return 0;
  }
}
