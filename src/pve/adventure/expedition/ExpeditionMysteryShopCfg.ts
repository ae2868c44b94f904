import { Shop_ExpeditionMystery } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

/** What merchants on the way of the expedition may sell. */
export class ExpeditionMysteryShopCfg extends ShopBaseCfg {
  static ins = single(() => new ExpeditionMysteryShopCfg());

  constructor() {
    super();
    this.init(Shop_ExpeditionMystery);
  }
}
