import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'exclusive_recharge_gift';

/** Gifts for those who buy certain products, by the product. */
export class ExclusiveRechargeGiftCfg extends TableCfg {
  static ins = single(() => new ExclusiveRechargeGiftCfg());

  getRechargeIds = (): number[] => this.ids(TABLE);
  getRewards = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  /** One flag for each reward: it sparkles. */
  getRewardEffect = (id: number): readonly number[] => this.col(TABLE, id, 'reward_effect', []);
  /** One flag for each reward: it is marked as rare. */
  getShowIcon = (id: number): readonly number[] => this.col(TABLE, id, 'show_icon', []);
  getModel = (id: number): string => this.col(TABLE, id, 'model', '');
  getShowImageUrl = (id: number): string => this.col(TABLE, id, 'show_image', '');
  getYOffset = (id: number): number => this.col(TABLE, id, 'y_offset', 0);
}
