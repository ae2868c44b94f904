import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'every_day_recharge';

/** What a day's recharges bring later on. The server names the gifts of the day. */
export class EverydayRechargeCfg extends TableCfg {
  static ins = single(() => new EverydayRechargeCfg());

  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  getRewardEffect = (id: number): readonly number[] => this.col(TABLE, id, 'reward_effect', []);
  /** Yuan. */
  getMoney = (id: number): number | undefined => this.col(TABLE, id, 'money');
}
