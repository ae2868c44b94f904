/*
 * Reads the kaifu_grading table by row id; a level that is not there comes back as undefined,
 * while a missing reward becomes an empty list.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_grading';

/** Rewards for levels of the role. */
export class AllUpgradeCfg extends TableCfg {
  static ins = single(() => new AllUpgradeCfg());
  getAllIds = (): number[] => this.ids(TABLE);
  getLv = (id: number): number | undefined => this.col(TABLE, id, 'lv');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
}
