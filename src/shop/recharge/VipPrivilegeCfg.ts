import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'vipprivilege';

/** What each VIP level may do. */
export class VipPrivilegeCfg extends TableCfg {
  static ins = single(() => new VipPrivilegeCfg());

  getPrivilegeIds(): number[] {
    return this.ids(TABLE);
  }
  getDesc(id: number): string {
    return this.col(TABLE, id, 'desc', '');
  }
  /** The privilege stands in no list. */
  isInvisible(id: number): boolean {
    return !!this.col(TABLE, id, 'invisible');
  }
  /** A count that adds to what everybody has, or a flag. */
  getPrivilegeParam(id: number, vipLv: number): number {
    return vipLv ? this.col(TABLE, id, `vip${vipLv}`, 0) : 0;
  }
}
