import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_baiwanyuanbao';

/** Gold for the days on which the player logs in while the server is new. */
export class FuliMillionGoldCfg extends TableCfg {
  static ins = single(() => new FuliMillionGoldCfg());

  getAllIds(): number[] {
    return this.ids(TABLE);
  }
  getDrawDay(id: number): number | undefined {
    return this.col(TABLE, id, 'days');
  }
  getReward(id: number): RewardList {
    return this.col<RewardList>(TABLE, id, 'reward', []);
  }
}
