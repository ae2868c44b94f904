import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const SHAKES = 'welfare_cash_tree';
const CHESTS = 'welfare_cash_tree_chest';

/** The tree that drops coins when it is shaken, and the chests that stand under it. */
export class FuliCashTreeCfg extends TableCfg {
  static ins = single(() => new FuliCashTreeCfg());

  /** The chests, counted from 1. */
  getAllIds(): number[] {
    return this.ids(CHESTS);
  }
  getReward(chest: number): RewardList {
    return this.col<RewardList>(CHESTS, chest, 'reward', []);
  }
  /** The shakes that open a chest. */
  getTimes(chest: number): number | undefined {
    return this.col(CHESTS, chest, 'times');
  }

  /** The price of today's n-th shake; none when the tree is bare. */
  getCostGold(nth: number): number | undefined {
    return this.col(SHAKES, nth, 'cost_gold');
  }
  getCoin(nth: number): number {
    return this.col(SHAKES, nth, 'coin', 0);
  }
}
