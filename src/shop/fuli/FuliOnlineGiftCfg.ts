/*
 * Reads the online gifts: their ids, titles, rewards and the online time each one needs.
 */
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'welfare_online_gift';

/** The gifts for time spent online. */
export class FuliOnlineGiftCfg extends TableCfg {
  static ins = single(() => new FuliOnlineGiftCfg());

  getIds(): number[] {
    return this.ids(TABLE);
  }
  getTitleStr(giftId: number): string {
    return this.col(TABLE, giftId, 'title', '');
  }
  getReward(giftId: number): RewardList {
    return this.col<RewardList>(TABLE, giftId, 'reward', []);
  }
  /** Seconds online; 0 before the first gift. */
  getDrawTime(giftId: number): number {
    // A gift without a row also gives 0. FuliOnlineGiftMgr never sees such a time being reached,
    // because it looks for before < time.
    return this.col(TABLE, giftId, 'time', 0);
  }
}
