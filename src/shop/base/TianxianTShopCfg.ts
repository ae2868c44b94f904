/*
 * Sets up the general shop config for Shop_Tianxian and adds the points that a batch of draws
 * yields, by currency.
 */
import { Shop_Tianxian } from '../../ids/shops';
import { single } from '../../platform/single';
import { ShopBaseCfg } from './ShopBaseCfg';
import { drawScore } from './XingjunTShopCfg';

/** The shop for the points that tianxian treasure draws give. */
export class TianxianTShopCfg extends ShopBaseCfg {
  static ins = single(() => new TianxianTShopCfg());

  constructor() {
    super();
    this.init(Shop_Tianxian);
  }
  /**
   * For 10 draws this reads `tianxianxunbao_ten_gold_score`; counts other than 1, 10 and 50 give
   * 0.
   */
  getGoldScore(count: number): number {
    return drawScore('tianxianxunbao', count, 'gold');
  }
  getBindGoldScore(count: number): number {
    return drawScore('tianxianxunbao', count, 'bindgold');
  }
}
