/*
 * Reads the log-in gifts by id from a single table; a gift without a reward cell gives an empty
 * list.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_logingift';

/** The gifts of a role's first eight days. */
export class LoginGiftCfg extends TableCfg {
  static ins = single(() => new LoginGiftCfg());

  getAllIds = (): number[] => this.ids(TABLE);
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
}
