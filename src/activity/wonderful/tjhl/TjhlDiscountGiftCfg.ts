/*
 * Reads the packs of all the shops from one table and sorts them out by activity. Cells that are
 * missing become 0, an empty list or an empty text, but a missing price stays undefined so that it
 * can't pass for a free pack.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';

const TABLE = 'tjhl_discount_gift';

/** Packs that several activities of good things from heaven sell. */
export class TjhlDiscountGiftCfg extends TableCfg {
  static ins = single(() => new TjhlDiscountGiftCfg());

  getIds(activityId: number): number[] {
    const plan = planOf(activityId);
    // Both tests are needed: the shops share the table, and a shop can have rows for several
    // plans.
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'plan') === plan && this.getActivityId(id) === activityId);
  }
  getActivityId = (id: number): number => this.col(TABLE, id, 'activityId', 0);
  /** In gold; nothing without the row. */
  getPrice = (id: number): number | undefined => this.col(TABLE, id, 'price');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  /** Markup. */
  getDesc = (id: number): string => this.col(TABLE, id, 'desc', '');
}
