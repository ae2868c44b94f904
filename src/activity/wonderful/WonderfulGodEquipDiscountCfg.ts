import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'wonderful_gold_equip_discount';
const columns: Readonly<Record<number, string>> = { 1: 'one_discount', 10: 'ten_discount', 50: 'fifty_discount' };

/** What draws for god equipment cost while they are cheaper, by plan. */
export class WonderfulGodEquipDiscountCfg extends TableCfg {
  static ins = single(() => new WonderfulGodEquipDiscountCfg());

  /** The price of 1, 10 or 50 draws in gold. */
  getCost = (plan: number, count: number): number => this.col(TABLE, plan, columns[count] ?? '', 0);
  /** In tenths of the full price. */
  getDiscount = (plan: number): number => this.col(TABLE, plan, 'discount', 0);
}
