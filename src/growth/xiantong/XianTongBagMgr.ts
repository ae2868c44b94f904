import { BagStore } from '../../common/item/BagStore';
import { EquipSrc_Miji } from '../../common/item/equipSrc';
import type { BagItem } from '../../common/item/records';
import { sortBy } from '../../common/lists/sortBy';
import { AttrType_Exp } from '../../ids/attrTypes';
import { singleState } from '../../platform/single';
import { XiantongMijiCfg } from './miji/XiantongMijiCfg';
import { XianTongMiJiMgr } from './XianTongMiJiMgr';
import { XiantongUtil } from './XiantongUtil';
import { XiantongYuhunMgr } from './yuhun/XiantongYuhunMgr';

/** The bag of the xiantong, child companions: books (miji) and their fragments, and soul jades (yuhun). */
export class XianTongBagMgr {
  static ins = singleState(() => new XianTongBagMgr());
  private readonly store = new BagStore();

  clear(): void {
    this.clearXianTongBagData();
  }
  clearXianTongBagData(): void {
    this.store.clear();
  }
  /** The server may send the bag in several parts. */
  initXianTongBagData(items: readonly BagItem[]): void {
    for (const item of items) this.store.change(item);
  }
  /** Of a stack that the bag has, only count, level and attributes change. */
  changeXianTongBagData(item: BagItem): void {
    const old = this.getItemById(item.id);
    const { count, lv, advAttrs } = item;
    this.store.change(old ? { ...old, count, lv, advAttrs } : item);
  }

  getAllItems(): BagItem[] {
    return this.store.getAllItems();
  }
  getItemById(uid: number): BagItem | undefined {
    return this.store.getItemById(uid);
  }
  getItemListByItemId(itemId: number): readonly BagItem[] {
    return this.store.getItemListByItemId(itemId);
  }
  getItemCountByItemId(itemId: number): number {
    return this.store.getItemCountByItemId(itemId);
  }
  /** What no xiantong wears. */
  getUnequipedItemList(): BagItem[] {
    return this.getAllItems().filter(({ id }) => !XianTongMiJiMgr.ins().isMiJiEquiped(id) && !XiantongYuhunMgr.ins().isYuhunEquiped(id));
  }
  getUnequipedItemsByMijiType(mijiType: number): BagItem[] {
    const isFree = ({ id, itemId, equipSrc }: BagItem): boolean =>
      equipSrc === EquipSrc_Miji && XiantongMijiCfg.ins().getMijiType(itemId) === mijiType && !XianTongMiJiMgr.ins().isMiJiEquiped(id);
    return this.getAllItems().filter(isFree);
  }
  /** What is spent first stands first. */
  getUpgradeItemList(): BagItem[] {
    return sortBy(this.getUnequipedItemList(), ({ id }) => XiantongUtil.getMijiItemOrder(id));
  }
  /** Of a book, inside its level. */
  getExp(uid: number): number {
    return this.getItemById(uid)?.advAttrs.find(({ ck }) => ck === AttrType_Exp)?.cv ?? 0;
  }
  getLv(uid: number): number | undefined {
    return this.getItemById(uid)?.lv;
  }
  /** Nothing in it can be opened. */
  hasGift(): boolean {
    return false;
  }
}
