import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';

const TABLE = 'tjhl_discount_gift';

/** Packs that several activities of good things from heaven sell. pending: all but which belong to whom */
export class TjhlDiscountGiftCfg extends TableCfg {
  static ins = single(() => new TjhlDiscountGiftCfg());

  getIds(activityId: number): number[] {
    const plan = planOf(activityId);
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'plan') === plan && this.col(TABLE, id, 'activityId') === activityId);
  }
}
