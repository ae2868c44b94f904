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
  /** Of a day of the server. */
  getAllIds(day: number, count: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'days', 0) === day && this.getCount(id) === count);
  }
  getCount = (id: number): number => this.col(TABLE, id, 'count', 0);
  /** What one has to recharge oneself today: 0 nothing, 1 anything, else so much gold. */
  getMoney = (id: number): number | undefined => this.col<number>(TABLE, id, 'money');
  getReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'reward', []);
}
