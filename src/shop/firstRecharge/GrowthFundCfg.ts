import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_growthfund';

/** What the growth fund pays, by the role's level. */
export class GrowthFundCfg extends TableCfg {
  static ins = single(() => new GrowthFundCfg());

  getAllIds(): number[] {
    return this.ids(TABLE);
  }
  getLv(id: number): number | undefined {
    return this.col(TABLE, id, 'level');
  }
  /** What a level brings: gold first, then bound gold. */
  getReward(id: number): RewardList {
    return this.col(TABLE, id, 'reward', []);
  }
}
