/*
 * Reads the level gifts from their table; a gift without a row has an undefined level, which
 * differs from level 0, and an empty reward list.
 */
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'welfare_level_gift';

export class FuliLvGiftCfg extends TableCfg {
  static ins = single(() => new FuliLvGiftCfg());

  getIds(): number[] {
    return this.ids(TABLE);
  }
  /** The level that the role must have reached. */
  getLevel(giftId: number): number | undefined {
    return this.col(TABLE, giftId, 'level');
  }
  getReward(giftId: number): RewardList {
    return this.col<RewardList>(TABLE, giftId, 'reward', []);
  }
}
