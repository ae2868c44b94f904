import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** Gifts for days after the first recharge, by item id. pending: prices and rewards */
export class FirstRchgLoginGiftCfg extends TableCfg {
  static ins = single(() => new FirstRchgLoginGiftCfg());

  getCnfNameStr(): string {
    return 'first_recharge_gift';
  }
  /** The day since the server opened from which on the gift can be used. */
  getUnLockDay(itemId: number): number {
    return this.col(this.getCnfNameStr(), itemId, 'open_day', 0);
  }
  /** Seconds after the item came. */
  getExpireTime(itemId: number): number {
    return this.col(this.getCnfNameStr(), itemId, 'expire_time', 0);
  }
}
