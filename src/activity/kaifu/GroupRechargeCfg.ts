import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_grouprecharge';

/** Rewards for all, once enough players of the server have recharged. */
export class GroupRechargeCfg extends TableCfg {
  static ins = single(() => new GroupRechargeCfg());

  /** How many players it takes. The table begins with the fewest; a smaller number further down adds nothing. */
  getAllCount(): number[] {
    const counts: number[] = [];
    for (const id of this.ids(TABLE)) if (this.getCount(id) > (counts.at(-1) ?? -1)) counts.push(this.getCount(id));
    return counts;
  }
  /** The rows of a day of the server. */
  getAllIds(day: number, count: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'days', 0) === day && this.getCount(id) === count);
  }
  getCount = (id: number): number => this.col(TABLE, id, 'count', 0);
  /** The player's own recharge that a row asks for today: 0 none, 1 any, else so much gold. */
  getMoney = (id: number): number | undefined => this.col<number>(TABLE, id, 'money');
  getReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'reward', []);
}
