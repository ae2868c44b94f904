import { single } from '../../platform/single';

/** The mystery shop. pending: all but its tick */
export class ResidentMysteryShopMgr {
  static ins = single(() => new ResidentMysteryShopMgr());
  update_1s(_dt: number): void {}
}
