import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const GIFTS = 'exclusive_gift_open_cond';

/** Gifts that are sold for some days after another activity has ended. */
export class ExclusiveGiftCfg extends TableCfg {
  static ins = single(() => new ExclusiveGiftCfg());

  getGiftIds(): number[] {
    return this.ids(GIFTS);
  }
  /** The activity that has to end first. */
  getActivityId(giftId: number): number {
    return this.col(GIFTS, giftId, 'activity_id', 0);
  }
  /** For how many days the gift is sold. */
  getOpenDay(giftId: number): number {
    return this.col(GIFTS, giftId, 'open_day', 0);
  }
  getOpenRank(giftId: number): number {
    return this.col(GIFTS, giftId, 'open_rank', 0);
  }
  /** The slogan of a pack. */
  getBiaoyuImg(packId: number): string {
    return this.col('exclusive_gift', packId, 'biaoyu_image', '');
  }
}
