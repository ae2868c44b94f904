import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The VIP levels. pending: money, rewards, pictures */
export class RechargeVipCfg extends TableCfg {
  static ins = single(() => new RechargeVipCfg());

  getMaxVip(): number {
    return this.ids('rechargevip').at(-1) ?? 0;
  }
}
