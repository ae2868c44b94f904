import { fcOfEach } from '../../common/growth/fcSums';
import { BagMgr } from '../../common/item/BagMgr';
import { BagStore } from '../../common/item/BagStore';
import type { BagItem } from '../../common/item/records';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import type { Neidan } from './NeidanBaseCfg';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';

type Insets = Messages['PetExcNeidanInsetNty']['petExcNeidanInsets'];

/** The exclusive neidans of the main bag, and the pets that wear them. */
export class PetExcNeidanMgr {
  static ins = singleState(() => new PetExcNeidanMgr());
  private readonly _excNeidanInfo = new BagStore();
  private _excNeidanInsetInfo: Insets = [];

  /** The next role's come with its bag. */
  clear(): void {
    this._excNeidanInfo.clear();
    this._excNeidanInsetInfo = [];
  }
  initPetExcNeidanInfo(): void {
    this._excNeidanInfo.fill(BagMgr.ins().getAllPetExcNeidanItems());
  }
  changePetExcNeidanInfo(item: BagItem): void {
    this._excNeidanInfo.change(item);
  }
  getPetExcNeidanById(id: number): BagItem | undefined {
    return this._excNeidanInfo.getItemById(id);
  }
  getItemId(id: number): number {
    return this.getPetExcNeidanById(id)?.itemId ?? 0;
  }
  getLv(id: number): number {
    return this.getPetExcNeidanById(id)?.lv ?? 1;
  }
  getStage(id: number): number {
    return this.getPetExcNeidanById(id)?.stage ?? 0;
  }
  getUnEquipedExcNeidans(): BagItem[] {
    return this._excNeidanInfo.getAllItems().filter(({ id }) => !this.isExcNeidanEquiped(id));
  }

  initExcNeidanInsetInfo(insets: Insets): void {
    this._excNeidanInsetInfo = [...insets];
  }
  isExcNeidanEquiped(id: number): boolean {
    return this._excNeidanInsetInfo.some(({ cv }) => cv === id);
  }
  /** The neidan that a pet wears; 0 for none. */
  getExcNeidanEquipedId(petId: number): number {
    return this._excNeidanInsetInfo.find(({ ck }) => ck === petId)?.cv ?? 0;
  }
  hasEquipedExcNeidan(petId: number): boolean {
    return !!this.getExcNeidanEquipedId(petId);
  }
  hasUnEquipedExcNeidanByItemId(itemId: number): boolean {
    return this.getUnEquipedExcNeidans().some((item) => item.itemId === itemId);
  }
  isExcNeidanEquipedByItemId(itemId: number): boolean {
    return this._excNeidanInsetInfo.some(({ cv }) => cv && this.getItemId(cv) === itemId);
  }
  /** The item, 0 for a pet that wears none: it changes the pet's figure. */
  getExcNeidanId(petId: number): number {
    return this.hasEquipedExcNeidan(petId) ? Aux2Mgr.ins().getCfg(AuxType_pet).getExcNeidanId(petId) : 0;
  }

  /** The neidan that the pet wears, or else its own one as it is at first; nothing for a pet without one. */
  getShownNeidan(petId: number): Neidan | undefined {
    const itemId = Aux2Mgr.ins().getCfg(AuxType_pet).getExcNeidanId(petId);
    const cfg = PetExcNeidanCfg.ins();
    const worn = this.getPetExcNeidanById(this.getExcNeidanEquipedId(petId));
    return worn ?? (itemId ? { itemId, lv: cfg.lvRange(itemId)[0], stage: cfg.stageRange(itemId)[0] } : undefined);
  }
  /** Attributes that its level doesn't raise are left out. */
  getExcNeidanFc(petId: number): number {
    const neidan = this.getShownNeidan(petId);
    if (!neidan) return 0;
    const cfg = PetExcNeidanCfg.ins();
    const raised = cfg.getAllUpgradeAttr(cfg.getNeidanQuality(neidan.itemId), neidan.lv).length;
    return fcOfEach(cfg.attrsOf(neidan).slice(0, raised));
  }
}
