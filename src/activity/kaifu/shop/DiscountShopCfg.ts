import { Shop_KaifuDiscount } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

/** Goods for one day of the server each, unlocked by the stage of a growth line. */
export class DiscountShopCfg extends ShopBaseCfg {
  static ins = single(() => new DiscountShopCfg());

  constructor() {
    super();
    this.init(Shop_KaifuDiscount);
  }
  getIds(day: number): number[] {
    return this.getAllItemCnfIds().filter((id) => this.getDays(id) === day);
  }
  getDays = (id: number): number => this.of(id, 'days', 0);
  /** An aux type. */
  getCondType = (id: number): number => this.of(id, 'cond_type', 0);
  getCondCnt = (id: number): number => this.of(id, 'cond_cnt', 0);
  /** The next stage that unlocks something on that day, whichever growth line it is of; the same one when there is none. */
  getNextCondCnt(lv: number, day: number): number {
    const next = this.getIds(day).find((id) => this.getCondCnt(id) > lv);
    return next === undefined ? lv : this.getCondCnt(next);
  }
}
