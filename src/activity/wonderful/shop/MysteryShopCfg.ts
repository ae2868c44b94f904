import { Activity_WonderfulMysteryShop } from '../../../ids/activities';
import { Shop_WonderfulMystery } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

export class MysteryShopCfg extends ShopBaseCfg {
  static ins = single(() => new MysteryShopCfg());

  constructor() {
    super();
    this.init(Shop_WonderfulMystery);
  }
  /** The goods of this day. */
  getIds = (): readonly number[] => this.getAllItemIds(Activity_WonderfulMysteryShop);
  /** The purchases allowed are counted anew from time to time. */
  isRefresh = (id: number): boolean => this.of(id, 'refresh_time', 0) !== 0;
}
