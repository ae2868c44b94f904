import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'welfare_level_limited_purchase';

/** Cheap offers that come with a level and last for a while. */
export class FuliLvLimitShopCfg extends TableCfg {
  static ins = single(() => new FuliLvLimitShopCfg());

  getIds(): number[] {
    return this.ids(TABLE);
  }
  getItemId(id: number): number {
    return this.col(TABLE, id, 'item_id', 0);
  }
  /** The currency. */
  getAttrType(id: number): number {
    return this.col(TABLE, id, 'currency', 0);
  }
  getOldPrice(id: number): number {
    return this.col(TABLE, id, 'prime_cost', 0);
  }
  getPrice(id: number): number | undefined {
    return this.col(TABLE, id, 'current_price');
  }
  /** Items in one purchase. */
  getCount(id: number): number {
    return this.col(TABLE, id, 'buy_num', 0);
  }
  /** Purchases allowed, 0 for any number. */
  getLimitCount(id: number): number {
    return this.col(TABLE, id, 'limit_num', 0);
  }
  isLimit(): boolean {
    return this.getIds().some((id) => this.getLimitCount(id) > 0);
  }
  /** Seconds for which the offer can be bought. */
  getCutoffTime(id: number): number {
    return this.col(TABLE, id, 'countdown', 0);
  }
  /** The role's level from which the offer is seen. */
  getShowLv(id: number): number {
    return this.col(TABLE, id, 'show_lv', 0);
  }
  /** The role's level from which it can be bought. */
  getBuyLv(id: number): number {
    return this.col(TABLE, id, 'buy_lv', 0);
  }
  /** Whether the levels after `from`, up to `to`, bring an offer or open one. */
  hasOffersBetween(from: number, to: number): boolean {
    return this.getIds().some((id) => [this.getShowLv(id), this.getBuyLv(id)].some((lv) => from < lv && lv <= to));
  }
}
