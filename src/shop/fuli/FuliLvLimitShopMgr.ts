import { singleState } from '../../platform/single';

/** The level-limited shop of the welfare panel. pending: all but its tick */
export class FuliLvLimitShopMgr {
  static ins = singleState(() => new FuliLvLimitShopMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
  /** It has something to sell. */
  isShopListValid(): boolean {
    return false;
  }
}
