import type { ItemRecord } from './records';

/** Which items of the bag act as gifts, carry a badge or can be broken down. pending */
export class BagUtil {
  static isGiftByItemType(_itemType: number, _itemId: number): boolean {
    return false;
  }
  static isGiftByItemId(_itemId: number): boolean {
    return false;
  }
  static hasGiftDotByItemId(_itemId: number): boolean {
    return false;
  }
  static canItemDecompose(_itemId: number): boolean {
    return false;
  }
  static getEquipmentScore(_item: ItemRecord): number {
    return 0;
  }
  static isCommonItemInOtherBag(_itemId: number, _bag: number): boolean {
    return false;
  }
  static getAuxTypeByItemType(_itemType: number): number | undefined {
    return undefined;
  }
}
