import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The refining pot. pending: all but its item and what draws cost */
export class HefuLianyaoCfg extends TableCfg {
  static ins = single(() => new HefuLianyaoCfg());

  getLianyaoItemId(): number {
    return this.col('hefu_lianyao', 1, 'item_id', 0);
  }
  /** How many one may draw at once: a few, more, many. */
  getLianyaoCountIds(): number[] {
    return this.ids('hefu_lianyao_cost');
  }
  /** Attribute type of the money, and how much of it. */
  getLianyaoCost(count: number): readonly [attrType: number, amount: number] | undefined {
    return this.col('hefu_lianyao_cost', count, 'cost');
  }
}
