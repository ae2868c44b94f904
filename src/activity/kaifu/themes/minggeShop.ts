/*
 * Binds the shared shop classes to Shop_MinggeRank: a config for the goods and a manager for their
 * state, each reached through its accessor `ins`. The ids come from a plan table tied to the shop
 * activity, which leaves out goods of other plans or days.
 */
import { Activity_KaifuMinggeShop } from '../../../ids/activities';
import { Shop_MinggeRank } from '../../../ids/shops';
import { single, singleState } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';
import { PlanTable } from '../../base/PlanTable';

/** Goods of some days of the activity. */
export class MinggeShopCfg extends ShopBaseCfg {
  static ins = single(() => new MinggeShopCfg());
  private readonly plans = new PlanTable('kaifu_mingge_shop', [Activity_KaifuMinggeShop]);

  constructor() {
    super();
    this.init(Shop_MinggeRank);
  }
  getIds = (): number[] => this.plans.getAllIds();
  /**
   * The particle of a product is simply its effect from the shop table.
   */
  override getParticle(id: number): string {
    return this.getEffect(id);
  }
}
export class MinggeShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new MinggeShopMgr());

  constructor() {
    super();
    this.init(Shop_MinggeRank);
  }
}
