import { SN } from '../../boot/SN';
import { Selection } from '../../common/lists/Selection';
import type { BagItem } from '../../common/item/records';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { LocalMsg_XIANTONG_MijiUpgradeSelReset } from '../../ids/localMessages';
import { singleState } from '../../platform/single';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { XiantongMijiCfg } from './miji/XiantongMijiCfg';
import { XianTongBagMgr } from './XianTongBagMgr';
import { XiantongMgr } from './XiantongMgr';

/** The books (miji) that each xiantong wears, by their ids in the bag, and those chosen to be spent on raising one. */
export class XianTongMiJiMgr extends XiantongMgr {
  static override ins = singleState(() => new XianTongMiJiMgr());
  private readonly upgradeSelIds = new Selection();

  override clear(): void {
    super.clear();
    this.upgradeSelIds.reset();
  }

  /** Only what a xiantong of the player wears counts. */
  isMiJiEquiped(uid: number): boolean {
    return Aux2Mgr.ins()
      .getMgr(AuxType_xiantong)
      .getInstIds()
      .some((xiantongId) => this.getEquipedIds(xiantongId).includes(uid));
  }
  /** None as soon as one of its books is missing from the bag. */
  getEquipedItemByType(mijiType: number, xiantongId: number): BagItem | undefined {
    for (const uid of this.getEquipedIds(xiantongId)) {
      const book = XianTongBagMgr.ins().getItemById(uid);
      if (!book || XiantongMijiCfg.ins().getMijiType(book.itemId) === mijiType) return book;
    }
    return undefined;
  }
  /** Item ids of its books, without those that are missing from the bag. */
  getEquipedItemIds(xiantongId: number): number[] {
    return this.getEquipedIds(xiantongId).flatMap((uid) => XianTongBagMgr.ins().getItemById(uid)?.itemId ?? []);
  }
  getEquipedIds(xiantongId: number): readonly number[] {
    return this.getWearingInfo(xiantongId)?.bookUIds ?? [];
  }

  getUpgradeSelIds(): number[] {
    return this.upgradeSelIds.ids;
  }
  getSelCount(): number {
    return this.upgradeSelIds.size;
  }
  getSelExp(): number {
    return this.upgradeSelIds.sum((uid) => XiantongMijiCfg.ins().getProvideExp(uid));
  }
  addUpgradeSelId(uid: number): void {
    this.upgradeSelIds.add(uid);
  }
  delUpgradeSelId(uid: number): void {
    this.upgradeSelIds.del(uid);
  }
  isInUpgradeSelIds(uid: number): boolean {
    return this.upgradeSelIds.has(uid);
  }
  resetUpgradeSelIds(): void {
    this.upgradeSelIds.reset();
    SN.DLM(LocalMsg_XIANTONG_MijiUpgradeSelReset);
  }
}
