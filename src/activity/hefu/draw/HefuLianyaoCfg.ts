import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The refining pot. pending: all but its item */
export class HefuLianyaoCfg extends TableCfg {
  static ins = single(() => new HefuLianyaoCfg());

  getLianyaoItemId(): number {
    return this.col('hefu_lianyao', 1, 'item_id', 0);
  }
}
