import { singleState } from '../../../platform/single';

/** Worn fly equipment. pending: all */
export class FlyEquipMgr {
  static ins = singleState(() => new FlyEquipMgr());
  isFlyEquipedById(_id: number): boolean {
    return false;
  }
  clear(): void {}
}
