import { fcOfEach } from '../../../common/growth/fcSums';
import { Lock_Off, Lock_On } from '../../../common/growth/locks';
import { BagStore } from '../../../common/item/BagStore';
import type { BagItem } from '../../../common/item/records';
import { AttrType_Exp } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { type AttrVal, toAttrPairs } from '../../aux2/attrVals';
import { FiveLineBookCfg } from './FiveLineBookCfg';

export type WornBook = Messages['WornTianShuInfo'];

/**
 * The five-line books (tianshu) of the player: all that there are, who wears which, and which are locked.
 * In the bag a book's level is its star, its stage is above 0 once it has become a sky book, and its extra values are its star exp and its attributes.
 */
export class FiveLineBookMgr {
  static ins = singleState(() => new FiveLineBookMgr());
  private readonly store = new BagStore();
  private auxBookInfo = new Map<number, WornBook>();
  private lockIds = new Set<number>();

  clear(): void {
    this.store.clear();
    this.auxBookInfo = new Map();
    this.lockIds = new Set();
  }
  /** All books of the player, also those that are worn. */
  initBooks(items: readonly BagItem[]): void {
    this.store.fill(items);
  }
  changeBook(item: BagItem): void {
    this.store.change(item);
  }

  initWearInfos(infos: readonly WornBook[]): void {
    this.auxBookInfo = new Map();
    for (const info of infos) this.refreshWearInfo(info);
  }
  refreshWearInfo(info: WornBook | null): void {
    if (info?.bookId) this.auxBookInfo.set(info.auxType, info);
  }
  getWearInfoByType(type: number): WornBook | undefined {
    return this.auxBookInfo.get(type);
  }
  private wornById(bookId: number): WornBook | undefined {
    return this.wornBooks.find((info) => info.bookId === bookId);
  }
  get wornBooks(): WornBook[] {
    return [...this.auxBookInfo.values()];
  }

  initLockInfos(lockIds: readonly number[]): void {
    this.lockIds = new Set(lockIds);
  }
  setLockIds(bookId: number, type: number): void {
    if (type === Lock_On) this.lockIds.add(bookId);
    else if (type === Lock_Off) this.lockIds.delete(bookId);
  }
  isLockBook(bookId: number): boolean {
    return this.lockIds.has(bookId);
  }

  isSkyBook(type: number): boolean {
    const worn = this.getWearInfoByType(type);
    return !!worn && this.isSkyBookById(worn.bookId);
  }
  isSkyBookById(bookId: number): boolean {
    return (this.store.getItemById(bookId)?.stage ?? 0) > 0;
  }
  /** 0 for a book that the player does not have. */
  getItemIdById(bookId: number): number {
    return this.store.getItemById(bookId)?.itemId ?? 0;
  }
  getItemStarById(bookId: number): number {
    return this.wornById(bookId)?.bookStar ?? this.store.getItemById(bookId)?.lv ?? 0;
  }
  /** The exp towards the next star. */
  getItemExpById(bookId: number): number {
    return this.wornById(bookId)?.StarExp ?? this.store.getItemById(bookId)?.advAttrs.find(({ ck }) => ck === AttrType_Exp)?.cv ?? 0;
  }
  getItemAttrsById(bookId: number): AttrVal[] {
    const worn = this.wornById(bookId);
    if (worn) return worn.infos.map(({ secondAttrId, secondAttrNum }) => ({ attrType: secondAttrId, attrVal: secondAttrNum }));
    const extras = this.store.getItemById(bookId)?.advAttrs ?? [];
    return extras.filter(({ ck }) => ck !== AttrType_Exp).map(({ ck, cv }) => ({ attrType: ck, attrVal: cv }));
  }
  getItemFcById(bookId: number): number {
    return fcOfEach(toAttrPairs(this.getItemAttrsById(bookId)));
  }
  getTotalFc(): number {
    return this.wornBooks.reduce((sum, { bookId }) => sum + this.getItemFcById(bookId), 0);
  }

  /** The books that nobody wears. */
  getBagIds(): number[] {
    const worn = new Set(this.wornBooks.map(({ bookId }) => bookId));
    return this.store
      .getAllItems()
      .map(({ id }) => id)
      .filter((id) => !worn.has(id));
  }
  getBagIdsByItemId(itemId: number): number[] {
    return this.getBagIds().filter((id) => this.getItemIdById(id) === itemId);
  }
  /** What may be fed to another book or taken apart: neither locked nor a sky book. */
  isSpare(bookId: number): boolean {
    return !this.isLockBook(bookId) && !this.isSkyBookById(bookId);
  }
  /** The copies of a book that can be fed to it without asking. */
  getSpareCopies(bookId: number): number[] {
    return this.getBagIdsByItemId(this.getItemIdById(bookId)).filter((id) => this.isSpare(id));
  }

  /** All star exp that it has taken in. */
  getBookAllExpByBookId(bookId: number): number {
    const cfg = FiveLineBookCfg.ins();
    const itemId = this.getItemIdById(bookId);
    const top = this.getItemStarById(bookId);
    let sum = this.getItemExpById(bookId);
    for (let star = cfg.getStarMinLv(itemId); star < top; star++) sum += cfg.getStarUpgradeNeedExp(itemId, star);
    return sum;
  }
  /** The exp that the book lacks to its next star. */
  getDiffExpByBookId(bookId: number): number {
    const need = FiveLineBookCfg.ins().getStarUpgradeNeedExp(this.getItemIdById(bookId), this.getItemStarById(bookId));
    return Math.max(need - this.getItemExpById(bookId), 0);
  }
  /** The exp that the book gives when it is eaten: its chips, and all that it has taken in. */
  getMaterialExpByBookId(bookId: number): number {
    const cfg = FiveLineBookCfg.ins();
    const itemId = this.getItemIdById(bookId);
    const chips = cfg.getComposeItemNum(itemId) * cfg.getCailiaoInitExpByItemId(cfg.getComposeItemId(itemId));
    return chips + this.getBookAllExpByBookId(bookId);
  }

  isAttrValMax(childId: number, value: number, line: number): boolean {
    const max = FiveLineBookCfg.ins().getAttrMaxValByChildId(childId, line);
    return max > 0 && value >= max;
  }
  /** The book has all attributes that it can hold, and they are full. */
  private isFull(bookId: number): boolean {
    const cfg = FiveLineBookCfg.ins();
    const itemId = this.getItemIdById(bookId);
    const attrs = this.getItemAttrsById(bookId);
    const line = cfg.getTypeByItemId(itemId);
    const hasAll = attrs.length > 0 && attrs.length === cfg.getMaxChildAttrLen(itemId);
    return hasAll && attrs.every(({ attrType, attrVal }) => this.isAttrValMax(attrType, attrVal, line));
  }
  isCanPeiYangByBookId(bookId: number): boolean {
    return !this.isSkyBookById(bookId) && this.getItemIdById(bookId) > 0 && !this.isFull(bookId);
  }
  /** The break is due that makes a sky book of what the wearer has. */
  isCanTupo(type: number): boolean {
    const worn = this.getWearInfoByType(type);
    return !!worn && this.isFull(worn.bookId);
  }

  /** How many chips of a line these books leave when they are taken apart. */
  getResolveResult(line: number, bookIds: readonly number[]): number {
    const cfg = FiveLineBookCfg.ins();
    const share = cfg.getFiveLineBookResolveXishu() / 100;
    const ofLine = bookIds.filter((id) => cfg.getTypeByItemId(this.getItemIdById(id)) === line);
    return ofLine.reduce((sum, id) => sum + cfg.getComposeItemNum(this.getItemIdById(id)) + this.refund(id, share), 0);
  }
  /** Chips for the star exp of a book that was raised. */
  private refund(bookId: number, share: number): number {
    const cfg = FiveLineBookCfg.ins();
    const itemId = this.getItemIdById(bookId);
    const perChip = cfg.getCailiaoInitExpByItemId(cfg.getComposeItemId(itemId));
    return perChip > 0 ? Math.floor((this.getBookAllExpByBookId(bookId) / perChip) * share) : 0;
  }
}
