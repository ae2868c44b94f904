import { EquipSrc_Yuhun } from '../../../common/item/equipSrc';
import type { BagItem } from '../../../common/item/records';
import { Selection } from '../../../common/lists/Selection';
import { sortBy } from '../../../common/lists/sortBy';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { AttrVal } from '../../aux2/attrVals';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';

type WearingInfo = Messages['YuhunWearingInfoNty']['yuhunWearingInfo'];

/** The soul jades (yuhun) that each xiantong wears, one a slot, and those chosen to be taken apart. */
export class XiantongYuhunMgr {
  static ins = singleState(() => new XiantongYuhunMgr());
  /** By xiantong and slot. */
  private worn = new Map<number, ReadonlyMap<number, number>>();
  private readonly fenjieSelIds = new Selection();

  clear(): void {
    this.worn = new Map();
    this.fenjieSelIds.reset();
  }
  initYuhunWearingInfo(yuhunWearingInfo: WearingInfo): void {
    this.worn = new Map();
    this.setYuhunWearingInfo(yuhunWearingInfo);
  }
  /** The others keep what they wear. */
  setYuhunWearingInfo(yuhunWearingInfo: WearingInfo): void {
    for (const { xiantongId, yuhuns } of yuhunWearingInfo) this.worn.set(xiantongId, new Map(yuhuns.map(({ ck, cv }) => [ck, cv])));
  }

  /** Its id in the bag; 0 for an empty slot. */
  getYuhunWearingId(xiantongId: number, type: number): number {
    return this.worn.get(xiantongId)?.get(type) ?? 0;
  }
  isYuhunTypeEquiped(xiantongId: number, type: number): boolean {
    return !!this.getYuhunWearingId(xiantongId, type);
  }
  isYuhunEquiped(uid: number): boolean {
    return [...this.worn.values()].some((slots) => [...slots.values()].includes(uid));
  }
  getItemId(uid: number): number {
    return XianTongBagMgr.ins().getItemById(uid)?.itemId ?? 0;
  }
  getYuhunLv(uid: number): number {
    return XianTongBagMgr.ins().getLv(uid) ?? 0;
  }
  getYuhunAttrs(uid: number): AttrVal[] {
    return (XianTongBagMgr.ins().getItemById(uid)?.advAttrs ?? []).map(({ ck, cv }) => ({ attrType: ck, attrVal: cv }));
  }
  /** Those for a slot that nobody wears. */
  getYuhunsByType(type: number): BagItem[] {
    return this.unworn.filter(({ itemId }) => XiantongYuhunCfg.ins().getYuhunType(itemId) === type);
  }
  private get unworn(): BagItem[] {
    return XianTongBagMgr.ins()
      .getAllItems()
      .filter(({ id, equipSrc }) => equipSrc === EquipSrc_Yuhun && !this.isYuhunEquiped(id));
  }
  /** Raises soul jades, and comes of those taken apart; an item of the main bag. */
  getYuhunFragItemId(): number {
    return GlobalUtil.ins().getValue('xiantong_yuhun_frag_item_id');
  }
  /** The xiantong wears so many pieces of the suit. */
  isActiveYuhunSuit(xiantongId: number, suitId: number, _type: number, pieces: 2 | 6): boolean {
    const worn = [...(this.worn.get(xiantongId)?.values() ?? [])].filter((uid) => uid);
    return worn.filter((uid) => XiantongYuhunCfg.ins().getYuhunSuitId(this.getItemId(uid)) === suitId).length >= pieces;
  }

  addFenjieSelId(uid: number): void {
    this.fenjieSelIds.add(uid);
  }
  delFenjieSelId(uid: number): void {
    this.fenjieSelIds.del(uid);
  }
  isInFenjieSelIds(uid: number): boolean {
    return this.fenjieSelIds.has(uid);
  }
  getFenjieSelIds(): number[] {
    return this.fenjieSelIds.ids;
  }
  resetFenjieSelIds(): void {
    this.fenjieSelIds.reset();
  }
  /** What can be taken apart, the plainest first; never what is worn. */
  getYuhunFenjieList(maxCount: number, qualities: readonly number[]): BagItem[] {
    const offered = this.unworn.filter(({ quality }) => qualities.includes(quality));
    return sortBy(offered, ({ quality, lv }) => 1000 * quality + lv).slice(0, maxCount);
  }
}
