import { PlatformUtil } from '../../boot/PlatformUtil';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'rechargedetail';

/** What can be bought for money. pending: what the recharge panels read */
export class RechargeCfg extends TableCfg {
  static ins = single(() => new RechargeCfg());

  /** The channel's own id. */
  getProductId(rechargeId: number): string {
    return String(this.col(TABLE, rechargeId, PlatformUtil.getRechargeProductIdKey()) || rechargeId);
  }
  getType(rechargeId: number): number {
    return this.col(TABLE, rechargeId, 'type', 0);
  }
  /** Yuan. */
  getPrice(rechargeId: number): number {
    return PlatformUtil.getTestRechargePrice() || this.col(TABLE, rechargeId, 'price', 0);
  }
  getName(rechargeId: number): string {
    return this.col(TABLE, rechargeId, 'name', '');
  }
  getDesc(rechargeId: number): string {
    return this.col(TABLE, rechargeId, 'desc') || 'desc';
  }
}
