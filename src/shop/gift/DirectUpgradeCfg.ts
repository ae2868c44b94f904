import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'kaifu_directUpgrade';

/** A big step for one growth line on each of the server's first days; its row has the day's number. */
export class DirectUpgradeCfg extends TableCfg {
  static ins = single(() => new DirectUpgradeCfg());

  getAllIds = (): number[] => this.ids(TABLE);
  /** Yuan to recharge on that day; `undefined` on a day without a gift. */
  getMoney = (day: number): number | undefined => this.col(TABLE, day, 'money');
  getReward = (day: number): RewardList => this.col(TABLE, day, 'reward', []);
  getWorth = (day: number): number => this.col(TABLE, day, 'worth', 0);
  getTitleImgUrl = (day: number): string => `resource/ui/meishuzi/zhishengyijiezi${day}.png`;
}
