import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const BOXES = 'fandor_luck_shilianchou';
const COSTS = 'fandor_luck_shilianchou_cost';
const BIG_REWARDS = 'fandor_luck_shilianchou_leiji_big_reward';

/** Lucky boxes that are opened one or ten at a time. */
export class LuckyShiLianChouCfg extends TableCfg {
  static ins = single(() => new LuckyShiLianChouCfg());

  getBoxIds = (): number[] => this.ids(BOXES);
  getBoxNameById = (id: number): string => this.col(BOXES, id, 'name', '');
  /** Gold for so many at once; nothing for a number that is not sold. */
  getCostNumByTimes = (times: number): number | undefined => this.col(COSTS, times, 'num');

  /** The rewards for having opened many boxes. */
  getLeijiIds = (): number[] => this.ids(BIG_REWARDS);
  getLeijiTimesById = (id: number): number | undefined => this.col(BIG_REWARDS, id, 'times');
  getLeijiRewardsById = (id: number): RewardList => this.col(BIG_REWARDS, id, 'rewards', []);
}
