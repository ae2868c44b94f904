/*
 * Ties a shop and its goods to the activity's plan table. Config and manager each pass the same
 * shop id to init in their constructors, so both speak of one shop. The ids on offer come from the
 * plan table, while conditions and effects are read per row.
 */
import { Activity_KaifuXiantongShop } from '../../../ids/activities';
import { Shop_XiantongRank } from '../../../ids/shops';
import { single, singleState } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';
import { PlanTable } from '../../base/PlanTable';

/** Goods that the levels of all xiantong together unlock. */
export class XiantongShopCfg extends ShopBaseCfg {
  static ins = single(() => new XiantongShopCfg());
  private readonly plans = new PlanTable('kaifu_xiantong_shop', [Activity_KaifuXiantongShop], { anyPlan: true });

  constructor() {
    super();
    this.init(Shop_XiantongRank);
  }
  getIds = (): number[] => this.plans.getAllIds();
  /**
   * Gives 0 where a row has no cond_cnt, and getCondCount passes that 0 on unchanged.
   */
  getCondCnt = (id: number): number => this.of(id, 'cond_cnt', 0);
  override getCondCount(id: number): number {
    return this.getCondCnt(id);
  }
  override getParticle(id: number): string {
    return this.getEffect(id);
  }
}
export class XiantongShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new XiantongShopMgr());

  constructor() {
    super();
    this.init(Shop_XiantongRank);
  }
}
