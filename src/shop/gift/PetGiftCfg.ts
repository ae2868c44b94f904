import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const GIFTS = 'exclusive_aux_gift_open_cond';

/** Gifts that are sold while their activity runs with the plan of the same number. */
export class PetGiftCfg extends TableCfg {
  static ins = single(() => new PetGiftCfg());

  /** The gifts of an `ExclusiveGiftType`. */
  getAllIds(type: number): number[] {
    return this.ids(GIFTS).filter((id) => this.col(GIFTS, id, 'type') === type);
  }
  getActivityId(id: number): number {
    return this.col(GIFTS, id, 'activity_id', 0);
  }
  getActivityIdByExclueId(packId: number): number {
    return this.getActivityId(this.col('exclusive_gift', packId, 'gift_id', 0));
  }
}
