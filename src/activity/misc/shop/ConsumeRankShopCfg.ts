import { Shop_Haoli } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

const ALWAYS: readonly [first: number, last: number] = [1, 9999];

/** What is sold for points, gold or both. */
export class ConsumeRankShopCfg extends ShopBaseCfg {
  static ins = single(() => new ConsumeRankShopCfg());

  constructor() {
    super();
    this.init(Shop_Haoli);
  }
  getPrePrice = (id: number): number => this.of(id, 'pre_price', 0);
  /** 0 for none. */
  getDiscount = (id: number): number => this.of(id, 'discount', 0);
  /** The days since the server opened on which it is sold. */
  getOpenDays(id: number): readonly [first: number, last: number] {
    const days = this.of<readonly number[]>(id, 'open_day', ALWAYS);
    return days.length === 2 ? [days[0]!, days[1]!] : ALWAYS;
  }
}
