/*
 * Supplies the goods table and the refresh rules of the mystery shop. Free refreshes come from a
 * global setting, paid ones from the player's VIP level, and the price of a refresh from a table
 * of its own, looked up by count.
 */
import { Privilege_MysteryShopRefresh } from '../../ids/privileges';
import { Shop_ResidentMystery } from '../../ids/shops';
import { GlobalUtil } from '../../common/GlobalUtil';
import { single } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { VipPrivilegeCfg } from '../recharge/VipPrivilegeCfg';
import { ShopBaseCfg } from './ShopBaseCfg';

const COSTS = 'resident_mystery_shop_refresh_cost';

/** What the mystery shop may offer; the server picks some of it, again and again. */
export class ResidentMysteryShopCfg extends ShopBaseCfg {
  static ins = single(() => new ResidentMysteryShopCfg());

  constructor() {
    super();
    this.init(Shop_ResidentMystery);
  }
  getAllIds(): readonly number[] {
    // These are all configured goods, not the ones on offer at the moment.
    return this.getAllItemCnfIds();
  }
  getLimitLv(id: number): number {
    return this.of(id, 'limit_lv', 0);
  }
  override getFreeRefreshTimes(): number {
    return GlobalUtil.ins().getValue('mystery_free_refresh_cnt');
  }
  /** Paid refreshes, by the VIP level. */
  override getMaxRefreshCount(): number {
    return VipPrivilegeCfg.ins().getPrivilegeParam(Privilege_MysteryShopRefresh, RoleMgr.ins().getVip());
  }
  override getRefreshCost(count: number): number {
    // Count 3 reads row 3. Without such a row the result is -1, which cannot be mistaken for a
    // cost of 0; the currency lookup below gives 0 instead.
    return this.col(COSTS, count, 'cost', -1);
  }
  override getRefreshCostAttrType(count: number): number {
    return this.col(COSTS, count, 'attr_type', 0);
  }
}
