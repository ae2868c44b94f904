import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

export type Equipment = Messages['ItemRecord'];

/** What the role wears, and the bag of its equipment. pending: nearly all */
export class EquipMgr {
  static ins = singleState(() => new EquipMgr());
  /** Pieces of every source, worn ones too. */
  equipmentBag: Equipment[] = [];

  clear(): void {
    this.equipmentBag = [];
  }
  getEquipmentById(id: number): Equipment | null {
    return this.equipmentBag.find((piece) => sameId(piece.id, id)) ?? null;
  }
  getEquipmentCount(): number {
    return this.equipmentBag.length;
  }
  getItemCount(_equipSrc: number, _itemId: number): number {
    return 0;
  }
  getUnequipedEquipmentList(): Equipment[] {
    return [];
  }
  getEquipedByType(_slot: number): Equipment | null {
    return null;
  }
  getGoldEquipedByType(_slot: number): Equipment | null {
    return null;
  }
  getGodEquipedByType(_slot: number): Equipment | null {
    return null;
  }
  isEquipedById(_id: number): boolean {
    return false;
  }
  isGodEquipedById(_id: number): boolean {
    return false;
  }
  getEquipmentScore(_itemId: number, _quality: number): number {
    return 0;
  }
  getEquipAttrValByAttrType(_attrType: number): number {
    return 0;
  }
}
