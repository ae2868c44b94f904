import { Shop_Thanksgiving } from '../../../ids/shops';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';

const fresh = () => ({ free: 0, bought: 0, star: 0 });

/** The state of the shop whose star rises. */
export abstract class StarShopMgr extends ShopBaseMgr {
  private told = fresh();

  constructor() {
    super();
    this.init(Shop_Thanksgiving);
  }
  override clear(): void {
    super.clear();
    this.told = fresh();
  }
  abstract isOpen(): boolean;

  getFreeRefreshTimes = (): number => this.told.free;
  setFreeRefreshTimes(times: number): void {
    this.told.free = times;
  }
  getBuyTimes = (): number => this.told.bought;
  setBuyTimes(times: number): void {
    this.told.bought = times;
  }
  /** The star of the shop, 1 to 3; 0 before the server has told. */
  getShopStar = (): number => this.told.star;
  setShopStar(star: number): void {
    this.told.star = star;
  }
}
