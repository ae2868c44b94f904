import { singleState } from '../../platform/single';
import type { Equipment } from '../equip/EquipmentBag';

/** Worn awakened gold equipment. pending: all */
export class AwakeGoldEquipMgr {
  static ins = singleState(() => new AwakeGoldEquipMgr());
  getEquipedByType(_slot: number): Equipment | null {
    return null;
  }
  isAwakeGoldEquipedById(_id: number): boolean {
    return false;
  }
  clear(): void {}
}
