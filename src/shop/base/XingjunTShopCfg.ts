import { GlobalUtil } from '../../common/GlobalUtil';
import { Shop_Xingjun } from '../../ids/shops';
import { single } from '../../platform/single';
import { ShopBaseCfg } from './ShopBaseCfg';

const batches: Readonly<Record<number, string>> = { 1: 'one', 10: 'ten', 50: 'fifty' };
/** The points of a batch of draws, 0 for a batch that cannot be drawn. */
export const drawScore = (draws: string, count: number, paidWith: string): number =>
  batches[count] ? GlobalUtil.ins().getValue(`${draws}_${batches[count]}_${paidWith}_score`) : 0;

/** The shop for the points that xingjun treasure draws give. */
export class XingjunTShopCfg extends ShopBaseCfg {
  static ins = single(() => new XingjunTShopCfg());

  constructor() {
    super();
    this.init(Shop_Xingjun);
  }
  getGoldScore(count: number): number {
    return drawScore('xingjunxunbao', count, 'gold');
  }
}
