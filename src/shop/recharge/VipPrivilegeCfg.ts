import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** What each VIP level may do. pending: the texts */
export class VipPrivilegeCfg extends TableCfg {
  static ins = single(() => new VipPrivilegeCfg());

  getPrivilegeParam(id: number, vipLv: number): number {
    return vipLv ? this.col('vipprivilege', id, `vip${vipLv}`, 0) : 0;
  }
}
