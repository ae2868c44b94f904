import { AuxType_devilring } from '../../ids/auxTypes';
import { singleState } from '../../platform/single';
import { BagCfg } from './BagCfg';
import { BagStore } from './BagStore';
import { isCommonItemInOtherBag, isMagicRingItem, ItemType_PetExcNeidan } from './itemTypes';
import type { BagItem } from './records';

/** The main bag, as the server last told it. */
export class BagMgr {
  static ins = singleState(() => new BagMgr());
  private readonly store = new BagStore();

  clear(): void {
    this.store.clear();
  }
  initBagData(items: readonly BagItem[]): void {
    this.store.fill(items);
  }
  /** By how much the stack grew. */
  changeBagData(item: BagItem): number {
    return this.store.change(item);
  }

  /** 0 for an item that is not held. */
  getItemCountByItemId(itemId: number): number {
    return this.store.getItemCountByItemId(itemId);
  }
  getItemListByItemId(itemId: number): readonly BagItem[] {
    return this.store.getItemListByItemId(itemId);
  }
  getItemById(id: number): BagItem | undefined {
    return this.store.getItemById(id);
  }
  getAllItems(): BagItem[] {
    return this.store.getAllItems();
  }
  /** Server seconds. */
  getItemCreateTime(item: BagItem): number {
    return item.createTime;
  }
  getItemEndTime(item: BagItem): number {
    return item.endTime;
  }

  getItemInfosByType(itemType: number): BagItem[] {
    return this.getAllItems().filter(({ itemId }) => BagCfg.ins().getItemType(itemId) === itemType);
  }
  /** What can be fed to a magic ring: its own ring items, and those that belong to no ring. */
  getMagicItemList(ringType: number): BagItem[] {
    const cfg = BagCfg.ins();
    const ringOf = (itemId: number): number => (cfg.getAuxActItemFirstType(itemId) === AuxType_devilring ? cfg.getAuxActItemAuxId(itemId) : ringType);
    return this.getAllItems().filter(({ itemId }) => isMagicRingItem(cfg.getItemType(itemId)) && ringOf(itemId) === ringType);
  }
  getAllPetExcNeidanItems(): BagItem[] {
    return this.getItemInfosByType(ItemType_PetExcNeidan);
  }
  /** Entries that the tab of another bag shows too. */
  getCommonItemInOtherBag(bagType: number): BagItem[] {
    return this.getAllItems().filter(({ itemId }) => isCommonItemInOtherBag(itemId, bagType));
  }
}

/** How many of the item are in the bag. */
export const held = (itemId: number): number => BagMgr.ins().getItemCountByItemId(itemId);
