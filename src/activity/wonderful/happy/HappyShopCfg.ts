/*
 * Gives two stage shops their goods, each bound to its shop id on construction.
 */
import { Shop_HappyBargain, Shop_HappyDiscount } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { StageShopCfg } from '../../kaifu/shop/StageShopCfg';

abstract class HappyShopCfg extends StageShopCfg {
  constructor(shopId: number) {
    super();
    this.init(shopId);
  }
  getIds = (): readonly number[] => this.getAllItemCnfIds();
  /**
   * The next stage is sought among all goods of this shop, not among those of one stage.
   */
  getNextCondCnt = (stage: number): number => this.nextStage(this.getIds(), stage);
}
/**
 * Exported as a type only, so other files can name the base but neither extend nor construct it.
 */
export type { HappyShopCfg };

export class HappyDiscountShopCfg extends HappyShopCfg {
  static ins = single(() => new HappyDiscountShopCfg(Shop_HappyDiscount));
}
export class HappyBargainShopCfg extends HappyShopCfg {
  static ins = single(() => new HappyBargainShopCfg(Shop_HappyBargain));
}
