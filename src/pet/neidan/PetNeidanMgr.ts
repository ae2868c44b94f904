import { Lock_Off, Lock_On } from '../../common/growth/locks';
import { BagStore } from '../../common/item/BagStore';
import type { BagItem } from '../../common/item/records';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanUtil } from './PetNeidanUtil';

/** The ordinary neidans that the player has, the slots of pets that hold them, and which of all neidans are locked. */
export class PetNeidanMgr {
  static ins = singleState(() => new PetNeidanMgr());
  private readonly store = new BagStore();
  /** The neidan in each slot, by pet. */
  private worn = new Map<number, Map<number, number>>();
  private lockIds = new Set<number>();

  clear(): void {
    this.store.clear();
    this.worn = new Map();
    this.lockIds = new Set();
  }
  /** Stores the bag of neidans. */
  initNeidans(items: readonly BagItem[]): void {
    this.store.fill(items);
  }
  changeNeidan(item: BagItem): void {
    this.store.change(item);
  }

  initNeidanInfo(insets: Messages['PetNeidanInsetNty']['petNeidanInsets']): void {
    this.worn = new Map(insets.map(({ petId, parts }) => [petId, new Map(parts.map(({ ck, cv }) => [ck, cv]))]));
  }
  /** Puts a neidan into a slot; what the slot held before is free again. */
  setNeidanInfo({ petId, partType, petNeidanId }: Messages['PetNeidanInsetRes']): void {
    this.worn.set(petId, new Map(this.worn.get(petId)).set(partType, petNeidanId));
  }
  hasEquipedNeidan(petId: number, type: number): boolean {
    return !!this.getNeidanEquipedId(petId, type);
  }
  /** The neidan in a slot; 0 for an empty one. */
  getNeidanEquipedId(petId: number, type: number): number {
    return this.worn.get(petId)?.get(type) ?? 0;
  }
  getPetNeidanById(id: number): BagItem | undefined {
    return this.store.getItemById(id);
  }
  getItemId(id: number): number {
    return this.getPetNeidanById(id)?.itemId ?? 0;
  }
  /** The neidans that are in no slot of any pet. */
  getUnEquipedNeidans(): BagItem[] {
    const worn = new Set([...this.worn.values()].flatMap((slots) => [...slots.values()]));
    return this.store.getAllItems().filter(({ id }) => !worn.has(id));
  }
  getUnEquipedNeidansByType(petQuality: number, type: number): BagItem[] {
    const cfg = PetNeidanCfg.ins();
    return this.getUnEquipedNeidans().filter(
      ({ itemId }) => cfg.getNeidanType(itemId) === type && PetNeidanUtil.mayWear(petQuality, cfg.getNeidanQuality(itemId)),
    );
  }

  initLockIds(ids: readonly number[]): void {
    this.lockIds = new Set(ids);
  }
  setLockIds(type: number, id: number): void {
    if (type === Lock_On) this.lockIds.add(id);
    else if (type === Lock_Off) this.lockIds.delete(id);
  }
  isInLockIds(id: number): boolean {
    return this.lockIds.has(id);
  }
}
