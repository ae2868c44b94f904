import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const GIFTS = 'wonderful_growth_gift';
const REWARDS = 'wonderful_growth_gift_reward';
const PICTURE = '280chengzhanglibaobeijingtu';

export class WonderfulGrowUpGiftCfg extends TableCfg {
  static ins = single(() => new WonderfulGrowUpGiftCfg());

  /** The rewards of a gift, one for each day. */
  getAllIds = (giftId: number): number[] => this.ids(REWARDS).filter((id) => this.col(REWARDS, id, 'gift_id') === giftId);
  getReward = (id: number): RewardList => this.col(REWARDS, id, 'reward', []);
  /** The day of the activity from which it can be taken. */
  getGainDay = (id: number): number | undefined => this.col(REWARDS, id, 'gain_day');
  /** The product that brings the gift. */
  getRechargeId = (giftId: number): number | undefined => this.col(GIFTS, giftId, 'recharge_id');
  getBgUrl = (giftId: number): string => `resource/ui/68bg/${this.col(GIFTS, giftId, 'bg_img', '') || PICTURE}.png`;
}
