import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'welfare_online_gift';

/** The gifts for time spent online. pending: what they hold */
export class FuliOnlineGiftCfg extends TableCfg {
  static ins = single(() => new FuliOnlineGiftCfg());
  getIds = (): number[] => this.ids(TABLE);
  /** Seconds online. */
  getDrawTime = (giftId: number): number => this.col(TABLE, giftId, 'time', 0);
}
