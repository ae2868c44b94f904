import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** Gifts for those who buy certain products. pending: all but the products */
export class ExclusiveRechargeGiftCfg extends TableCfg {
  static ins = single(() => new ExclusiveRechargeGiftCfg());
  getRechargeIds(): number[] {
    return this.ids('exclusive_recharge_gift');
  }
}
