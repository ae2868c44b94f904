/*
 * Reads the rows of happy_totalrecharge: the amount each asks for and what it gives. A missing
 * reward becomes an empty list, while a missing amount stays undefined.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'happy_totalrecharge';

export class HappyTotalRechargeCfg extends TableCfg {
  static ins = single(() => new HappyTotalRechargeCfg());
  getAllIds = (): number[] => this.ids(TABLE);
  /** Yuan. */
  getMoney = (id: number): number | undefined => this.col(TABLE, id, 'money');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
}
