import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_mingge_shop2';

/** Packs of mingge at a discount. pending: all but how often each is sold */
export class MinggeDiscountShopCfg extends TableCfg {
  static ins = single(() => new MinggeDiscountShopCfg());

  getIds(): number[] {
    return this.ids(TABLE);
  }
  getLimitCount(id: number): number {
    return this.col(TABLE, id, 'limit_count', 0);
  }
}
