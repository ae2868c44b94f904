import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { SevenStarGiftUtil } from './SevenStarGiftUtil';

const TABLE = 'qixing_gift';

export class SevenStarGiftCfg extends TableCfg {
  static ins = single(() => new SevenStarGiftCfg());
  /** The gifts from one star to seven, and then the big one. */
  getAllIds(): number[] {
    const plan = SevenStarGiftUtil.getPlanId();
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'plan') === plan);
  }
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  /** The price in yuan; the table has it as a text. */
  getGiftMoney = (id: number): number => Math.max(0, parseInt(this.col(TABLE, id, 'gift_name', ''), 10) || 0);
  getRechargeId = (id: number): number | undefined => this.col(TABLE, id, 'recharge_id');
  /** The day of the activity from which it is sold. */
  getOpenDay = (id: number): number => this.col(TABLE, id, 'open_days', 0);
  getOffsetY = (id: number): number => this.col(TABLE, id, 'y_offset', 0);
}
