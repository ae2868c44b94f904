/*
 * Binds the shared shop table and shop state to the one shop of this family. Both constructors
 * call init with the same shop id, so the goods and the state belong together.
 */
import { Shop_ShenqiRank } from '../../../../ids/shops';
import { single, singleState } from '../../../../platform/single';
import { ShopBaseCfg } from '../../../../shop/base/ShopBaseCfg';
import { ShopBaseMgr } from '../../../../shop/base/ShopBaseMgr';

/** Goods that the stages of all divine artifacts together unlock. */
export class ShenqiShopCfg extends ShopBaseCfg {
  static ins = single(() => new ShenqiShopCfg());

  constructor() {
    super();
    this.init(Shop_ShenqiRank);
  }
  getIds(): readonly number[] {
    return this.getAllItemCnfIds();
  }
  getCondCnt(id: number): number {
    return this.of(id, 'cond_cnt', 0);
  }
  /**
   * Answers the base class's question from the same cell as getCondCnt, so the shared shop code
   * and the lock text of the row see one condition.
   */
  override getCondCount(id: number): number {
    return this.getCondCnt(id);
  }
}
export class ShenqiShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new ShenqiShopMgr());

  constructor() {
    super();
    this.init(Shop_ShenqiRank);
  }
}
