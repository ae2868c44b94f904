import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_everydaycharge';

/** What a day's recharges bring in the server's first days, by day and amount in yuan. */
export class DailyRechargeCfg extends TableCfg {
  static ins = single(() => new DailyRechargeCfg());

  getId(day: number, money: number): number | undefined {
    return this.ids(TABLE).find((id) => this.col(TABLE, id, 'days') === day && this.col(TABLE, id, 'money') === money);
  }
  getReward = (day: number, money: number): RewardList | undefined => this.of(day, money, 'reward');
  getRewardEffect = (day: number, money: number): readonly number[] | undefined => this.of(day, money, 'reward_effect');
  private of<T>(day: number, money: number, column: string): T | undefined {
    const id = this.getId(day, money);
    return id === undefined ? undefined : this.col(TABLE, id, column);
  }
}
