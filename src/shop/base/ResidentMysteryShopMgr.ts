import { singleState } from '../../platform/single';

/** The mystery shop. pending: all but its tick */
export class ResidentMysteryShopMgr {
  static ins = singleState(() => new ResidentMysteryShopMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
