/*
 * Keeps the records of talismans: those in the bag, those worn, those locked and those made of
 * late. Bag records live in the shared game data, the rest in this object. Pages and single
 * changes feed the bag; putting a talisman on moves its record to `worn`, so lookups by id go on
 * working. Records are copied on the way in, and the bag is replaced by a new array when talismans
 * come or go, while a new count is written into the existing record.
 */
import { type AttrPair, fcOfMerged, sumAttrs } from '../../../common/growth/fcSums';
import { Lock_On } from '../../../common/growth/locks';
import type { BagItem } from '../../../common/item/records';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { keepStatics, singleState } from '../../../platform/single';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';

/** The bag of talismans, which of them are locked, and which have just been made. */
export class XiuchanFuzhouBagMgr {
  static ins = singleState(() => new XiuchanFuzhouBagMgr());
  /** A talisman is being made: new ones are listed. */
  static FUZHOU_MAKING = false;
  private gameData = IntfcProxy.getGameData();
  private _lockIds: readonly number[] = [];
  private _makeFuzhouItems: readonly BagItem[] = [];
  /** The worn talismans by their ids; the bag no longer holds them. */
  private readonly worn = new Map<string, BagItem>();

  /** The bag lies in the data that both modules share. */
  init(): void {
    this.gameData = IntfcProxy.getGameData();
  }
  clear(): void {
    // The data object is fetched again first, so that the emptying below hits the current one.
    this.init();
    this.clearBagData();
    this._lockIds = [];
    this.worn.clear();
  }

  private get bag(): readonly BagItem[] {
    // Before the first page there may be no bag in the shared data; readers then see an empty one.
    return this.gameData.fuzhouBag ?? [];
  }
  /** Adds a page of the bag, which may come in several. */
  initBagData(records: readonly BagItem[]): void {
    // A talisman already in the bag is skipped and keeps its old record, so a page that arrives
    // twice adds nothing.
    const pages = records.filter(({ id }) => !this.inBag(id));
    this.gameData.fuzhouBag = [...this.bag, ...pages.map((one) => ({ ...one }))];
    // Talismans that come as a page weren't just made, so the listing ends and its list is
    // emptied.
    this.endMaking();
  }
  clearBagData(): void {
    this.gameData.fuzhouBag = [];
    this.endMaking();
  }
  private endMaking(): void {
    XiuchanFuzhouBagMgr.FUZHOU_MAKING = false;
    this._makeFuzhouItems = [];
  }
  changeBagData(record: BagItem): void {
    // A count of 0 or less means that the talisman is gone, from the bag as well as from the list
    // of made ones.
    if (record.count <= 0) return this.drop([record]);
    const known = this.inBag(record.id);
    if (known) {
      // Only the count is taken over. The list of made talismans may hold the same object and so
      // sees the change too.
      known.count = record.count;
      return;
    }
    const item = { ...record };
    this.gameData.fuzhouBag = [...this.bag, item];
    // Adds the very object that went into the bag, not a second copy.
    if (XiuchanFuzhouBagMgr.FUZHOU_MAKING) this._makeFuzhouItems = [...this._makeFuzhouItems, item];
  }
  /** These talismans are worn now. */
  equipedRefreshFuzhouBag(records: readonly BagItem[]): void {
    // Taken out of the bag first, so that a talisman isn't held both there and among the worn.
    this.drop(records);
    for (const record of records) this.worn.set(String(record.id), { ...record });
  }
  private drop(records: readonly BagItem[]): void {
    // Ids are compared as strings throughout the bag, so 12 and '12' count as the same talisman.
    const gone = new Set(records.map(({ id }) => String(id)));
    const stays = ({ id }: BagItem): boolean => !gone.has(String(id));
    this.gameData.fuzhouBag = this.bag.filter(stays);
    this._makeFuzhouItems = this._makeFuzhouItems.filter(stays);
  }

  private inBag(id: number): BagItem | undefined {
    return this.bag.find((one) => String(one.id) === String(id));
  }
  /** A talisman of the bag, or one that is worn. */
  getItemById(id: number): BagItem | undefined {
    // The bag goes first: a talisman that was taken off may still have an old record in `worn`,
    // which is emptied only by `clear`.
    return this.inBag(id) ?? this.worn.get(String(id));
  }
  getItemId(id: number): number {
    return this.getItemById(id)?.itemId ?? 0;
  }
  getUnEquipedItems(): BagItem[] {
    // Leaves out talismans that `XiuchanMgr` already reports as worn while their records are still
    // in the bag.
    return this.bag.filter(({ id }) => !this.isItemEquipedById(id));
  }
  getUnEquipedItemsByType(type: number): BagItem[] {
    return this.getUnEquipedItems().filter(({ itemId }) => XiuchanCfg.ins().getFuzhouType(itemId) === type);
  }
  getUnEquipedItemsByQuality(quality: number): BagItem[] {
    return this.getUnEquipedItems().filter((one) => one.quality === quality);
  }
  isItemEquipedById(id: number): boolean {
    return XiuchanMgr.ins().isFuzhouEquipById(id);
  }
  getMakeFuzhouItems(): readonly BagItem[] {
    return this._makeFuzhouItems;
  }
  clearMakFuzhouItems(): void {
    this._makeFuzhouItems = [];
  }

  getFuzhouAttrs(id: number): AttrPair[] {
    // An unknown id, such as 0 for an empty slot, gives an empty list.
    return (this.getItemById(id)?.advAttrs ?? []).map(({ ck, cv }) => [ck, cv]);
  }
  getFuzhouFc(id: number): number {
    return fcOfMerged(sumAttrs(this.getFuzhouAttrs(id)));
  }

  initLockIds(ids: readonly number[]): void {
    this._lockIds = [...ids];
  }
  setLockIds(op: number, id: number): void {
    // The id is taken out in either case, so locking twice doesn't store it twice. From [3, 5],
    // locking 5 gives [3, 5] again, and unlocking 3 gives [5].
    const others = this._lockIds.filter((one) => one !== id);
    this._lockIds = op === Lock_On ? [...others, id] : others;
  }
  isInLockIds(id: number): boolean {
    return this._lockIds.includes(id);
  }
}
keepStatics(XiuchanFuzhouBagMgr);
