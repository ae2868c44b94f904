import { Shop_GuildBoss } from '../../ids/shops';
import { single } from '../../platform/single';
import { ShopBaseCfg } from '../../shop/base/ShopBaseCfg';

/** What can be bought for a while after the guild boss. */
export class GuildBossShopCfg extends ShopBaseCfg {
  static ins = single(() => new GuildBossShopCfg());

  constructor() {
    super();
    this.init(Shop_GuildBoss);
  }
  /** What the goods ask for; 0 for those that nothing locks. */
  getCondCnt = (id: number): number => this.of(id, 'cond_cnt', 0);
}
